import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { envConfig, isVek } from '@/config/env'
import { path } from '@/utils/path'
import { get, post, put } from '@/utils/request'

export { queryMyBankAccountList } from './bankAccountApi'

export const QRcode = () =>
  get<ApiResult>('members/invite-codes', { token: true })

export const changeAddress = (body: object) =>
  put<ApiResult>('seller/shops/address', { body, token: true })

export const changeAddressDetail = (body: object) =>
  put<ApiResult>('seller/shops/detail-address', { body, token: true })

export const changeLogos = (body: object) =>
  put<ApiResult>('seller/shops/logos', { body, token: true })

export const changeShopName = (body: object) =>
  put<ApiResult>('seller/shops/names', { body, token: true })

export const changeShops = (body: object) =>
  put<ApiResult>('seller/shops', { body, token: true })

export const changelinkName = (body: object) =>
  put<ApiResult>('seller/shops/link-name', { body, token: true })

export const changelinkPhone = (body: object) =>
  put<ApiResult>('seller/shops/link-phone', { body, token: true })

export const enterpriseInfos = (body: object, enterpriseId: Id) =>
  put(path`seller/members/enterprise-infos/${enterpriseId}`, { body, token: true })

export const firstStepMembers = (body: object) =>
  post<ApiResult>('seller/register/settlements/first-step', { body, token: true, json: true })

export const getObjectSaleBusinessServerType = () =>
  get<ApiResult>('seller/member/objectSaleBusinessCostSet/getObjectSaleBusinessCostSet/8/2', { token: true })

export const getObjectSaleBusinessType = () =>
  get<ApiResult>('seller/member/objectSaleBusinessCostSet/getObjectSaleBusinessCostSet/8/1', { token: true })

export const getShopProportionNoLogin = (query?: object) =>
  get<ApiResult>('seller/shops/getShopDefaultServiceMoney', { query, token: true })

export const getShopSaleBusinessCostSet = (shopId: Id) =>
  get<ApiResult>(path`member/salebusinesscostitem/getShopSaleBusinessCostSet/${shopId}`, { token: true })

export const getUserMsgByIm = (body: object) =>
  post(path`${envConfig.api.imServer}/im/getImUserMessageByImId`, { body, token: true, json: true })

export const getshopsInfo = () =>
  get('seller/shops', { token: true })

export const memberLogout = () =>
  post<ApiResult>('seller/members/enterprise-infos/loginOutEnterprise', { token: true })

export const mobileIsExist = (mobile: string, query?: object) =>
  get(path`passport/mobile/${mobile}`, { query })

export const mobileShop = (mobile: string, query?: object) =>
  get<ApiResult>(path`passport/mobileShop/${mobile}`, { query })

export const queryMemberIden = () =>
  post('members/getMemberIdenStateId', { token: true })

export const queryMemberIdenStat = () =>
  post<ApiResult>('members/queryIdenRecord', { token: true })

export const queryMemberIdentityList = () =>
  post<ApiResult>('seller/members/queryMemberIdentityList', { token: true })

export const registerMembers = (body: object) =>
  post<ApiResult>('seller/register/members', { body })

export const registerSmscode = (mobile: string) =>
  post(isVek ? path`seller/register/v2/smsCodeByVek/${mobile}` : path`seller/register/v2/smscode/${mobile}`)

export const saveUserAppEquipmentNo = (clientId: string) =>
  post(path`seller/members/enterprise-infos/saveEnterpriseAppEquipmentNo/${clientId}`, { token: true })

export const sendEmail = (body: object) =>
  post<ApiResult>('seller/systems/email/send', { body, token: true, json: true })

export const getCoupons = () =>
  get('seller/members/coupons', { token: true })

export const getUserInfo = () =>
  get('seller/members', { token: true })

export const saveUserInfo = (body: object) =>
  put('seller/members', { body, token: true })
