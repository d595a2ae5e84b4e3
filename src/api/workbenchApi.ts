import type { Id } from '@/models/common'
import type { ApiResult, PageOfData, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export { getRegion } from './addressApi'
export { addCoupons } from './couponApi'
export { addUnit, queryUnitListByPage } from './goodsApi'
export { getRegionInfo } from './scmExchangeBillApi'
export { queryShareWarehouseListByPageYun as getEnterpriseStoreManagementList } from './shareWarehouseApi'

export const QueryCloudTheWarehouse = (query: { warehouse_id: Id }) =>
  get(path`seller/scm/base/warehouse/getWarehouse/${query.warehouse_id}`, { query, token: true })

export const QueryTheWarehouse = (query?: object) =>
  get<ApiResult>('goods/warehouse/getModel', { query, token: true })

export const addCloudStoreManagement = (body: object) =>
  post<ApiResult>('seller/scm/base/warehouse/addWarehouse', { body, token: true })

export const addStoreManagement = (body: object) =>
  post<ApiResult>('seller/scm/base/warehouse/addWarehouse', { body, token: true, json: true })

export const generateWarehouseCode = (query?: object) =>
  get<ApiResult>('seller/scm/base/warehouse/generateWarehouseCode', { query, token: true })

export const getAmendWareType = (body: object) =>
  post<ApiResult>('seller/scm/base/warehouse/updateWarehouseState', { body, token: true, json: true })

export const getAmendWarehouse = (body: object) =>
  post<ApiResult>('seller/scm/base/warehouse/updateWarehouse', { body, token: true, json: true })

export const getDelWarehouse = (warehouse_id: Id) =>
  post(path`seller/scm/base/warehouse/delWarehouse/${warehouse_id}`, { body: { warehouse_id }, token: true, json: true })

export const getSearchCloudStoreManagementList = (query?: object) =>
  get<ApiResult>('seller/scm/base/warehouse/queryWarehouseListByPage', { query, token: true, json: true })

export const getSearchStoreManagementList = (body: object) =>
  post<ApiResult>('goods/warehouse/querylistByCode', { body, token: true })

export const getStoreManagementList = (query?: object) =>
  get('seller/goods/warehouse/list', { query, token: true })

export const getSite = () =>
  get('members/systems/Appregions/depth/4', { token: true })

export const addFullCutActivity = (body: object) =>
  post<ApiResult>('seller/promotion/full-discounts', { body, token: true, json: true })

export const addGifts = (body: object) =>
  post<ApiResult>('seller/promotion/full-discount-gifts', { body, token: true })

export const deleteFullCutActivity = (fdId: Id) =>
  del<ApiResult>(path`seller/promotion/full-discounts/${fdId}`, { token: true })

export const getCouponsStatusList = (status: Id = 0) =>
  get(path`seller/promotion/coupons/${status}/list`, { token: true })

export const getFullCutActivityDetails = (fdId: Id, query?: object) =>
  get(path`seller/promotion/full-discounts/${fdId}`, { query, token: true })

export const getFullCutActivityList = (query?: object) =>
  get<PageOfData<unknown>>('seller/promotion/full-discounts', { query, token: true })

export const getGiftsList = () =>
  get('seller/promotion/full-discount-gifts/all', { token: true })

export const getSelectGoodsList = (query?: object) =>
  get<PageOfData<unknown>>('seller/goods/skus', { query, token: true })

export const getSingleCutActivityDetails = (id: Id, query?: object) =>
  get<ApiResult>(path`seller/promotion/minus/${id}`, { query, token: true })

export const saveFullCutActivity = (fdId: Id, body: object) =>
  put<ApiResult>(path`seller/promotion/full-discounts/${fdId}`, { body, token: true, json: true })

export const addRole = (body: object) =>
  post<ApiResult>('seller/auth/role/addRole', { body, token: true, json: true })

export const deleteRole = (roleId: Id) =>
  post<ApiResult>(path`seller/auth/role/delRole/${roleId}`, { token: true })

export const editRole = (body: object) =>
  post<ApiResult>('seller/auth/role/updateRole', { body, token: true, json: true })

export const getMenusChildren = (query?: object) =>
  get<ApiResult>('seller/auth/menu/queryMenuList', { query, token: true })

export const getQueryAllEsMenuList = (query: object) =>
  post<ApiResult>('seller/esMenu/queryAllEsMenuList', { query, token: true, json: true })

export const getQueryEsMenuList = (query?: object) =>
  get<ApiResult>('systems/workbench/menus/self', { query, token: true })

export const getQueryEsMenuListAll = (query?: object) =>
  get<ApiResult>('systems/workbench/menus/all', { query, token: true })

export const getRoleDetail = (roleId: Id) =>
  get<ApiResult>(path`seller/auth/role/getRole/${roleId}`, { token: true, json: true })

export const getRoleList = (query?: object) =>
  get('seller/auth/role/queryRoleList', { query, token: true })

export const queryRoleListByEnterpriseId = (query?: object) =>
  get<ApiResult>('seller/auth/role/queryRoleListByEnterpriseId', { query, token: true })

export const querySysLogListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/log/syslog/querySysLogListByPage', { query, token: true })

export const saveEsMenuOfUserWorkbench = (query: object) =>
  post<ApiResult>('systems/workbench/menus', { query, token: true, json: true })

export const delUnit = (body: object) =>
  post<ApiResult>('seller/unit/delUnit', { body, token: true, json: true })

export const updateUnit = (body: object) =>
  post<ApiResult>('seller/unit/updateUnit', { body, token: true, json: true })

export const examineAndApprove = (body: object) =>
  post<ApiResult>('seller/member/shopMemberCredit/approve', { body, token: true })

export const getCustomerCreditReviewDetail = (query?: object) =>
  get<ApiResult>('seller/member/shopMemberCredit/getShopMemberCredit', { query, token: true })

export const getCustomerCreditReviewList = (query?: object) =>
  get<PageOfList<unknown>>('seller/member/shopMemberCredit/queryShopMemberCreditByPage', { query, token: true, json: true })

export const confirmInventory = (body: object) =>
  post<ApiResult>('seller/scm/stock/stockIn/stockInBill/confirmInventory', { body, token: true, json: true })

export const getShipmentsInBill = (billId: Id) =>
  get<ApiResult>(path`seller/scm/stock/stockOut/stockOutBill/getStockOutInfo/${billId}`, { token: true, json: true })

export const getShopHistoryInBill = (deliverBillId: Id) =>
  get<ApiResult>(path`seller/scm/shareWarehouse/stockOutBill/getStockOutBillHistory/${deliverBillId}`, { token: true, json: true })

export const getStockInBill = (query?: object) =>
  get<ApiResult>('seller/scm/stockoutin/stockin/getStockInBill', { query, token: true, json: true })

export const getStockInBillOutDetail = (billId: Id) =>
  get<ApiResult>(path`seller/scm/shareWarehouse/stockInBill/getStockInBill/${billId}`, { token: true, json: true })

export const getStockInBillOutDetailHistory = (stockInBillId: Id) =>
  get<ApiResult>(path`seller/scm/shareWarehouse/stockInBill/getStockInBillHistory/${stockInBillId}`, { token: true, json: true })

export const queryDeliveryListByPage = (query?: object) =>
  get<ApiResult>('seller/scm/stock/stockOut/stockOutBill/queryStockOutHistoryListByPage', { query, token: true, json: true })

export const queryExchangeBillListByPage = (query?: object) =>
  get<ApiResult>('seller/scm/sale/saleExchangeBill/queryExchangeBillListByPage', { query, token: true, json: true })

export const queryInvoiceHistoryListByPage = (query?: object) =>
  get<ApiResult>('seller/scm/shareWarehouse/stockOutBill/queryStockOutBillHistoryListByPage', { query, token: true, json: true })

export const queryReturnBillListByPage = (query?: object) =>
  get<ApiResult>('seller/scm/sale/saleReturnBill/queryReturnBillListByPage', { query, token: true, json: true })

export const queryStockInBillListByPage = (query?: object) =>
  get<ApiResult>('seller/scm/shareWarehouse/stockInBill/queryStockInBillHistoryListByPage', { query, token: true, json: true })

export { getAmendWarehouse as getCloudAmendWarehouse }
