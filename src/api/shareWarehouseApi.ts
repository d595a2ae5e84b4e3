/*
 * Lets an enterprise find cloud warehouses, apply to join them and withdraw again. The lists of
 * offered and of joined warehouses share one row type, and their ids feed the detail, application
 * and withdrawal calls.
 */
import type { Id, ListQuery } from '@/models/common'
import type { WarehouseRecord } from '@/models/warehouse'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

/**
 * One request can cover several warehouses: `{ enterprise_id: 3, warehouse_id: [5, 8] }` applies
 * for two. A single id still has to be wrapped in an array.
 */
export const addEnterpriseShareWarehouseApply = (body: { enterprise_id: Id, warehouse_id: Id[] }) =>
  post<ApiResult>('seller/scm/shareWarehouse/skuInfo/addEnterpriseShareWarehouseApply', { body, token: true, json: true })

export const getShareWarehouse = (warehouseId: Id) =>
  get<ApiResult<WarehouseRecord>>(path`seller/scm/base/warehouse/getWarehouse/${warehouseId}`, { token: true })

/** Cloud warehouses on offer. */
export const queryShareWarehouseListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseRecord>>('seller/scm/base/warehouse/queryShareWarehouseListByPage', { query, token: true })

/** The enterprise's warehouses; `isShareWarehouse` 0 own, 1 cloud. */
export const queryShareWarehouseListByPageYun = (query: ListQuery) =>
  get<PageOfList<WarehouseRecord>>('seller/scm/base/warehouse/queryWarehouseListForEnterpriseIdByPage', { query, token: true })

/** Withdraws the enterprise from a cloud warehouse, though it is a GET. */
export const queryShareWarehouseListCancelYun = (warehouseId: Id) =>
  get<ApiResult>(path`seller/scm/shareWarehouse/skuInfo/withdrawShareWarehouse/${warehouseId}`, { token: true })
