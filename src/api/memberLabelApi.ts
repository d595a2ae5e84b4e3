import type { Id } from '@/models/common'
import type { MemberLabel, MemberLabelForm } from '@/models/member'
import type { ApiResult } from '@/utils/answer'
import { post } from '@/utils/request'

export const addMemberLabel = (body: MemberLabelForm) =>
  post<ApiResult>('seller/members/label/addMemberLabel', { body, token: true })

/** Pages go by `pageNo` and `pageSize` here. */
export const getMemberLabelList = (body: object) =>
  post<ApiResult<MemberLabel[] | null>>('seller/members/label/queryMemberLabelList', { body, token: true })

/** Renames a label, or deletes it. */
export const updateMemberLabel = (body: MemberLabelForm & { member_label_id: Id }) =>
  post<ApiResult>('seller/members/label/updateMemberLabel', { body, token: true })
