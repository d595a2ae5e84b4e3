/*
 * Manages a shop's people through three groups of calls: clerks, staff accounts and the
 * organisation tree. Clerks are identified by `clerk_id` under `seller/shops/clerks`, staff
 * accounts by an id under `seller/auth/staff`, so an id from one list must not be passed to the
 * other group. A clerk can also be made the customer-service person and then be looked up through
 * `getShopUserList`.
 */
import type { Id, PageQuery } from '@/models/common'
import type { ServicePersonRecord, ShopClerkRow, StaffRecord } from '@/models/staff'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const addOrg = (body: object) =>
  post<ApiResult>('seller/clerk/org-infos', { body, token: true, json: true })

/**
 * Creates a clerk, whereas `addStaffRole` creates a staff account from a typed `StaffRecord`.
 */
export const addStaff = (body: object) =>
  post<ApiResult>('seller/shops/clerks', { body, token: true })

export const addStaffRole = (body: StaffRecord) =>
  post<ApiResult>('seller/auth/staff/addStaff', { body, token: true, json: true })

/**
 * The number is sent twice, once as the last path segment and once in the query.
 */
export const checkMobile = (query: { mobile: string }) =>
  get<ApiResult>(path`seller/shops/clerks/check/${query.mobile}`, { query, token: true, json: true })

/**
 * Deletes a staff account by POST, while clerks and organisation units are removed with DELETE
 * requests.
 */
export const delStaffRole = (id: Id) =>
  post<ApiResult>(path`seller/auth/staff/delStaff/${id}`, { token: true, json: true })

export const deleteOrg = (id: Id) =>
  del<ApiResult>(path`seller/clerk/org-infos/${id}`, { token: true, json: true })

export const deleteStaff = (clerkId: Id) =>
  del<ApiResult>(path`seller/shops/clerks/${clerkId}`, { token: true })

/**
 * The path has no id, so the unit to change must be identified in `body`; `deleteOrg` takes the id
 * as an argument instead.
 */
export const editorOrg = (body: object) =>
  put<ApiResult>('seller/clerk/org-infos', { body, token: true, json: true })

/**
 * `clerk_id` picks the record and also stays in the body: `{ clerk_id: 5 }` is put to `clerks/5`.
 * The remaining fields are not checked by the type.
 */
export const editorStaff = (body: { clerk_id: Id, [field: string]: unknown }) =>
  put<ApiResult>(path`seller/shops/clerks/${body.clerk_id}`, { body, token: true })

/**
 * Returns a bare array without `ApiResult`, so there is no envelope to unwrap.
 */
export const getShopUserList = () =>
  get<ServicePersonRecord[]>('seller/shops/shopClienteleService/queryShopClienteleServiceList', { token: true })

export const getStaffSinger = (id: Id) =>
  get<ApiResult<StaffRecord>>(path`seller/auth/staff/getStaff/${id}`, { token: true, json: true })

export const orgTree = (query?: object) =>
  get<ApiResult>('seller/clerk/org-infos/tree', { query, token: true, json: true })

/** Makes a clerk the shop's customer-service person. */
export const postShopUser = (body: { member_id: Id, clerk_id: Id }) =>
  post<ApiResult>('seller/shops/shopClienteleService/addShopClienteleService', { body, token: true, json: true })

/** Staff accounts, not roles. */
export const queryRoleList = (query?: object) =>
  get<PageOfList<StaffRecord>>('seller/auth/staff/queryStaffListByPage', { query, token: true, json: true })

export const roleList = (query?: object) =>
  get<ApiResult>('seller/shops/roles', { query, token: true, json: true })

/**
 * Expects an object and takes only `mobile` from it, so a form with more fields can be passed; the
 * rest is not sent.
 */
export const sendSmsCode = ({ mobile }: { mobile: string }) =>
  post<ApiResult>(path`seller/shops/clerks/sms-code/${mobile}`, { token: true, json: true })

/**
 * Takes a page query, yet the answer is typed as an array of rows and not as a page with a total.
 */
export const staffList = (query: PageQuery) =>
  get<ApiResult<ShopClerkRow[]>>('seller/shops/clerks', { query, token: true, json: true })

/**
 * Uses the same record type as `addStaffRole`, and the id has to be in the record because the path
 * has no place for it.
 */
export const updateStaffRole = (body: StaffRecord) =>
  post<ApiResult>('seller/auth/staff/updateStaff', { body, token: true, json: true })
