import type { AfterSaleAuditForm, AfterSalePutInStock, AfterSaleService, RefundRecord } from '@/models/afterSale'
import type { Amount, Id, ListQuery, PageQuery } from '@/models/common'
import type { CategoryParam } from '@/models/goods'
import type { ConsigneeUpdate, CreditOrder, CreditRepaymentMode, Delivery, ExpressTrack, OrderRecord, OrderRow } from '@/models/order'
import type { LogisticsCompany } from '@/models/warehouse'
import type { BoundMachine, ServiceWorkOrder } from '@/models/workOrder'
import type { ApiResult, PageOfData, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post, put } from '@/utils/request'

export const addCreditOrder = (body: CreditOrder) =>
  post<ApiResult>('seller/trade/creditOrder/addCreditOrder', { body, token: true, json: true })

export const approveOrder = (sn: string) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/confirm`, { token: true })

export const auditAfterSaleService = (serviceSn: string, query: AfterSaleAuditForm) =>
  post<ApiResult>(path`seller/after-sales/audit/${serviceSn}`, { query, token: true })

export const bindSku = (body: { service_work_order_id: Id, detail_pos: BoundMachine[] }) =>
  post<ApiResult>('seller/serviceWorkOrder/bindSku', { body, token: true, json: true })

export const cancelOrders = (sn: string) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/cancel`, { token: true, json: true })

export const cancelService = (sn: string, body: object) =>
  post<ApiResult>(path`trade/orders/${sn}/cancelService`, { body, token: true })

export const deliverGoods = (sn: string, body: Delivery) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/delivery`, { body, token: true })

export const editorOrderPrice = (orderSn: string, body: { order_price: Amount }) =>
  put<ApiResult>(path`seller/trade/orders/${orderSn}/price`, { body, token: true })

export const getAccessData = (query?: object) =>
  get<ApiResult<{ apply: number, commentNum: number }>>('seller/trade/home/homepageOrderMessage', { query, token: true })

export const getAfterSale = (query: PageQuery) =>
  get<PageOfData<AfterSaleService>>('seller/after-sales', { query, token: true })

export const getCreditInfoByOrderId = (orderId: Id) =>
  get<ApiResult<{ money: Amount, credit_repayment_mode_name: string }>>(path`seller/trade/creditOrder/getCreditInfoByOrderId/${orderId}`, { token: true })

/** `id` is the carrier's `logi_id`, `num` the tracking number. */
export const getExpress = (query: { id: Id, num: string }) =>
  get<ExpressTrack>('seller/express', { query, token: true })

export const getExpressCompanyList = (query?: object) =>
  get<LogisticsCompany[]>('seller/shops/logi-companies', { query, token: true, json: true })

export const getListFlow = (orderSn: string) =>
  get<ApiResult>(path`seller/trade/orders/${orderSn}/flow`, { token: true })

export const getOrderDetailInfo = (skuId: Id, query: { type: number }) =>
  get<{ group: { parameters_group_name: string, parameters_list: CategoryParam[] }[] }>(path`seller/goods/paramters/${skuId}`, { query, token: true, json: true })

export const getOrderDetails = (sn: string) =>
  get<OrderRecord>(path`seller/trade/orders/${sn}`, { token: true })

export const getOrderList = (query?: object) =>
  get<ApiResult>('trade/orders', { query, token: true })

export const getOrderListSler = (query: PageQuery) =>
  get<PageOfData<OrderRow>>('seller/trade/orders', { query, token: true })

export const getRefundList = (query: PageQuery) =>
  get<PageOfData<RefundRecord>>('seller/after-sales/refund', { query, token: true })

export const getReturnData = () =>
  get<CreditRepaymentMode[]>('seller/trade/creditOrder/getCreditRepaymentModeList', { token: true, json: true })

export const getServiceDetail = (serviceSn: string) =>
  get<AfterSaleService>(path`seller/after-sales/detail/${serviceSn}`, { token: true })

export const getServiceWorkOrderId = (id: Id) =>
  get<ApiResult<ServiceWorkOrder>>(path`seller/serviceWorkOrder/${id}`, { token: true })

export const getServiceWorkOrderInfo = (query: ListQuery) =>
  get<PageOfList<ServiceWorkOrder>>('seller/serviceWorkOrder/list', { query, token: true, json: true })

export const getShopParams = (query: { shop_id: Id, shop_params_code: Id }) =>
  get<ApiResult<{ shop_params_value: string }>>('seller/members/shopParams', { query, token: true, json: true })

export const goodsPutInStock = (body: AfterSalePutInStock) =>
  post<ApiResult>('seller/after-sales/put-in/warehouse', { body, token: true, json: true })

/** Confirms that the money of an order paid on delivery was collected. */
export const handleCollectMoney = (sn: string, payPrice: Amount) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/pay?pay_price=${payPrice}`, { token: true })

export const sellerOnlineRefund = (serviceSn: string) =>
  post<ApiResult>(path`seller/after-sales/refund/${serviceSn}`, { token: true })

/** Sets the freight, which confirms a new order. */
export const setDeliveryPrice = (orderSn: string, body: { order_status: string, shipping_price: Amount }) =>
  post<ApiResult>(path`seller/trade/orders/${orderSn}/updateOrderStatus`, { body, token: true })

export const updateConsigneeInfo = (sn: string, body: ConsigneeUpdate) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/address`, { body, token: true, json: true })

/** Accepts, refuses or completes a service order. */
export const updateOrderProcessState = (body: { order_id: Id, order_status: string, cause?: string, remark?: string }) =>
  post<ApiResult>('seller/trade/orders/updateOrderProcessState', { body, token: true })

/** Takes a field-service order. */
export const updateOrderStatus = (sn: string) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/updateOrderStatus`, { token: true, json: true })

export const updatePaymentStatus = (query: { order_id: Id, payment: 'OFFLINE' | 'ONLINE', money: Amount }) =>
  post<ApiResult>('seller/trade/payment/updatePaymentStatus', { query, token: true, json: true })

export const updateWorkOrder = (body: object) =>
  post<ApiResult>('seller/serviceWorkOrder/updateWorkOrder', { body, token: true, json: true })

export { getOrderListSler as getAfterSaleList, updateOrderProcessState as getServiceOrdersStatus }
