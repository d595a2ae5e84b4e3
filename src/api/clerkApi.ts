/*
 * Manages a shop's staff: adding, changing, removing, opening and listing clerks, plus reading the
 * grades they can be given. `getClerkList` and `getShopAssistantList` read the same endpoint, so
 * which clerks come back depends on the query the caller passes.
 */
import type { Id } from '@/models/common'
import type { ClerkForm, ClerkGrade, ClerkRecord } from '@/models/staff'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addClerk = (body: ClerkForm) =>
  post<ApiResult>('seller/clerk/addClerk', { body, token: true })

export const delClerk = (body: { clerk_id: Id }) =>
  post<ApiResult>('seller/clerk/delClerk', { body, token: true })

export const getClerkDetail = (clerkId: Id) =>
  get<ApiResult<ClerkRecord>>(path`seller/clerk/${clerkId}`, { token: true })

export const getClerkList = (query?: object) =>
  get<ApiResult<ClerkRecord[]>>('seller/clerk/queryClerkList', { query, token: true, json: true })

/**
 * Reads the same endpoint as `getClerkGradeList` in the clerk grade API, but there a page query is
 * required and here it is optional.
 */
export const getQueryClerkGradeList = (query?: object) =>
  get<ApiResult<ClerkGrade[]>>('seller/clerkGrade/queryClerkGradeList', { query, token: true })

/** Staff who may become salesmen. */
export const getShopAssistantList = (query?: object) =>
  get<ApiResult<ClerkRecord[]>>('seller/clerk/queryClerkList', { query, token: true })

export const updateClerk = (body: ClerkForm) =>
  post<ApiResult>('seller/clerk/updateClerk', { body, token: true })
