import type { Amount, Flag, Id } from './common'
import type { ScmSkuUnit } from './sku'

/** A goods line of a supply-chain document. Each kind of document has counters of its own. */
export interface BillSkuLine {
  sku_id: Id
  sku_name: string
  sku_sn?: string
  /** `sku_image`: picture addresses joined by commas */
  spec?: { sku_image?: string }
  unit_id?: Id
  unit_name?: string
  unit_list?: ScmSkuUnit[]
  amount: number
  price?: Amount
  sale_price?: Amount
  stock_number?: number
  detail_id?: Id
  /** sales order: to allot, to leave the warehouse, to deliver */
  not_stock_out_num?: number
  wait_stock_out_num?: number
  wait_delivery_num?: number
  total_amount?: number
  /** handled so far, by kind of document */
  received_amount?: number
  out_num?: number
  take_back_num?: number
  sent_amount?: number
  stock_out_amount?: number
  /** still to handle, by kind of document */
  uncollected_amount?: number
  not_out_num?: number
  uncollected_num?: number
  unbilled_amount?: number
  un_billed_amount?: number
}

type Counters = Partial<Pick<BillSkuLine, 'received_amount' | 'out_num' | 'take_back_num' | 'stock_out_amount' | 'uncollected_amount' | 'not_out_num' | 'uncollected_num' | 'unbilled_amount' | 'un_billed_amount'>>

/** The one record of every supply-chain document; the lists count the lines' goods on it. */
export interface WarehouseBill extends Counters {
  /** stock-in, stock-out and delivery bills have ids of their own instead */
  bill_id: Id
  stock_in_bill_id?: Id
  stock_out_bill_id?: Id
  deliver_bill_id?: Id
  bill_no: string
  bill_dt: string
  create_dt?: string
  create_staff_name?: string
  print_num?: number
  bill_state_id?: number
  bill_state_name?: string
  cancel_dt?: string
  bill_type_id?: number
  source_bill_type_id?: number
  source_bill_type_name?: string
  bill_type_name?: string
  bill_source_name?: string
  order_type_id?: number
  is_share_warehouse?: Flag
  warehouse_type_id?: number
  supplier_id?: Id
  supplier_name?: string
  customer_id?: Id
  customer_name?: string
  clerk_id?: Id
  clerk_name?: string
  salesman_id?: Id
  salesman_name?: string
  enterprise_name?: string
  warehouse_id?: Id
  warehouse_name?: string
  out_warehouse_id?: Id
  out_warehouse_name?: string
  in_warehouse_id?: Id
  in_warehouse_name?: string
  receive_cust_name?: string
  receive_cust_mobile?: string
  receive_cust_province?: string
  receive_cust_city?: string
  receive_cust_county?: string
  receive_cust_address?: string
  receive_cust_desc?: string
  address_longitude?: string
  address_latitude?: string
  buyer_remark?: string
  sale_bill_id?: Id
  sale_bill_no?: string
  relevance_bill_no?: string
  requisition_bill_no?: string
  order_sn?: string
  money?: Amount
  bill_money?: Amount
  amount?: number
  total_amount?: number
  sent_amount?: number
  bill_desc?: string
  exchange_bill_desc?: string
  deliver_bill_desc?: string
  logistics_id?: Id
  logistics_name?: string
  logistics_no?: string
  logistics_decs?: string
  sku_list: BillSkuLine[]
  /** rows of the sales order list */
  sale_detail_list?: BillSkuLine[]
}

/** Confirms that the goods of a bill left or entered the warehouse. */
export interface StockConfirmation {
  bill_id: Id
  bill_type_id?: Id
  sku_list?: Partial<BillSkuLine>[]
  [field: string]: unknown
}

/** Lines of a sales order for one warehouse. */
export interface StockAllotment {
  warehouse_id: Id
  sale_bill_id: Id
  sku_list: { sku_id: Id, amount: number, price: Amount, unit_id: Id }[]
}

export interface HomeBillCounts {
  saleStockOutBill: number
  stockOutBillHistoryCount: number
  purchaseBillCount: number
  returnBillCount: number
  exchangeBillCount: number
}
