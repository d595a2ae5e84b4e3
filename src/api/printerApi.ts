import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { printerNew as printFun } from './accountRecordApi'

export const DeletePrint = (machineId: Id) =>
  post<ApiResult>(path`seller/scm/enterpriseMachine/delEnterpriseMachine/${machineId}`, { token: true, json: true })

export const addWarehouseBillTypePrintTplList = (body: object) =>
  post<ApiResult>('seller/scm/warehousebilltypeprinttpl/addWarehouseBillTypePrintTplList', { body, token: true, json: true })

export const addtWarehouseListPrint = (body: object) =>
  post<ApiResult>('seller/scm/warehousebilltypeprinttpl/addWarehouseBillTypePrintTpl', { body, token: true, json: true })

export const enterpriseBillTypePrintList = (query?: object) =>
  get<ApiResult>('seller/scm/enterpriseMachine/enterpriseBillTypePrintList', { query, token: true })

export const getAllList = (query?: object) =>
  get<ApiResult>('seller/scm/enterpriseMachine/queryEnterpriseMachineList', { query, token: true })

export const getPageList = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/enterpriseMachine/queryEnterpriseMachineListByPage', { query, token: true })

export const getTypePrint = (query?: object) =>
  get<ApiResult>('seller/scm/base/bill/getBillType', { query, token: true })

export const getWarehouseListPrint = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/warehousebilltypeprinttpl/queryWarehouseBillTypePrintTplListByPage', { query, token: true })

export const postAddPrint = (body: object) =>
  post<ApiResult>('seller/scm/enterpriseMachine/addEnterpriseMachine', { body, token: true, json: true })

export const postEditPrint = (body: object) =>
  post<ApiResult>('seller/scm/enterpriseMachine/updateEnterpriseMachine', { body, token: true, json: true })

export const printerOrder = (deliverBillId: Id) =>
  post<ApiResult>(path`seller/scm/warehousebilltypeprinttpl/printer/${deliverBillId}`, { token: true, json: true })

export const saveEnterpriseBillTypePrint = (body: object) =>
  post<ApiResult>('seller/scm/enterpriseMachine/saveEnterpriseBillTypePrint', { body, token: true, json: true })

export const saveEnterpriseBillTypePrintList = (body: object) =>
  post<ApiResult>('seller/scm/enterpriseMachine/saveEnterpriseBillTypePrintList', { body, token: true, json: true })

export const updateStatusPrint = (body: object) =>
  post<ApiResult>('seller/scm/enterpriseMachine/updateEnterpriseMachineLinkState', { body, token: true, json: true })
