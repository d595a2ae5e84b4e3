import type { Id } from '@/models/common'
import type { ApiResult, PageOfData, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post, put } from '@/utils/request'

export const addCreditOrder = (body: object) =>
  post<ApiResult>('seller/trade/creditOrder/addCreditOrder', { body, token: true, json: true })

export const approveOrder = (sn: string) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/confirm`, { token: true })

export const auditAfterSaleService = (serviceSn: string, query: object) =>
  post<ApiResult>(path`seller/after-sales/audit/${serviceSn}`, { query, token: true })

export const bindSku = (body: object) =>
  post<ApiResult>('seller/serviceWorkOrder/bindSku', { body, token: true, json: true })

export const cancelOrders = (sn: string) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/cancel`, { token: true, json: true })

export const cancelService = (sn: string, body: object) =>
  post<ApiResult>(path`trade/orders/${sn}/cancelService`, { body, token: true })

export const deliverGoods = (sn: string, body: object) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/delivery`, { body, token: true })

export const editorOrderPrice = (orderSn: string, body: object) =>
  put<ApiResult>(path`seller/trade/orders/${orderSn}/price`, { body, token: true })

export const getAccessData = (query?: object) =>
  get<ApiResult>('seller/trade/home/homepageOrderMessage', { query, token: true })

export const getAfterSale = (query?: object) =>
  get<PageOfData<unknown>>('seller/after-sales', { query, token: true })

export const getCreditInfoByOrderId = (orderId: Id) =>
  get<ApiResult>(path`seller/trade/creditOrder/getCreditInfoByOrderId/${orderId}`, { token: true })

export const getExpress = (query?: object) =>
  get('seller/express', { query, token: true })

export const getExpressCompanyList = (query?: object) =>
  get('seller/shops/logi-companies', { query, token: true, json: true })

export const getListFlow = (orderSn: string) =>
  get<ApiResult>(path`seller/trade/orders/${orderSn}/flow`, { token: true })

export const getOrderDetailInfo = (skuId: Id, query?: object) =>
  get(path`seller/goods/paramters/${skuId}`, { query, token: true, json: true })

export const getOrderDetails = (sn: string) =>
  get(path`seller/trade/orders/${sn}`, { token: true })

export const getOrderList = (query?: object) =>
  get<ApiResult>('trade/orders', { query, token: true })

export const getOrderListSler = (query?: object) =>
  get<PageOfData<unknown>>('seller/trade/orders', { query, token: true })

export const getRefundList = (query?: object) =>
  get<PageOfData<unknown>>('seller/after-sales/refund', { query, token: true })

export const getReturnData = () =>
  get('seller/trade/creditOrder/getCreditRepaymentModeList', { token: true, json: true })

export const getServiceDetail = (serviceSn: string) =>
  get(path`seller/after-sales/detail/${serviceSn}`, { token: true })

export const getServiceWorkOrderId = (id: Id) =>
  get<ApiResult>(path`seller/serviceWorkOrder/${id}`, { token: true })

export const getServiceWorkOrderInfo = (query?: object) =>
  get<PageOfList<unknown>>('seller/serviceWorkOrder/list', { query, token: true, json: true })

export const getShopParams = (query?: object) =>
  get<ApiResult>('seller/members/shopParams', { query, token: true, json: true })

export const goodsPutInStock = (body: object) =>
  post<ApiResult>('seller/after-sales/put-in/warehouse', { body, token: true, json: true })

export const handleCollectMoney = (sn: string, payPrice: Id) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/pay?pay_price=${payPrice}`, { token: true })

export const sellerOnlineRefund = (serviceSn: string) =>
  post<ApiResult>(path`seller/after-sales/refund/${serviceSn}`, { token: true })

export const setDeliveryPrice = (orderSn: string, body: object) =>
  post<ApiResult>(path`seller/trade/orders/${orderSn}/updateOrderStatus`, { body, token: true })

export const updateConsigneeInfo = (sn: string, body: object) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/address`, { body, token: true, json: true })

export const updateOrderProcessState = (body: object) =>
  post<ApiResult>('seller/trade/orders/updateOrderProcessState', { body, token: true })

export const updateOrderStatus = (sn: string) =>
  post<ApiResult>(path`seller/trade/orders/${sn}/updateOrderStatus`, { token: true, json: true })

export const updatePaymentStatus = (query: object) =>
  post<ApiResult>('seller/trade/payment/updatePaymentStatus', { query, token: true, json: true })

export const updateWorkOrder = (body: object) =>
  post<ApiResult>('seller/serviceWorkOrder/updateWorkOrder', { body, token: true, json: true })

export { getOrderListSler as getAfterSaleList, updateOrderProcessState as getServiceOrdersStatus }
