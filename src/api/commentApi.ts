/*
 * Lets a seller page through comments on goods, open one and reply to it. The shop data call is
 * passed on from the shop account API under the name `getShopData`, so a change to it belongs
 * there.
 */
import type { Id, PageQuery } from '@/models/common'
import type { GoodsComment } from '@/models/order'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { getshopsInfo as getShopData } from './shopAccountApi'

export const getCommentDetail = (commentId: Id) =>
  get<GoodsComment>(path`seller/members/comments/${commentId}`, { token: true })

export const getCommentList = (query: PageQuery) =>
  get<PageOfData<GoodsComment>>('seller/members/comments', { query, token: true })

export const replyComment = (commentId: Id, body: { reply: string }) =>
  post<ApiResult>(path`seller/members/comments/${commentId}/reply`, { body, token: true })
