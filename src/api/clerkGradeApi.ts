import type { ApiResult } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const addClerkGrade = (body: object) =>
  post<ApiResult>('seller/clerkGrade/addClerkGrade', { body, token: true })

export const delClerkGrade = (body: object) =>
  post<ApiResult>('seller/clerkGrade/delClerkGrade', { body, token: true })

export const getClerkGrade = (query?: object) =>
  get<ApiResult>('seller/clerkGrade/getClerkGrade', { query, token: true, json: true })

export const getClerkGradeList = (query?: object) =>
  get<ApiResult>('seller/clerkGrade/queryClerkGradeList', { query, token: true, json: true })

export const updateClerkGrade = (body: object) =>
  post<ApiResult>('seller/clerkGrade/updateClerkGrade', { body, token: true })
