import type { Flag, Id, PageQuery } from '@/models/common'
import type { BillType, BillTypePrintSetting, EnterpriseMachine, WarehousePrintSetting } from '@/models/warehouse'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { printerNew as printFun } from './accountRecordApi'

export const DeletePrint = (machineId: Id) =>
  post<ApiResult>(path`seller/scm/enterpriseMachine/delEnterpriseMachine/${machineId}`, { token: true, json: true })

export const addWarehouseBillTypePrintTplList = (body: WarehousePrintSetting[]) =>
  post<ApiResult>('seller/scm/warehousebilltypeprinttpl/addWarehouseBillTypePrintTplList', { body, token: true, json: true })

export const addtWarehouseListPrint = (body: WarehousePrintSetting) =>
  post<ApiResult>('seller/scm/warehousebilltypeprinttpl/addWarehouseBillTypePrintTpl', { body, token: true, json: true })

export const enterpriseBillTypePrintList = (query: { warehouse_id: Id, limit: number }) =>
  get<ApiResult<BillTypePrintSetting[]>>('seller/scm/enterpriseMachine/enterpriseBillTypePrintList', { query, token: true })

export const getAllList = (query?: object) =>
  get<ApiResult<EnterpriseMachine[]>>('seller/scm/enterpriseMachine/queryEnterpriseMachineList', { query, token: true })

export const getPageList = (query: PageQuery) =>
  get<PageOfList<EnterpriseMachine>>('seller/scm/enterpriseMachine/queryEnterpriseMachineListByPage', { query, token: true })

export const getTypePrint = (query: { is_need_warehouse?: Flag, is_need_print?: Flag, is_share_warehouse?: Flag }) =>
  get<ApiResult<BillType[]>>('seller/scm/base/bill/getBillType', { query, token: true })

export const getWarehouseListPrint = (query: { warehouse_id: Id, limit: number }) =>
  get<PageOfList<WarehousePrintSetting>>('seller/scm/warehousebilltypeprinttpl/queryWarehouseBillTypePrintTplListByPage', { query, token: true })

export const postAddPrint = (body: { machine_name: string, machine_code: string }) =>
  post<ApiResult>('seller/scm/enterpriseMachine/addEnterpriseMachine', { body, token: true, json: true })

export const postEditPrint = (body: { machine_id: Id, machine_name: string, machine_code: string }) =>
  post<ApiResult>('seller/scm/enterpriseMachine/updateEnterpriseMachine', { body, token: true, json: true })

export const printerOrder = (deliverBillId: Id) =>
  post<ApiResult>(path`seller/scm/warehousebilltypeprinttpl/printer/${deliverBillId}`, { token: true, json: true })

export const saveEnterpriseBillTypePrint = (body: BillTypePrintSetting) =>
  post<ApiResult>('seller/scm/enterpriseMachine/saveEnterpriseBillTypePrint', { body, token: true, json: true })

export const saveEnterpriseBillTypePrintList = (body: BillTypePrintSetting[]) =>
  post<ApiResult>('seller/scm/enterpriseMachine/saveEnterpriseBillTypePrintList', { body, token: true, json: true })

export const updateStatusPrint = (body: { machine_id: Id, link_state: number }) =>
  post<ApiResult>('seller/scm/enterpriseMachine/updateEnterpriseMachineLinkState', { body, token: true, json: true })
