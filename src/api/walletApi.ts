/*
 * Wraps the requests for a seller's accounts, revenue totals and identity certification, plus the
 * list of regions. The functions keep no state: each passes its argument on and returns what the
 * request helper gives back. The two certification forms go out as JSON, the picture reading and
 * the choice of default wallet without that option.
 */
import type { Id } from '@/models/common'
import type { RegionNode } from '@/models/region'
import type { IdentityPictures, MyAccountInfo, RecognitionResult, RevenueTotals } from '@/models/wallet'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const certifiedPictureReading = (body: IdentityPictures) =>
  post<ApiResult<RecognitionResult>>('seller/members/identityVerificationReadImage', { body, token: true })

export const getMyAccountInfo = () =>
  post<ApiResult<MyAccountInfo>>('seller/account/getMyAccountInfo', { token: true })

/**
 * The answer is typed as a bare array of nodes, with no ApiResult around it.
 */
export const getRegions = (depth: Id) =>
  get<RegionNode[]>(path`members/systems/Appregions/depth/${depth}`, { token: true })

export const homepageRevenueStatisticsShopMessage = (query: { start: string, end: string }) =>
  get<ApiResult<RevenueTotals>>('seller/trade/home/homepageRevenueStatisticsShopMessage', { query, token: true })

export const identityVerification = (body: object) =>
  post<ApiResult>('seller/members/identityVerification', { body, token: true, json: true })

/** Of an individual business as well as an enterprise. */
export const individualCertification = (body: object) =>
  post<ApiResult>('seller/members/enterpriseIdentityVerification', { body, token: true, json: true })

export const updateDefaultWallet = (body: { accountId: Id }) =>
  post<ApiResult>('seller/account/updateDefaultWallet', { body, token: true })
