/*
 * Keeps a shop's customers and the grades they are sorted into. The names are easy to mix up:
 * `getClientList` pages through customers, while `getClientsList`, with an s, reads the grades.
 * Adding, changing, reading and deleting grades share the path `seller/members/gradles`; customer
 * records are kept under `seller/member/shopMember`.
 */
import type { Id, ListQuery } from '@/models/common'
import type { MemberGrade, MemberIdentity, MobileCheck, ShopMember } from '@/models/member'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const addClientDetail = (body: object) =>
  post<ApiResult>('seller/member/shopMember/addShopMember', { body, token: true, json: true })

/** Adds a customer grade. */
export const addClientsList = (body: { member_grade_name: string }) =>
  post<ApiResult>('seller/members/gradles', { body, token: true, json: true })

/**
 * Splits its argument: the id goes into the path and only the name into the body. Id 7 with the
 * name "Gold" puts `{ member_grade_name: 'Gold' }` to `seller/members/gradles/7`.
 */
export const changeClientsList = ({ member_grade_id, member_grade_name }: { member_grade_id: Id, member_grade_name: string }) =>
  put<ApiResult>(path`seller/members/gradles/${member_grade_id}`, { body: { member_grade_name }, token: true, json: true })

export const deleteClientsList = (memberGradeId: Id) =>
  del<ApiResult>(path`seller/members/gradles/${memberGradeId}`, { token: true })

export const getClientDetail = (query: { member_id: Id, shop_id?: Id }) =>
  get<ApiResult<ShopMember>>('seller/member/shopMember/getShopMember', { query, token: true })

export const getClientList = (query: ListQuery) =>
  get<PageOfList<ShopMember>>('seller/member/shopMember/queryShopMemberByPage', { query, token: true })

/** The customer grades. */
export const getClientsList = (query?: object) =>
  get<ApiResult<MemberGrade[]>>('seller/members/gradles', { query, token: true })

/**
 * Takes an object holding the `id`, not a bare id, and answers one grade without an `ApiResult`
 * around it.
 */
export const getModelClientsList = ({ id }: { id: Id }) =>
  get<MemberGrade>(path`seller/members/gradles/${id}`, { token: true })

/**
 * A POST that sends its filter in the query and has no body.
 */
export const queryMemberIdentity = (query: { member_id: Id, shop_id?: Id }) =>
  post<ApiResult<MemberIdentity[]>>('members/queryMemberIdentityList', { query, token: true })

export const searchClientsList = (body: object) =>
  post<ApiResult>('members/level/querylist', { body, token: true })

export const upClientDetail = (body: object) =>
  post<ApiResult>('seller/member/shopMember/updateShopMember', { body, token: true, json: true })

export const verify_mobile = (body: { mobile: string }) =>
  post<ApiResult<MobileCheck>>('seller/member/shopMember/checkShopMemberMobile', { body, token: true })
