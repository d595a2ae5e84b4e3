/*
 * Lets a seller open extra services and follow the shared warehouse among them.
 * `getOpenFunctionService` lists the services, `getEsGoods` reads the goods for one goods id, and
 * `openFunctionService` applies for a service by its id. Two paged lists show the warehouse
 * applications and the delivery bills.
 */
import type { Id, ListQuery } from '@/models/common'
import type { CloudDeliveryFee, CloudWarehouseApplication, FunctionService, FunctionServiceGoods } from '@/models/warehouse'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const getEsGoods = (goodsId: Id) =>
  get<ApiResult<FunctionServiceGoods>>(path`seller/member/functionService/openFunctionService/getEsGoods/${goodsId}`, { token: true })

export const getOpenFunctionService = (query?: object) =>
  get<ApiResult<FunctionService[]>>('seller/member/functionService/openFunctionService/getOpenFunctionService', { query, token: true })

export const openFunctionService = (body: { function_service_id: Id }) =>
  post<ApiResult>('seller/member/functionService/openFunctionService/applyNow', { body, token: true, json: true })

/**
 * A GET in spite of its name, whereas `openFunctionService` posts.
 */
export const openShareWarehouse = (query?: object) =>
  get<ApiResult>('seller/member/functionService/openFunctionService/openShareWarehouse', { query, token: true })

export const queryEnterpriseShareWarehouseAppListByPage = (query: ListQuery) =>
  get<PageOfList<CloudWarehouseApplication>>('seller/scm/shareWarehouse/skuInfo/queryEnterpriseShareWarehouseAppListByPage', { query, token: true })

/**
 * The delivery bills are typed as `CloudDeliveryFee`, so callers treat each row as a fee.
 */
export const queryMyShareWarehouseDeliverBillListByPage = (query: ListQuery) =>
  get<PageOfList<CloudDeliveryFee>>('seller/scm/machineinfo/queryMyShareWarehouseDeliverBillListByPage', { query, token: true })
