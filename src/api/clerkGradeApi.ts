/*
 * Lists, reads, adds, changes and removes the grades of shop staff. Every endpoint sits under
 * `seller/clerkGrade`, and reading or removing one grade sends `clerk_grade_id` in the query or
 * body, not in the path.
 */
import type { Id, PageQuery } from '@/models/common'
import type { ClerkGrade } from '@/models/staff'
import type { ApiResult } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const addClerkGrade = (body: object) =>
  post<ApiResult>('seller/clerkGrade/addClerkGrade', { body, token: true })

export const delClerkGrade = (body: { clerk_grade_id: Id }) =>
  post<ApiResult>('seller/clerkGrade/delClerkGrade', { body, token: true })

export const getClerkGrade = (query: { clerk_grade_id: Id }) =>
  get<ApiResult<ClerkGrade>>('seller/clerkGrade/getClerkGrade', { query, token: true, json: true })

/**
 * The answer is typed as a plain array, not as a page, although the query carries paging.
 */
export const getClerkGradeList = (query: PageQuery) =>
  get<ApiResult<ClerkGrade[]>>('seller/clerkGrade/queryClerkGradeList', { query, token: true, json: true })

export const updateClerkGrade = (body: object) =>
  post<ApiResult>('seller/clerkGrade/updateClerkGrade', { body, token: true })
