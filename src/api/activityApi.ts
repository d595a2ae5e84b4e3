/*
 * Calls for the shop's bargain activities: saving, deleting and listing them, and reading their
 * goods, participants and counts. They all send the token and differ mainly in where the
 * activity's id travels. Paths are relative, except that of the goods list, which names its own
 * host.
 */
import type { Id, PageQuery } from '@/models/common'
import type { ActivityGoods, BargainActivity, BargainCounts, BargainParticipant } from '@/models/promotion'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { envConfig } from '@/config/env'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

/**
 * One endpoint serves both new and existing activities, so the body decides which it is.
 */
export const activeAddPost = (body: BargainActivity) =>
  post<ApiResult>('seller/activity/saveOrUpdateShopActivity', { body, token: true, json: true })

/**
 * The id goes into the query, not the body; the JSON body that is sent is an empty `{}`.
 */
export const activeDelete = (activityId: Id) =>
  post<ApiResult>(path`seller/activity/delete?activityId=${activityId}`, { token: true, json: true })

export const activeGetPage = (query: PageQuery) =>
  get<ApiResult<PageOfData<BargainActivity>>>('seller/activity/pageList', { query, token: true })

/**
 * Starts with the activity host's full address, which takes the place of the usual one.
 */
export const activeGetShop = (query: PageQuery) =>
  get<ApiResult<ActivityGoods[]>>(`${envConfig.api.activeUrl}/seller/activity/goodsList`, { query, token: true })

export const activeGetSinger = (activityId: Id) =>
  get<ApiResult<BargainActivity>>(path`seller/activity/getActivityInfo?activityId=${activityId}`, { token: true })

export const activeGetUser = (query: PageQuery) =>
  get<ApiResult<PageOfData<BargainParticipant>>>('seller/activity/partList', { query, token: true })

export const invitKnifeRateList = (query: { activity_id: Id }) =>
  get<ApiResult<{ name: string, num: number }[]>>('seller/activity/invitKnifeRateList', { query, token: true })

export const knifeCount = (query: { activity_id: Id }) =>
  get<ApiResult<BargainCounts>>('seller/activity/knifeCount', { query, token: true })
