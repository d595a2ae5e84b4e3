import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const certifiedPictureReading = (body: object) =>
  post<ApiResult>('seller/members/identityVerificationReadImage', { body, token: true })

export const getMyAccountInfo = () =>
  post<ApiResult>('seller/account/getMyAccountInfo', { token: true })

export const getRegions = (depth: Id) =>
  get(path`members/systems/Appregions/depth/${depth}`, { token: true })

export const homepageRevenueStatisticsShopMessage = (query?: object) =>
  get<ApiResult>('seller/trade/home/homepageRevenueStatisticsShopMessage', { query, token: true })

export const identityVerification = (body: object) =>
  post<ApiResult>('seller/members/identityVerification', { body, token: true, json: true })

export const individualCertification = (body: object) =>
  post<ApiResult>('seller/members/enterpriseIdentityVerification', { body, token: true, json: true })

export const updateDefaultWallet = (body: object) =>
  post<ApiResult>('seller/account/updateDefaultWallet', { body, token: true })
