import type { Id } from '@/models/common'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { getshopsInfo as getShopData } from './shopAccountApi'

export const getCommentDetail = (commentId: Id) =>
  get(path`seller/members/comments/${commentId}`, { token: true })

export const getCommentList = (query?: object) =>
  get<PageOfData<unknown>>('seller/members/comments', { query, token: true })

export const replyComment = (commentId: Id, body: object) =>
  post<ApiResult>(path`seller/members/comments/${commentId}/reply`, { body, token: true })
