/*
 * Describes a farm-machine service order as plain data without logic. One record gathers the
 * goods, the buyer's shipping address, the survey, the contract, the machines, the work itself and
 * its acceptance. The fields of these later stages are optional, so a reader has to cope with each
 * of them being absent.
 */
import type { Amount, Id } from './common'

/** `file_content` is HTML. */
export interface ContractDocument { file_name: string, file_content?: string, file_url?: string }
/**
 * `detail_id` may be missing, so `sku_id` is the id to rely on.
 */
export interface BoundMachine { sku_id: Id, sku_name: string, detail_id?: Id }

/** A field service with farm machines. */
export interface ServiceWorkOrder {
  service_work_order_id: Id
  bill_no: string
  bill_status: number
  member_name: string
  /** the buyer's picture in list rows; the single order names it `member_face` */
  face?: string
  member_face?: string
  goods: { goods_name: string, category_name: string, original: string }
  total_price: Amount
  /** the buyer's order; `ship_time` in Unix seconds */
  order_line_vo: {
    goods_size: number
    ship_time: number
    ship_name: string
    ship_mobile: string
    ship_province: string
    ship_city: string
    ship_county: string
    ship_town?: string
    ship_addr: string
    order_status: string
  }
  remark?: string
  complete_time?: string
  cancel_reason?: string
  /** 300: surveyed */
  exploration_status?: number | string
  area?: number
  unit_price?: Amount
  pay_method?: number
  /**
   * May be text, so convert it before adding: `'30' + 1` gives `'301'`.
   */
  first_pay_rate?: number | string
  exploration_photo_urls?: string
  start_service_time?: string
  end_service_time?: string
  supplier_name?: string
  exploration_time?: string
  contract_info?: ContractDocument
  detail_pos?: BoundMachine[]
  start_work_time?: string
  start_work_photo_urls?: string
  start_work_remark?: string
  end_work_time?: string
  end_work_photo_urls?: string
  end_work_remark?: string
  /** 1000: accepted */
  check_status?: number
  acceptance_report?: ContractDocument
  check_time?: string
}
