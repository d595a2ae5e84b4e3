import type { Id } from '@/models/common'
import type { RegionNode } from '@/models/region'
import type { LogisticsCompany, ShipTemplate } from '@/models/warehouse'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const addExpressMould = (body: Omit<ShipTemplate, 'id'>) =>
  post<ApiResult>('seller/shops/ship-templates', { body, token: true, json: true })

export const closeExpressPower = (logisticsCompanyId: Id, query?: object) =>
  del<ApiResult>(path`seller/shops/logi-companies/${logisticsCompanyId}`, { query, token: true })

export const deleteExpressMould = (templateId: Id) =>
  del<ApiResult>(path`seller/shops/ship-templates/${templateId}`, { token: true })

export const getAreaList = (depth: Id) =>
  get<RegionNode[]>(path`/base/regions/depth/${depth}`, { token: true })

export const getExpressCompanyList = (query?: object) =>
  get<LogisticsCompany[]>('seller/shops/logi-companies', { query, token: true })

export const getSimpleTpl = (templateId: Id) =>
  get<ShipTemplate>(path`seller/shops/ship-templates/${templateId}`, { token: true })

export const getTplList = () =>
  get<ShipTemplate[]>('seller/shops/ship-templates', { token: true })

export const openExpressPower = (logisticsCompanyId: Id, body?: object) =>
  post<ApiResult>(path`seller/shops/logi-companies/${logisticsCompanyId}`, { body, token: true })

export const saveExpressMould = (templateId: Id, body: ShipTemplate) =>
  put<ApiResult>(path`seller/shops/ship-templates/${templateId}`, { body, token: true, json: true })
