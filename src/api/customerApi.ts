import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const addClientDetail = (body: object) =>
  post<ApiResult>('seller/member/shopMember/addShopMember', { body, token: true, json: true })

export const addClientsList = (body: object) =>
  post<ApiResult>('seller/members/gradles', { body, token: true, json: true })

export const changeClientsList = ({ member_grade_id, member_grade_name }: { member_grade_id: Id, member_grade_name: string }) =>
  put(path`seller/members/gradles/${member_grade_id}`, { body: { member_grade_name }, token: true, json: true })

export const deleteClientsList = (memberGradeId: Id) =>
  del<ApiResult>(path`seller/members/gradles/${memberGradeId}`, { token: true })

export const getClientDetail = (query?: object) =>
  get<ApiResult>('seller/member/shopMember/getShopMember', { query, token: true })

export const getClientList = (query?: object) =>
  get<PageOfList<unknown>>('seller/member/shopMember/queryShopMemberByPage', { query, token: true })

export const getClientsList = (query?: object) =>
  get<ApiResult>('seller/members/gradles', { query, token: true })

export const getModelClientsList = ({ id }: { id: Id }) =>
  get(path`seller/members/gradles/${id}`, { token: true })

export const queryMemberIdentity = (query: object) =>
  post<ApiResult>('members/queryMemberIdentityList', { query, token: true })

export const searchClientsList = (body: object) =>
  post<ApiResult>('members/level/querylist', { body, token: true })

export const upClientDetail = (body: object) =>
  post<ApiResult>('seller/member/shopMember/updateShopMember', { body, token: true, json: true })

export const verify_mobile = (body: object) =>
  post<ApiResult>('seller/member/shopMember/checkShopMemberMobile', { body, token: true })
