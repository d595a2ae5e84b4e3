/*
 * Covers a seller's account from registration to logout, along with the shop's profile, fees and
 * identity records. Registering starts with a text-message code, which `registerMembers` then
 * sends along with the mobile number. Calls made before sign-in set no `token`, while those for an
 * existing account do. Most answers are wrapped in `ApiResult`, but some are the bare value, so
 * check the type before reading a field.
 */
import type { EnterpriseInfo, SellerUser, Tokens } from '@/models/account'
import type { Id } from '@/models/common'
import type { CostRule, MobileShop, RegisteredMember, ShopInfo, ShopSaleBusinessCosts } from '@/models/shop'
import type { IdentityRecords } from '@/models/wallet'
import type { ApiResult } from '@/utils/answer'
import { envConfig, isVek } from '@/config/env'
import { path } from '@/utils/path'
import { get, post, put } from '@/utils/request'

export { queryMyBankAccountList } from './bankAccountApi'

export const QRcode = () =>
  get<ApiResult<{ invite_code: string }>>('members/invite-codes', { token: true })

/**
 * This and the similar setters below each send a single field to an endpoint of its own, so one
 * part of the profile can be saved without sending the rest.
 */
export const changeAddress = (body: { shop_region: Id }) =>
  put<ApiResult>('seller/shops/address', { body, token: true })

export const changeAddressDetail = (body: { shop_add: string }) =>
  put<ApiResult>('seller/shops/detail-address', { body, token: true })

export const changeLogos = (body: { shop_logo: string }) =>
  put<ApiResult>('seller/shops/logos', { body, token: true })

export const changeShopName = (body: { shop_name: string }) =>
  put<ApiResult>('seller/shops/names', { body, token: true })

/**
 * Sends several fields at once, with `object` leaving their names unchecked.
 */
export const changeShops = (body: object) =>
  put<ApiResult>('seller/shops', { body, token: true })

export const changelinkName = (body: { link_name: string }) =>
  put<ApiResult>('seller/shops/link-name', { body, token: true })

export const changelinkPhone = (body: { link_phone: string }) =>
  put<ApiResult>('seller/shops/link-phone', { body, token: true })

/**
 * The body comes first and the id second, the reverse of `updateGoodsCategory` in the shop
 * category module.
 */
export const enterpriseInfos = (body: EnterpriseInfo, enterpriseId: Id) =>
  put<ApiResult>(path`seller/members/enterprise-infos/${enterpriseId}`, { body, token: true })

/**
 * Besides the `founder` number the answer carries `Tokens`, which are not stored here; the caller
 * has to take them over before making calls that need them.
 */
export const firstStepMembers = (body: object) =>
  post<ApiResult<Tokens & { founder: number }>>('seller/register/settlements/first-step', { body, token: true, json: true })

/** The shop's service fee. */
export const getObjectSaleBusinessServerType = () =>
  get<ApiResult<CostRule>>('seller/member/objectSaleBusinessCostSet/getObjectSaleBusinessCostSet/8/2', { token: true })

/** The shop's deposit. */
export const getObjectSaleBusinessType = () =>
  get<ApiResult<CostRule>>('seller/member/objectSaleBusinessCostSet/getObjectSaleBusinessCostSet/8/1', { token: true })

/** The platform's usual service-fee rate. */
export const getShopProportionNoLogin = (query: { objectId: Id, objectTypeId: Id, ruleDefId: Id }) =>
  get<ApiResult<CostRule>>('seller/shops/getShopDefaultServiceMoney', { query, token: true })

export const getShopSaleBusinessCostSet = (shopId: Id) =>
  get<ApiResult<ShopSaleBusinessCosts>>(path`member/salebusinesscostitem/getShopSaleBusinessCostSet/${shopId}`, { token: true })

/**
 * The address begins with the configured `imServer`, so the request goes to the messaging service
 * and follows that setting in each environment.
 */
export const getUserMsgByIm = (body: object) =>
  post<ApiResult>(path`${envConfig.api.imServer}/im/getImUserMessageByImId`, { body, token: true, json: true })

/**
 * The answer is the `ShopInfo` itself, with no `ApiResult` around it, so fields are read directly
 * from the result.
 */
export const getshopsInfo = () =>
  get<ShopInfo>('seller/shops', { token: true })

/**
 * Only tells the server; tokens held on the client are untouched by this function and have to be
 * cleared by the caller.
 */
export const memberLogout = () =>
  post<ApiResult>('seller/members/enterprise-infos/loginOutEnterprise', { token: true })

/**
 * Needs no token, so it can run before registration. The result is the bare `{ exist }` object.
 */
export const mobileIsExist = (mobile: string, query?: object) =>
  get<{ exist: boolean }>(path`passport/mobile/${mobile}`, { query })

/**
 * The payload may be null, so callers must test it before reading the shop's fields.
 */
export const mobileShop = (mobile: string, query?: object) =>
  get<ApiResult<MobileShop | null>>(path`passport/mobileShop/${mobile}`, { query })

/** The state of the member's wallet: 2 under review, 3 opened, 4 failed. */
export const queryMemberIden = () =>
  post<number>('members/getMemberIdenStateId', { token: true })

/**
 * Fetches the identity records, whereas `queryMemberIden` gives the bare state number. It is a
 * POST without a body.
 */
export const queryMemberIdenStat = () =>
  post<ApiResult<IdentityRecords>>('members/queryIdenRecord', { token: true })

export const queryMemberIdentityList = () =>
  post<ApiResult>('seller/members/queryMemberIdentityList', { token: true })

/**
 * `smscode` is the code requested through `registerSmscode`, so that call has to come first. The
 * invitation code may be left out.
 */
export const registerMembers = (body: { mobile: string, smscode: string, invite_code?: string, business_client_type: string }) =>
  post<ApiResult<RegisteredMember>>('seller/register/members', { body })

/**
 * The build setting `isVek` selects the endpoint: when true, the mobile number is appended to
 * `smsCodeByVek/`, otherwise to `smscode/`. The request has neither body nor token.
 */
export const registerSmscode = (mobile: string) =>
  post<ApiResult>(isVek ? path`seller/register/v2/smsCodeByVek/${mobile}` : path`seller/register/v2/smscode/${mobile}`)

export const saveUserAppEquipmentNo = (clientId: string) =>
  post<ApiResult>(path`seller/members/enterprise-infos/saveEnterpriseAppEquipmentNo/${clientId}`, { token: true })

export const sendEmail = (body: { email: string, title: string, content: string }) =>
  post<ApiResult>('seller/systems/email/send', { body, token: true, json: true })

export const getCoupons = () =>
  get<ApiResult>('seller/members/coupons', { token: true })

export const getUserInfo = () =>
  get<SellerUser>('seller/members', { token: true })

/**
 * Accepts a part of the user's fields and answers with a whole `SellerUser`, which can replace the
 * copy the caller holds.
 */
export const saveUserInfo = (body: Partial<SellerUser>) =>
  put<SellerUser>('seller/members', { body, token: true })
