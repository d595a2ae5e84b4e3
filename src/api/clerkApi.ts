import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addClerk = (body: object) =>
  post<ApiResult>('seller/clerk/addClerk', { body, token: true })

export const delClerk = (body: object) =>
  post<ApiResult>('seller/clerk/delClerk', { body, token: true })

export const getClerkDetail = (clerkId: Id) =>
  get<ApiResult>(path`seller/clerk/${clerkId}`, { token: true })

export const getClerkList = (query?: object) =>
  get<ApiResult>('seller/clerk/queryClerkList', { query, token: true, json: true })

export const getQueryClerkGradeList = (query?: object) =>
  get<ApiResult>('seller/clerkGrade/queryClerkGradeList', { query, token: true })

export const getShopAssistantList = (query?: object) =>
  get<ApiResult>('seller/clerk/queryClerkList', { query, token: true })

export const updateClerk = (body: object) =>
  post<ApiResult>('seller/clerk/updateClerk', { body, token: true })
