import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { envConfig } from '@/config/env'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const activeAddPost = (body: object) =>
  post<ApiResult>('seller/activity/saveOrUpdateShopActivity', { body, token: true, json: true })

export const activeDelete = (activityId: Id) =>
  post<ApiResult>(path`seller/activity/delete?activityId=${activityId}`, { token: true, json: true })

export const activeGetPage = (query?: object) =>
  get<ApiResult>('seller/activity/pageList', { query, token: true })

export const activeGetShop = (query: object) =>
  get(`${envConfig.api.activeUrl}/seller/activity/goodsList`, { query, token: true })

export const activeGetSinger = (activityId: Id) =>
  get<ApiResult>(path`seller/activity/getActivityInfo?activityId=${activityId}`, { token: true })

export const activeGetUser = (query?: object) =>
  get<ApiResult>('seller/activity/partList', { query, token: true })

export const invitKnifeRateList = (query?: object) =>
  get<ApiResult>('seller/activity/invitKnifeRateList', { query, token: true })

export const knifeCount = (query?: object) =>
  get<ApiResult>('seller/activity/knifeCount', { query, token: true })
