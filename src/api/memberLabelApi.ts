import type { ApiResult } from '@/utils/answer'
import { post } from '@/utils/request'

export const addMemberLabel = (body: object) =>
  post<ApiResult>('seller/members/label/addMemberLabel', { body, token: true })

export const getMemberLabelList = (body: object) =>
  post<ApiResult>('seller/members/label/queryMemberLabelList', { body, token: true })

export const updateMemberLabel = (body: object) =>
  post<ApiResult>('seller/members/label/updateMemberLabel', { body, token: true })
