import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const getEsGoods = (goodsId: Id) =>
  get<ApiResult>(path`seller/member/functionService/openFunctionService/getEsGoods/${goodsId}`, { token: true })

export const getOpenFunctionService = (query?: object) =>
  get<ApiResult>('seller/member/functionService/openFunctionService/getOpenFunctionService', { query, token: true })

export const openFunctionService = (body: object) =>
  post<ApiResult>('seller/member/functionService/openFunctionService/applyNow', { body, token: true, json: true })

export const openShareWarehouse = (query?: object) =>
  get<ApiResult>('seller/member/functionService/openFunctionService/openShareWarehouse', { query, token: true })

export const queryEnterpriseShareWarehouseAppListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/shareWarehouse/skuInfo/queryEnterpriseShareWarehouseAppListByPage', { query, token: true })

export const queryMyShareWarehouseDeliverBillListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/machineinfo/queryMyShareWarehouseDeliverBillListByPage', { query, token: true })
