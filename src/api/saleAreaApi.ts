import type { Flag, Id, PageQuery } from '@/models/common'
import type { SkuListRow } from '@/models/goods'
import type { LimitSaleArea, LimitSaleAreaForm, LimitSaleAreaSetting } from '@/models/shop'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const deleteLimitSaleArea = (limitSaleAreaId: Id) =>
  post<ApiResult>(path`/base/seller/shops/limitSaleArea/deleteLimitSaleArea/${limitSaleAreaId}`, { token: true, json: true })

export const getLimitSaleAreaSettingByShopId = (query?: object) =>
  get<ApiResult<LimitSaleAreaSetting>>('/base/seller/shops/limitSaleArea/getLimitSaleAreaSettingByShopId', { query, token: true, json: true })

export const getQueryLimitSaleAreaByPage = (body: PageQuery) =>
  post<PageOfData<LimitSaleArea>>('/base/seller/shops/limitSaleArea/queryLimitSaleAreaByPage', { body, token: true, json: true })

export const listGoodsByLimitSaleAreaNoPage = (limitSaleAreaId: Id) =>
  get<SkuListRow[]>(path`/base/seller/goods/listGoodsByLimitSaleAreaNoPage/${limitSaleAreaId}`, { token: true, json: true })

export const postAddLimitSaleArea = (body: LimitSaleAreaForm) =>
  post<ApiResult>('/base/seller/shops/limitSaleArea/addLimitSaleArea', { body, token: true, json: true })

export const tGoodsByLimitSaleArea = (limitSaleAreaId: Id, query?: object) =>
  get<ApiResult>(path`/base/seller/goods/tGoodsByLimitSaleArea/${limitSaleAreaId}`, { query, token: true, json: true })

export const updateEiditLimitSaleArea = (body: LimitSaleAreaForm & { limit_sale_area_id: Id }) =>
  post<ApiResult>('/base/seller/shops/limitSaleArea/eiditLimitSaleArea', { body, token: true, json: true })

export const updateLimitSaleAreaIsEnable = (limitSaleAreaId: Id, isEnable: Flag) =>
  post<ApiResult>(path`/base/seller/shops/limitSaleArea/updateLimitSaleAreaIsEnable/${limitSaleAreaId}/${isEnable}`, { token: true, json: true })

export const updateLimitSaleAreaSetting = (body: LimitSaleAreaSetting) =>
  post<ApiResult>('/base/seller/shops/limitSaleArea/updateLimitSaleAreaSetting', { body, token: true, json: true })
