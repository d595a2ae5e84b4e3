/*
 * Seeds after-sale services for two shops from their orders, then lists them and moves them
 * through their states. Auditing turns an application into PASS or REFUSE, taking goods into stock
 * leads to STOCK_IN or straight to COMPLETED, and refunding ends in COMPLETED or REFUNDING. The
 * handlers change the seeded objects in place, so later lists and details show the new state. Each
 * step checks the current status before it writes, and for a cancellation the refusal or the
 * refund also updates the order behind it.
 */
import type { Area, Call } from '../demo'
import type { DemoOrder } from './orders'
import type { AfterSaleService, RefundStatus, ServiceStatus, ServiceType } from '@/models/afterSale'
import type { WarehouseRecord } from '@/models/warehouse'
import { refundStatusNames, serviceStatusNames } from '../../src/models/afterSale'
import { pageOfData, part, Refusal } from '../demo'
import { goodsPicture } from '../pictures'
import { addresses, orderBySn, orders } from './orders'

interface DemoService extends AfterSaleService { shop_id: number }

/**
 * Seconds, not milliseconds; create_time, log_time and the time filters share this unit.
 */
const now = () => Math.floor(Date.now() / 1000)

const types: Record<ServiceType, string> = { ORDER_CANCEL: '取消订单', RETURN_GOODS: '退货退款', CHANGE_GOODS: '换货', SUPPLY_AGAIN_GOODS: '补发商品' }

/** Shops whose stock is kept by the inventory service take returns here. */
const warehouses: WarehouseRecord[] = [
  { warehouse_id: 41, warehouse_name: '呈贡一号仓', warehouse_province: '云南省', warehouse_city: '昆明市', warehouse_county: '呈贡区', warehouse_address: '云南省昆明市呈贡区大渔街道新城路 9 号', contact_person: '王仓管', contact_phone: '13800000004', is_default: 1 },
  { warehouse_id: 42, warehouse_name: '晋宁冷库', warehouse_province: '云南省', warehouse_city: '昆明市', warehouse_county: '晋宁区', warehouse_address: '云南省昆明市晋宁区昆阳街道 3 号', contact_phone: '13800000042', is_default: 0 },
]

/** The return address as the back end words it for the buyer. */
function addressText({ addr_type, addr_id }: Record<string, string>) {
  const word = (name: string, mobile: string, address: string) => `收货人：${name}，联系方式：${mobile}地址：${address}`
  // Type 2 picks a warehouse, and other values pick a shop address. An id that is not in the
  // chosen list gives undefined, which the audit relies on to fall back or refuse.
  if (addr_type === '2') {
    const warehouse = warehouses.find(one => String(one.warehouse_id) === addr_id)
    // A warehouse without a contact person is addressed by its own name, as with 晋宁冷库. Its address
    // already contains the province and city, while a shop address is joined from its parts below.
    return warehouse && word(warehouse.contact_person || warehouse.warehouse_name, warehouse.contact_phone!, warehouse.warehouse_address)
  }
  const address = addresses.find(one => String(one.addr_id) === addr_id)
  return address && word(address.name, address.mobile, address.province + address.city + address.county + address.town + address.addr)
}
/**
 * The return address given to seeded services that have got past the application; its id has to
 * exist in the address list of the orders module.
 */
const agreed = { addr_type: '1', addr_id: '301' }

/**
 * Builds one service from an order. The type decides the quantities, the reason and whether there
 * is a refund, and the index sets age and number. Fields in more are spread last and override the
 * derived ones.
 */
function service(order: DemoOrder, index: number, service_type: ServiceType, service_status: ServiceStatus, more: Partial<AfterSaleService> = {}): DemoService {
  const cancels = service_type === 'ORDER_CANCEL'
  const refunds = cancels || service_type === 'RETURN_GOODS'
  // Index 0 is ten minutes old and each further index is 16 hours older, so index 3 lies 48 hours
  // and ten minutes back and the seeded list runs from newest to oldest.
  const create_time = now() - index * 16 * 3600 - 600
  // The shop id is part of the number because indexes restart for each shop. Shop 101 with index 2
  // gives AS101100200574.
  const sn = `AS${order.shop_id}${100200300 + index * 137}`
  // A cancellation takes back the full quantity of a line, other types half of it rounded up: 3
  // ordered means 2 returned.
  const goods_list = order.order_sku_list.map(line => ({
    goods_id: Number(line.sku_id) + 10000,
    sku_id: line.sku_id,
    goods_name: line.name,
    goods_image: line.goods_image,
    price: line.purchase_price,
    return_num: cancels ? line.num : Math.ceil(line.num / 2),
    spec_json: line.spec_list.length ? JSON.stringify(line.spec_list) : null,
    unit_name: line.unit_name,
  }))
  // Adds up in whole cents to keep floating-point errors out of the sum. Two pieces at 19.90 count
  // as 2 × 1990 = 3980, which becomes a refund_price of 39.8.
  const cents = goods_list.reduce((sum, { price, return_num }) => sum + Math.round(Number(price) * 100) * return_num, 0)
  return {
    shop_id: order.shop_id,
    sn,
    service_sn: sn,
    order_sn: order.sn,
    service_type,
    service_type_text: types[service_type],
    service_status,
    service_status_text: serviceStatusNames[service_status],
    member_name: order.member_name,
    member_face: order.member_face,
    mobile: order.ship_mobile,
    reason: cancels ? '不想要了' : '商品破损',
    problem_desc: cancels ? '' : '外包装在运输途中破裂，里面有两袋受潮结块，照片见附件。',
    images: cancels ? [] : ['破损', '受潮'].map(word => ({ img: goodsPicture(word) })),
    goods_list,
    refund_info: refunds ? { refund_price: cents / 100, refund_way: order.payment_type === 'COD' ? 'OFFLINE' : 'ORIGINAL' } : undefined,
    change_info: { ship_name: order.ship_name, ship_mobile: order.ship_mobile, province: order.ship_province, city: order.ship_city, county: order.ship_county, ship_addr: order.ship_addr },
    return_addr: cancels || ['APPLY', 'REFUSE'].includes(service_status) ? '' : addressText(agreed),
    logs: [{ log_detail: '用户提交售后服务申请', operator: order.member_name || '买家', log_time: create_time }],
    order_payment_type: order.payment_type,
    create_time,
    ...more,
  }
}

const parcel = { courier_company: '顺丰速运', courier_number: 'SF1429001122334' }

/** Requests of every kind in every state, about orders that the order lists show. The third shop has none. */
function seedShop(all: DemoOrder[]) {
  const unshipped = all.filter(order => order.after_sale === 1)
  const shipped = all.filter(order => ['SHIPPED', 'ROG', 'COMPLETE'].includes(order.order_status) && order.order_type === 'NORMAL')
  // The position in this list matters, as it sets the age, the number and the order used. An entry
  // put in the middle shifts those after it. The 24 completed returns stand last and are therefore
  // the oldest of the 39.
  const plan: [ServiceType, ServiceStatus, Partial<AfterSaleService>?][] = [
    ['RETURN_GOODS', 'APPLY'],
    ['ORDER_CANCEL', 'APPLY'],
    ['CHANGE_GOODS', 'APPLY'],
    ['SUPPLY_AGAIN_GOODS', 'APPLY'],
    ['RETURN_GOODS', 'PASS'],
    ['ORDER_CANCEL', 'PASS'],
    ['RETURN_GOODS', 'FULL_COURIER', { express_info: parcel }],
    ['RETURN_GOODS', 'STOCK_IN', { express_info: parcel }],
    ['ORDER_CANCEL', 'STOCK_IN'],
    ['RETURN_GOODS', 'REFUNDING'],
    ['RETURN_GOODS', 'REFUNDFAIL'],
    ['CHANGE_GOODS', 'WAIT_FOR_MANUAL'],
    ['SUPPLY_AGAIN_GOODS', 'ERROR_EXCEPTION'],
    ['RETURN_GOODS', 'REFUSE'],
    ['ORDER_CANCEL', 'CLOSED'],
    ...Array.from({ length: 24 }, (): [ServiceType, ServiceStatus] => ['RETURN_GOODS', 'COMPLETED']),
  ]
  return plan.map(([type, status, more], index) => {
    // Cancellations draw on orders flagged with after_sale 1, the rest on shipped normal orders.
    // The remainder wraps around, so with 4 orders index 6 takes the third, and one order may
    // serve several services. Neither source may be empty, or there would be no order to build
    // from.
    const from = type === 'ORDER_CANCEL' ? unshipped : shipped
    return service(from[index % from.length], index, type, status, more)
  })
}

export const afterSales = part(demo => [101, 102].flatMap(shop => seedShop(orders(demo).filter(order => order.shop_id === shop))))

/**
 * Doubles as the list of statuses that have a refund record: one that is missing here, such as
 * APPLY or REFUSE, keeps the service out of the refund list.
 */
const refundStates: Partial<Record<ServiceStatus, RefundStatus>> = { PASS: 'APPLY', FULL_COURIER: 'APPLY', STOCK_IN: 'APPLY', REFUNDING: 'REFUNDING', REFUNDFAIL: 'REFUNDFAIL', COMPLETED: 'COMPLETED' }

export const afterSalesArea: Area = ({ get, post, demo }) => {
  // Matches the member's shop as well as the number, so a service of another shop is refused just
  // like one that does not exist.
  const find = ({ member }: Call, sn: string) => {
    const found = afterSales(demo).find(one => one.sn === sn && one.shop_id === member.shop_id)
    if (!found)
      throw new Refusal(500, '售后服务单不存在')
    return found
  }
  // Status, status text and log have to change together, so handlers go through here. The log is
  // replaced by a longer array, which also covers a service without logs.
  const move = (one: AfterSaleService, state: ServiceStatus, log_detail: string, operator: string) => {
    one.service_status = state
    one.service_status_text = serviceStatusNames[state]
    one.logs = [...one.logs ?? [], { log_detail, operator, log_time: now() }]
  }
  /** a cancellation decides about its order */
  const settle = ({ service_type, order_sn }: AfterSaleService, cancelled: boolean) => {
    // Other service types and unknown orders are left untouched. Refusing a cancellation clears
    // after_sale, so the order carries on.
    const order = orderBySn(demo, order_sn)
    if (service_type === 'ORDER_CANCEL' && order)
      Object.assign(order, cancelled ? { order_status: 'CANCELLED', order_status_text: '已取消' } : { after_sale: 0 })
  }
  // Throws, which ends the handler, so it has to be called before the first change to a service.
  const must = (right: boolean, message: string) => {
    if (!right)
      throw new Refusal(500, message)
  }

  // Absent filters default to empty and let everything through. The status may be several values
  // joined by commas, numbers match by substring, and both time bounds are inclusive. The keyword
  // needs a hit in just one of the numbers, the member name or a goods name.
  function matching({ member }: Call, { keyword = '', service_status = '', service_sn = '', order_sn = '', service_type = '', start_time, end_time }: Record<string, string>) {
    return afterSales(demo).filter(one =>
      one.shop_id === member.shop_id
      && (!service_status || service_status.split(',').includes(one.service_status))
      && one.sn.includes(service_sn)
      && one.order_sn.includes(order_sn)
      && one.service_type.includes(service_type)
      && (!start_time || one.create_time >= +start_time)
      && (!end_time || one.create_time <= +end_time)
      && [one.sn, one.order_sn, one.member_name, ...one.goods_list.map(({ goods_name }) => goods_name)].some(text => text?.includes(keyword)))
  }
  /** list rows leave the detail's own fields out */
  const row = ({ sn: _, logs: __, change_info: ___, ...rest }: AfterSaleService) => rest

  get('seller/after-sales', call => pageOfData(matching(call, call.input).map(row), call.input))

  // The status filter is blanked because this list has its own, refund_status, applied after the
  // mapping. The other filters still work on the service.
  get('seller/after-sales/refund', call => pageOfData(matching(call, { ...call.input, service_status: '' })
    .filter(one => one.refund_info && refundStates[one.service_status])
    .map((one) => {
      const refund_status = refundStates[one.service_status]!
      // row has removed sn, so it is put back with TK in place of AS to serve as the refund
      // number.
      return { ...row(one), sn: one.sn.replace('AS', 'TK'), refund_status, refund_status_text: refundStatusNames[refund_status] }
    })
    .filter(one => !call.input.refund_status || one.refund_status === call.input.refund_status), call.input))

  // The permitted actions are worked out from the current status at each read, so a move needs no
  // further update. Their statuses have to stay in step with the checks in the stock and refund
  // handlers.
  get('seller/after-sales/detail/{sn}', (call) => {
    const one = find(call, call.params.sn)
    return {
      ...one,
      allowable: {
        allow_put_in_store: ['PASS', 'FULL_COURIER'].includes(one.service_status) && one.service_type !== 'SUPPLY_AGAIN_GOODS',
        allow_seller_refund: Boolean(one.refund_info) && ['STOCK_IN', 'REFUNDFAIL'].includes(one.service_status),
      },
    }
  })

  post('seller/after-sales/audit/{sn}', (call) => {
    const { input, member } = call
    const one = find(call, call.params.sn)
    // ERROR_EXCEPTION may be audited again, like a fresh application.
    must(['APPLY', 'ERROR_EXCEPTION'].includes(one.service_status), '该售后服务已审核，请勿重复操作')
    const passed = input.audit_status === 'PASS'
    if (passed && ['RETURN_GOODS', 'CHANGE_GOODS'].includes(one.service_type)) {
      // The chosen id takes precedence, and the text sent along serves when no address is found.
      // The resulting text is stored on the service, so it does not follow later changes to the
      // address.
      const address = addressText(input) || input.return_addr
      must(Boolean(address), '请选择退货地址')
      one.return_addr = address
      one.return_addr_id = input.addr_id
    }
    move(one, passed ? 'PASS' : 'REFUSE', `商家${passed ? '同意' : '拒绝'}了售后服务申请${input.audit_remark ? `：${input.audit_remark}` : ''}`, member.nickname)
    if (!passed)
      settle(one, false)
    return one
  })

  post('seller/after-sales/put-in/warehouse', (call) => {
    const { service_sn, remark } = call.body as { service_sn: string, remark?: string }
    const one = find(call, service_sn)
    must(['PASS', 'FULL_COURIER'].includes(one.service_status), '该售后服务的商品不能入库')
    // With a refund outstanding the service waits in STOCK_IN for the refund handler; an exchange
    // has none and is completed at once.
    move(one, one.refund_info ? 'STOCK_IN' : 'COMPLETED', `退货商品已入库${remark ? `：${remark}` : ''}`, call.member.nickname)
    return one
  })

  post('seller/after-sales/refund/{sn}', (call) => {
    const one = find(call, call.params.sn)
    must(['STOCK_IN', 'REFUNDFAIL'].includes(one.service_status), '该售后服务不能退款')
    // A refund to the original payment completes immediately. Cash-on-delivery orders are seeded
    // as OFFLINE and stop at REFUNDING.
    const direct = one.refund_info?.refund_way === 'ORIGINAL'
    move(one, direct ? 'COMPLETED' : 'REFUNDING', direct ? '退款已原路退回买家' : '退款等待平台人工处理', call.member.nickname)
    settle(one, true)
    return one
  })

  get('seller/shop/warehouseInfoList/{shop}', () => warehouses)
}
