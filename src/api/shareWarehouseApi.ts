import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addEnterpriseShareWarehouseApply = (body: object) =>
  post<ApiResult>('seller/scm/shareWarehouse/skuInfo/addEnterpriseShareWarehouseApply', { body, token: true, json: true })

export const getShareWarehouse = (warehouseId: Id) =>
  get<ApiResult>(path`seller/scm/base/warehouse/getWarehouse/${warehouseId}`, { token: true })

export const queryShareWarehouseListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/base/warehouse/queryShareWarehouseListByPage', { query, token: true })

export const queryShareWarehouseListByPageYun = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/base/warehouse/queryWarehouseListForEnterpriseIdByPage', { query, token: true })

export const queryShareWarehouseListCancelYun = (warehouseId: Id) =>
  get<ApiResult>(path`seller/scm/shareWarehouse/skuInfo/withdrawShareWarehouse/${warehouseId}`, { token: true })
