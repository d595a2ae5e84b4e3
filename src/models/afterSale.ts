import type { Amount, Flag, Id } from './common'
import type { SpecValue } from './order'
import type { ShopAddress } from './region'
import type { WarehouseRecord } from './warehouse'
import { times, total } from '../utils/money'

export const ServiceType = {
  /** cancels an order that is paid and not yet shipped */
  Cancel: 'ORDER_CANCEL',
  Return: 'RETURN_GOODS',
  Exchange: 'CHANGE_GOODS',
  Reissue: 'SUPPLY_AGAIN_GOODS',
} as const
export type ServiceType = typeof ServiceType[keyof typeof ServiceType]

export const ServiceStatus = {
  Apply: 'APPLY',
  Pass: 'PASS',
  Refuse: 'REFUSE',
  FullCourier: 'FULL_COURIER',
  StockIn: 'STOCK_IN',
  Manual: 'WAIT_FOR_MANUAL',
  Refunding: 'REFUNDING',
  RefundFail: 'REFUNDFAIL',
  Completed: 'COMPLETED',
  Error: 'ERROR_EXCEPTION',
  Closed: 'CLOSED',
} as const
export type ServiceStatus = typeof ServiceStatus[keyof typeof ServiceStatus]

export const serviceStatusNames: Record<ServiceStatus, string> = {
  APPLY: '待审核',
  PASS: '审核通过',
  REFUSE: '审核未通过',
  FULL_COURIER: '已退还商品',
  STOCK_IN: '已入库',
  WAIT_FOR_MANUAL: '待人工处理',
  REFUNDING: '退款中',
  REFUNDFAIL: '退款失败',
  COMPLETED: '已完成',
  ERROR_EXCEPTION: '异常状态',
  CLOSED: '已关闭',
}

/** What a shop's after-sales list calls the states, in groups that follow the work. */
export const afterSaleTabs = [
  { name: '待审核', status: ServiceStatus.Apply, counted: true },
  { name: '售后中', status: 'PASS,STOCK_IN,WAIT_FOR_MANUAL,REFUNDFAIL,FULL_COURIER', counted: true },
  { name: '待退款', status: ServiceStatus.Refunding, counted: true },
  { name: '已拒绝', status: ServiceStatus.Refuse },
  { name: '已完成', status: ServiceStatus.Completed },
]

export const refundStatusNames = { APPLY: '待退款', REFUNDING: '退款中', REFUNDFAIL: '退款失败', COMPLETED: '已完成' } as const
export type RefundStatus = keyof typeof refundStatusNames

const refundWays: Record<string, string> = { ACCOUNT: '账户退款', OFFLINE: '线下退款', ORIGINAL: '原路退回', BALANCE: '预存款退款' }
export const refundWayName = (way?: string) => refundWays[way ?? ''] ?? ''

export interface AfterSaleGoodsLine {
  goods_id: Id
  sku_id: Id
  goods_name: string
  goods_image: string
  price: Amount
  return_num: number
  /** JSON text: `SpecValue[]`; may be empty */
  spec_json?: string | null
  unit_name?: string
}

export interface AfterSaleLog {
  log_detail: string
  operator: string
  log_time: number
}

/** An after-sales service: the detail, and with fewer fields the rows of the lists. */
export interface AfterSaleService {
  /** the service's number in the detail; list rows name it `service_sn` */
  sn: string
  service_sn: string
  order_sn: string
  service_type: ServiceType
  service_type_text: string
  service_status: ServiceStatus
  service_status_text: string
  member_name?: string
  member_face?: string
  mobile?: string
  reason?: string
  problem_desc?: string
  images?: { img: string }[]
  goods_list: AfterSaleGoodsLine[]
  refund_info?: { refund_price: Amount, agree_price?: Amount, refund_way?: string }
  /** the buyer's address */
  change_info?: { ship_name: string, ship_mobile: string, province: string, city: string, county: string, ship_addr: string }
  /** the return address agreed on: name, phone and address in one text */
  return_addr?: string
  /** an address or, where returns go to the warehouses, a warehouse */
  return_addr_id?: Id
  express_info?: { courier_company: string, courier_number: string }
  logs?: AfterSaleLog[]
  allowable?: { allow_put_in_store: boolean, allow_seller_refund: boolean }
  order_payment_type?: string
  /** Unix seconds */
  create_time: number
}

/** A row of the refund list. Its `sn` is its own number. */
export interface RefundRecord extends AfterSaleService {
  refund_status: RefundStatus
  refund_status_text: string
}

export type Decision = 'PASS' | 'REFUSE'

export interface AfterSaleAuditForm {
  audit_status: Decision
  audit_remark?: string
  refund_price?: Amount
  return_addr?: string
  addr_type?: 1 | 2
  addr_id?: Id
}

export interface StockIn {
  remark?: string
  storage_list: { goods_id: Id, sku_id: Id, return_num: number, storage_num: number }[]
}

export interface AfterSalePutInStock extends StockIn { service_sn: string }

/* What the merchant may do with a request: the audit page */

export const audits: Record<ServiceType, { amount: boolean, address: boolean }> = {
  ORDER_CANCEL: { amount: true, address: false },
  RETURN_GOODS: { amount: true, address: true },
  CHANGE_GOODS: { amount: false, address: true },
  SUPPLY_AGAIN_GOODS: { amount: false, address: false },
}

/** Goods that come back to a warehouse are put in stock there, not here. */
export function allowed({ service_status, service_type, allowable, goods_list, order_payment_type }: AfterSaleService, toWarehouse: boolean) {
  return {
    audit: service_status === ServiceStatus.Apply ? audits[service_type] : undefined,
    stockIn: Boolean(allowable?.allow_put_in_store && goods_list?.length && !(toWarehouse && service_type !== ServiceType.Cancel)),
    refund: Boolean(allowable?.allow_seller_refund && order_payment_type === 'ONLINE'),
  }
}

/* Which page a row opens, list by list */

type Row = Pick<AfterSaleService, 'service_type' | 'service_status'>
const { Cancel, Return } = ServiceType
const { Pass, StockIn } = ServiceStatus

/** Rows that a list leads to the page for stock-in and refund; all others open the audit page. */
const followUps: Record<'orders' | 'afterSales', [ServiceType, ServiceStatus][]> = {
  orders: [[Cancel, Pass], [Cancel, StockIn], [Return, Pass]],
  afterSales: [[Cancel, StockIn], [Return, StockIn]],
}

export const detailRoute = (list: keyof typeof followUps, row: Row) =>
  followUps[list].some(([type, status]) => type === row.service_type && status === row.service_status)
    ? 'order-module/order-details/cancellation-order-details'
    : 'order-module/order-details/order_details_return'

/** A refund's number and state are all that its own page needs. */
const refundPage = ({ service_sn, service_status_text }: AfterSaleService): Target =>
  ['order-module/order-details/chargeback', { data: JSON.stringify({ service_sn, service_status_text }) }]

type Target = [route: string, query: Record<string, string>]
export const requestTarget = (list: keyof typeof followUps, row: AfterSaleService): Target => [detailRoute(list, row), { sn: row.service_sn }]

/** What a refund leads to depends on its state: first to the order, at the end to the request behind it. */
export const refundTargets: Record<RefundStatus, (row: AfterSaleService) => Target> = {
  APPLY: row => ['order-module/order-details/order-details', { data: row.order_sn }],
  REFUNDING: row => requestTarget('orders', row),
  REFUNDFAIL: refundPage,
  COMPLETED: row => ['order-module/order-details/order_details_return', { sn: row.service_sn }],
}

/* Goods */

export const returned = ({ goods_list }: Pick<AfterSaleService, 'goods_list'>) => ({
  count: total(goods_list, line => line.return_num),
  amount: total(goods_list, line => times(line.price, line.return_num)),
})

/** "颜色:红,5kg": a specification without a name is its value alone. */
export function specText({ spec_json }: Pick<AfterSaleGoodsLine, 'spec_json'>) {
  let specs: unknown
  try {
    specs = JSON.parse(spec_json || '[]')
  }
  catch {
    return ''
  }
  return Array.isArray(specs)
    ? specs.map(({ spec_name, spec_value }: SpecValue) => spec_name ? `${spec_name}:${spec_value}` : spec_value).join(',')
    : ''
}

/* Return addresses */

export type ReturnAddress = Pick<ShopAddress, 'addr_id' | 'name' | 'mobile' | 'province' | 'city' | 'county' | 'town' | 'addr' | 'def_addr' | 'ship_address_name'>

/** A warehouse's address begins with the region that stands beside it. */
export function withoutRegion(address: ReturnAddress): ReturnAddress {
  const region = address.province + address.city + address.county
  return { ...address, addr: address.addr.startsWith(region) ? address.addr.slice(region.length) : address.addr }
}

export const addressOfWarehouse = (warehouse: WarehouseRecord) => withoutRegion({
  addr_id: warehouse.warehouse_id,
  name: warehouse.contact_person || warehouse.warehouse_name,
  mobile: warehouse.contact_phone ?? '',
  province: warehouse.warehouse_province,
  city: warehouse.warehouse_city,
  county: warehouse.warehouse_county,
  town: '',
  addr: warehouse.warehouse_address,
  def_addr: warehouse.is_default ?? 0 as Flag,
  ship_address_name: '',
})

/** The one set for this request, else the default one, else the first. */
export const preferredAddress = (addresses: ReturnAddress[], setId?: Id) =>
  addresses.filter(({ addr_id }) => setId && String(addr_id) === String(setId)).pop()
  ?? addresses.filter(({ def_addr }) => Number(def_addr) === 1).pop()
  ?? addresses[0]

/** The back end leaves parts out, or sends them as null. */
export const wholeAddress = ({ province, city, county, town, addr }: { [part in 'province' | 'city' | 'county' | 'town' | 'addr']?: string | null }) =>
  [province, city, county, town, addr].join('')

/** "收货人：王芳，联系方式：138…地址：云南省…" in its parts. */
export function splitAddress(text = '') {
  const [front, back = ''] = cut(text, '联系方式：')
  const [mobile, addr = ''] = cut(back, '地址：')
  return { name: tidy(cut(front, '收货人：')[1]), mobile: tidy(mobile), addr: addr.trim() }
}

const tidy = (text = '') => text.replace('，', '').trim()

function cut(text: string, at: string): [string, string?] {
  const place = text.indexOf(at)
  return place < 0 ? [text] : [text.slice(0, place), text.slice(place + at.length)]
}
