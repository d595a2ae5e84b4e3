import type { Amount, Flag, Id } from './common'

export interface WarehouseRecord {
  warehouse_id: Id
  warehouse_code?: string
  warehouse_name: string
  warehouse_province: string
  warehouse_province_id?: Id
  warehouse_city: string
  warehouse_city_id?: Id
  warehouse_county: string
  warehouse_county_id?: Id
  warehouse_town?: string
  warehouse_town_id?: Id
  warehouse_address: string
  warehouse_address_longitude?: string
  warehouse_address_latitude?: string
  zip_code?: string
  contact_person?: string
  contact_phone?: string
  is_default?: Flag
  /** 1 in use, 2 paused */
  warehouse_state_id?: number
  warehouse_state_name?: string
  enterprise_id?: Id
  enterprise_name?: string
  create_dt?: number
  /** the cloud warehouse itself, where `warehouse_id` is the enterprise's own row for it */
  parent_warehouse_id?: Id
  /** `rule_param`: JSON text of the fee rule */
  object_sale_business_cost_set_vo?: { rule_param: string }
}

export const ServiceState = { Applying: 1, Opened: 2, Closed: 3 } as const

/** Entry 0 of their list is the inventory service, entry 1 the cloud warehouses. */
export interface FunctionService {
  function_service_id: Id
  function_service_name: string
  function_service_status_id: number
  function_service_status_name: string
}

export const isOpened = (service?: FunctionService) => Number(service?.function_service_status_id) === ServiceState.Opened
export const isCloudService = ({ function_service_id }: FunctionService) => Number(function_service_id) === 2

export interface FunctionServiceGoods {
  goods_name: string
  thumbnail: string
  price?: Amount
  /** HTML */
  mobile_intro: string
  function_service_status_id: number
  function_service_status_name: string
}

export interface CloudWarehouseApplication {
  warehouse_info_vo: Pick<WarehouseRecord, 'warehouse_id' | 'warehouse_name' | 'warehouse_state_id' | 'warehouse_state_name' | 'warehouse_province' | 'warehouse_city' | 'warehouse_county' | 'warehouse_address'>
}

export interface CloudDeliveryFee { bill_no: string, amount: number, db_state_dt: string, price: Amount }

export interface ReservationSkuLine {
  sku_id: Id
  sku_name?: string
  amount: number
  unit_id: Id
  unit_name?: string
  in_amount?: number
  not_amount?: number
}

interface ReservationRow {
  bill_no: string
  bill_state_id: number | null
  bill_state_name: string
  warehouse_name: string
  create_staff_name: string
  create_dt: string
}
export interface StockInReservationRow extends ReservationRow {
  stock_in_reservation_bill_id: Id
  bill_sku_total_num: number
  reservation_stock_in_dt: string
}
export interface StockReturnReservationRow extends ReservationRow {
  return_reservation_bill_id: Id
  reservation_pick_up_dt: string
}

export interface Attachment { file_id: Id, file_url: string }

export interface StockInReservation {
  stock_in_reservation_bill_id: Id
  merchants: {
    enterprise_id: Id
    enterprise_name: string
    create_staff_id: Id
    create_staff_name: string
    bill_desc?: string
    bill_state_id: number
    bill_attachment_list?: Attachment[]
  }
  warehouse: { warehouse_id: Id, warehouse_name: string, reservation_stock_in_dt: string, reservation_submit_dt?: string, state_reason?: string }
  sku_list: (ReservationSkuLine & { specs?: { sku_image?: string } })[]
}

export interface StockReturnReservation {
  return_reservation_bill_id: Id
  bill_desc?: string
  file_list?: Attachment[]
  sku_quality_type_id: Id
  sku_quality_type_name: string
  sku_disposal_mode_id: Id
  sku_disposal_mode_name: string
  return_mode_id?: Id
  return_mode_name?: string
  reservation_pick_up_dt: string
  warehouse_id: Id
  warehouse_name: string
  bill_state_id: number
  /** the consignee of the returned parcel */
  staff?: Record<string, string>
  /** `specs`: JSON text */
  sku_list: (ReservationSkuLine & { specs?: string })[]
}

export const LinkState = { Connected: 1, Apart: 2 } as const

/** A cloud printer of the enterprise. */
export interface EnterpriseMachine {
  machine_id: Id
  machine_info_vo: { machine_id: Id, machine_name: string, machine_code: string, link_state: number }
}

export interface BillType { bill_type_id: Id, bill_type_name: string }

/** The printer of a bill type. */
export interface BillTypePrintSetting { bill_type_id: Id, machine_id: Id, machine_name?: string, is_auto?: number }
/** The same of one warehouse. */
export interface WarehousePrintSetting { warehouse_id: Id, bill_type_id: Id, machine_id: Id, machine_name?: string, is_auto_print?: number }

export interface LogisticsCompany {
  logistics_company_do: { id: Id, name: string }
  /** the shop ships with it */
  open: boolean
}

export interface ShipTemplateItem {
  /** JSON text of the regions by id */
  area: string
  regions?: { name: string }[]
  first_company: number | string
  first_price: Amount
  continued_company: number | string
  continued_price: Amount
}
export interface ShipTemplate {
  id: Id
  name: string
  seller_id?: Id
  type: number | string
  /** free groups have a first price of 0 */
  items: ShipTemplateItem[]
  /** in bodies only */
  free_items?: ShipTemplateItem[]
}
