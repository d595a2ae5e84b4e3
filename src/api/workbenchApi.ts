/*
 * Gathers the requests behind a shop's administration: warehouses, promotions, roles and menus,
 * units, customer credit and stock bills. Each function maps its arguments to a path, query or
 * body, adds the token option and hands back the request helper's result, with no state kept
 * between calls. Functions from neighbouring API modules are re-exported, one of them under
 * another name, so callers can import them from here too. Whether the answer is typed as an
 * ApiResult, a page or the bare data differs from call to call.
 */
import type { StockConfirmation, WarehouseBill } from '@/models/bill'
import type { Flag, Id, ListQuery, PageQuery } from '@/models/common'
import type { GoodsUnit, SkuListRow } from '@/models/goods'
import type { ShopMemberCredit } from '@/models/member'
import type { CouponRecord, FullDiscount, FullDiscountGift, FullDiscountRecord } from '@/models/promotion'
import type { RegionNode } from '@/models/region'
import type { PermissionNode, RoleForm, RoleRecord, SysLogRow, WorkbenchMenuGroup } from '@/models/staff'
import type { ApiResult, PageOfData, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export { getRegion } from './addressApi'
export { addCoupons } from './couponApi'
export { addUnit, queryUnitListByPage } from './goodsApi'
export { getRegionInfo } from './scmExchangeBillApi'
export { queryShareWarehouseListByPageYun as getEnterpriseStoreManagementList } from './shareWarehouseApi'

// Warehouses

export const QueryCloudTheWarehouse = (query: { warehouse_id: Id }) =>
  get<ApiResult>(path`seller/scm/base/warehouse/getWarehouse/${query.warehouse_id}`, { query, token: true })

export const QueryTheWarehouse = (query?: object) =>
  get<ApiResult>('goods/warehouse/getModel', { query, token: true })

/**
 * Posts to the same endpoint as addStoreManagement but without the json option, so swapping one
 * for the other changes how the body is handed to the request helper.
 */
export const addCloudStoreManagement = (body: object) =>
  post<ApiResult>('seller/scm/base/warehouse/addWarehouse', { body, token: true })

export const addStoreManagement = (body: object) =>
  post<ApiResult>('seller/scm/base/warehouse/addWarehouse', { body, token: true, json: true })

export const generateWarehouseCode = (query?: object) =>
  get<ApiResult<string>>('seller/scm/base/warehouse/generateWarehouseCode', { query, token: true })

/** Pauses a warehouse or puts it back into use. */
export const getAmendWareType = (body: { warehouse_id: Id, warehouse_state_id: number }) =>
  post<ApiResult>('seller/scm/base/warehouse/updateWarehouseState', { body, token: true, json: true })

/**
 * Despite the get in its name this posts a change. It is exported a second time below as
 * getCloudAmendWarehouse, so an edit here reaches the callers of both names.
 */
export const getAmendWarehouse = (body: object) =>
  post<ApiResult>('seller/scm/base/warehouse/updateWarehouse', { body, token: true, json: true })

/**
 * The id goes out twice, in the path and in the JSON body.
 */
export const getDelWarehouse = (warehouse_id: Id) =>
  post<ApiResult>(path`seller/scm/base/warehouse/delWarehouse/${warehouse_id}`, { body: { warehouse_id }, token: true, json: true })

export const getSearchCloudStoreManagementList = (query?: object) =>
  get<ApiResult>('seller/scm/base/warehouse/queryWarehouseListByPage', { query, token: true, json: true })

/**
 * The criteria travel in the body of a post, whereas getSearchCloudStoreManagementList sends a
 * query to a different endpoint.
 */
export const getSearchStoreManagementList = (body: object) =>
  post<ApiResult>('goods/warehouse/querylistByCode', { body, token: true })

/**
 * Only the code of each row is typed, so reading another field means widening the type first.
 */
export const getStoreManagementList = (query: { pageNo: number, pageSize: number }) =>
  get<PageOfData<{ code: string }>>('seller/goods/warehouse/list', { query, token: true })

/**
 * The depth is fixed at 4; getRegions in walletApi calls the same endpoint with a depth of the
 * caller's choice.
 */
export const getSite = () =>
  get<RegionNode[]>('members/systems/Appregions/depth/4', { token: true })

// Full-reduction offers, gifts and coupons

export const addFullCutActivity = (body: FullDiscount) =>
  post<ApiResult>('seller/promotion/full-discounts', { body, token: true, json: true })

/**
 * The body is typed without gift_id and goes out without the json option that addFullCutActivity
 * sets.
 */
export const addGifts = (body: Omit<FullDiscountGift, 'gift_id'>) =>
  post<ApiResult>('seller/promotion/full-discount-gifts', { body, token: true })

/**
 * Reading, saving and deleting one offer share this path; the HTTP verb alone tells them apart.
 */
export const deleteFullCutActivity = (fdId: Id) =>
  del<ApiResult>(path`seller/promotion/full-discounts/${fdId}`, { token: true })

/**
 * The status is a path segment, so it needs a value: without an argument it is 0, which gives
 * seller/promotion/coupons/0/list.
 */
export const getCouponsStatusList = (status: Id = 0) =>
  get<CouponRecord[]>(path`seller/promotion/coupons/${status}/list`, { token: true })

/**
 * Typed as the bare record, so there is no ApiResult to unwrap.
 */
export const getFullCutActivityDetails = (fdId: Id, query?: object) =>
  get<FullDiscountRecord>(path`seller/promotion/full-discounts/${fdId}`, { query, token: true })

export const getFullCutActivityList = (query: PageQuery) =>
  get<PageOfData<FullDiscountRecord>>('seller/promotion/full-discounts', { query, token: true })

export const getGiftsList = () =>
  get<FullDiscountGift[]>('seller/promotion/full-discount-gifts/all', { token: true })

export const getSelectGoodsList = (query: PageQuery) =>
  get<PageOfData<SkuListRow>>('seller/goods/skus', { query, token: true })

export const getSingleCutActivityDetails = (id: Id, query?: object) =>
  get<ApiResult>(path`seller/promotion/minus/${id}`, { query, token: true })

/**
 * The id goes into the path and the offer into the body, which has the same type that
 * addFullCutActivity takes.
 */
export const saveFullCutActivity = (fdId: Id, body: FullDiscount) =>
  put<ApiResult>(path`seller/promotion/full-discounts/${fdId}`, { body, token: true, json: true })

// Roles, permissions and menus

export const addRole = (body: RoleForm) =>
  post<ApiResult>('seller/auth/role/addRole', { body, token: true, json: true })

export const deleteRole = (roleId: Id) =>
  post<ApiResult>(path`seller/auth/role/delRole/${roleId}`, { token: true })

/**
 * Unlike deleteRole and getRoleDetail this path holds no id, so the form itself has to say which
 * role is meant.
 */
export const editRole = (body: RoleForm) =>
  post<ApiResult>('seller/auth/role/updateRole', { body, token: true, json: true })

/** The tree of permissions. */
export const getMenusChildren = (query: { is_tree: Flag, menu_label_id: Id }) =>
  get<ApiResult<PermissionNode[]>>('seller/auth/menu/queryMenuList', { query, token: true })

/**
 * A post whose arguments go in the query, not in a body.
 */
export const getQueryAllEsMenuList = (query: object) =>
  post<ApiResult>('seller/esMenu/queryAllEsMenuList', { query, token: true, json: true })

export const getQueryEsMenuList = (query?: object) =>
  get<ApiResult>('systems/workbench/menus/self', { query, token: true })

export const getQueryEsMenuListAll = (query?: object) =>
  get<ApiResult<WorkbenchMenuGroup[]>>('systems/workbench/menus/all', { query, token: true })

export const getRoleDetail = (roleId: Id) =>
  get<ApiResult<RoleRecord>>(path`seller/auth/role/getRole/${roleId}`, { token: true, json: true })

export const getRoleList = (query: PageQuery) =>
  get<PageOfData<RoleRecord>>('seller/auth/role/queryRoleList', { query, token: true })

export const queryRoleListByEnterpriseId = (query?: object) =>
  get<ApiResult>('seller/auth/role/queryRoleListByEnterpriseId', { query, token: true })

export const querySysLogListByPage = (query: ListQuery) =>
  get<PageOfList<SysLogRow>>('seller/log/syslog/querySysLogListByPage', { query, token: true })

/**
 * menu_ids is one string, not an array, and it is sent in the query of the post.
 */
export const saveEsMenuOfUserWorkbench = (query: { menu_ids: string }) =>
  post<ApiResult>('systems/workbench/menus', { query, token: true, json: true })

// Units

export const delUnit = (body: { unit_id: Id }) =>
  post<ApiResult>('seller/unit/delUnit', { body, token: true, json: true })

export const updateUnit = (body: GoodsUnit) =>
  post<ApiResult>('seller/unit/updateUnit', { body, token: true, json: true })

// Customer credit

/** Only the code 5010 is a refusal here. */
export const examineAndApprove = (body: { shop_member_credit_record_id: Id, approve_state_id: '2' | '3', approve_desc?: string }) =>
  post<ApiResult>('seller/member/shopMemberCredit/approve', { body, token: true })

/**
 * Takes the same shop_member_credit_record_id that examineAndApprove sends with a decision.
 */
export const getCustomerCreditReviewDetail = (query: { shop_member_credit_record_id: Id }) =>
  get<ApiResult<ShopMemberCredit>>('seller/member/shopMemberCredit/getShopMemberCredit', { query, token: true })

export const getCustomerCreditReviewList = (query: ListQuery) =>
  get<PageOfList<ShopMemberCredit>>('seller/member/shopMemberCredit/queryShopMemberCreditByPage', { query, token: true, json: true })

// Bills and their history

/** Confirms that the goods of a bill entered the warehouse. */
export const confirmInventory = (body: StockConfirmation) =>
  post<ApiResult>('seller/scm/stock/stockIn/stockInBill/confirmInventory', { body, token: true, json: true })

/**
 * This reads from the stock/stockOut branch, while several functions below read from
 * shareWarehouse. They all take a plain Id and answer with a WarehouseBill, so the compiler won't
 * notice an id that was passed to the wrong one.
 */
export const getShipmentsInBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/stock/stockOut/stockOutBill/getStockOutInfo/${billId}`, { token: true, json: true })

export const getShopHistoryInBill = (deliverBillId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/shareWarehouse/stockOutBill/getStockOutBillHistory/${deliverBillId}`, { token: true, json: true })

/**
 * Takes a free, optional query where its neighbours take an id, so the types don't enforce that a
 * bill is named.
 */
export const getStockInBill = (query?: object) =>
  get<ApiResult<WarehouseBill>>('seller/scm/stockoutin/stockin/getStockInBill', { query, token: true, json: true })

export const getStockInBillOutDetail = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/shareWarehouse/stockInBill/getStockInBill/${billId}`, { token: true, json: true })

export const getStockInBillOutDetailHistory = (stockInBillId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/shareWarehouse/stockInBill/getStockInBillHistory/${stockInBillId}`, { token: true, json: true })

/** The stock-out history. */
export const queryDeliveryListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/stock/stockOut/stockOutBill/queryStockOutHistoryListByPage', { query, token: true, json: true })

export const queryExchangeBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/sale/saleExchangeBill/queryExchangeBillListByPage', { query, token: true, json: true })

/**
 * Asks the shareWarehouse branch for its stock-out history; queryDeliveryListByPage asks
 * stock/stockOut.
 */
export const queryInvoiceHistoryListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/shareWarehouse/stockOutBill/queryStockOutBillHistoryListByPage', { query, token: true, json: true })

export const queryReturnBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/sale/saleReturnBill/queryReturnBillListByPage', { query, token: true, json: true })

/** The stock-in history. */
export const queryStockInBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/shareWarehouse/stockInBill/queryStockInBillHistoryListByPage', { query, token: true, json: true })

/**
 * A second name for the same function, not a separate request.
 */
export { getAmendWarehouse as getCloudAmendWarehouse }
