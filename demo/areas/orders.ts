/*
 * Builds the orders of three shops in memory and answers the seller's order requests on them.
 * seedShop makes the records through make, which prices an order with reckon and then gives it a
 * state with setState; ship adds deliveries. Handlers that change an order find it with mine and
 * run inside change, which lets only the listed states through. They alter the shared records in
 * place, so later lists, counts and details show the result. Amounts on an order are in yuan,
 * times in seconds.
 */
import type { Area, Call } from '../demo'
import type { DeliveryItem, OrderDelivery, OrderRecord, OrderSkuLine } from '@/models/order'
import { ok, pageOfData, part, Refusal, refuse } from '../demo'
import { goodsPicture } from '../pictures'

/** The whole order, with what only lists tell of it. */
export interface DemoOrder extends OrderRecord {
  shop_id: number
  /**
   * SERVICE marks the insurance and loan orders. findOrders returns them only when the query names
   * both this type and their order_kind.
   */
  order_type: 'NORMAL' | 'SERVICE'
}

/* What is sold */

interface Ware { sku_id: number, name: string, price: number, unit: string, specs: [string, string][] }

const ware = (sku_id: number, name: string, price: number, unit: string, ...specs: [string, string][]): Ware => ({ sku_id, name, price, unit, specs })

/**
 * seedShop picks wares by position, and make walks through them by index, so a new ware belongs at
 * the end if the seeded orders are to keep their special cases.
 */
const wares = [
  ware(70001, '云岭高原硫酸钾复合肥 15-15-15', 168, '袋', ['规格', '50kg']),
  ware(70002, '有机蔬菜专用水溶肥', 42.5, '瓶', ['容量', '1L'], ['型号', '高钾型']),
  ware(70003, '昆明呈贡斗南大棚专用加厚防雾滴消雾长寿农用塑料薄膜（三年质保，可按亩定制宽幅）', 1280, '卷', ['幅宽', '8米'], ['厚度', '12丝']),
  ware(70004, '包谷种子 云瑞 999', 36, '袋', ['净含量', '4200粒']),
  ware(70005, '电动喷雾器 背负式', 239, '台', ['容量', '18L'], ['电池', '12Ah']),
  ware(70006, '普洱古树茶 生茶饼', 198, '饼', ['年份', '2021'], ['净重', '357g']),
  ware(70007, '滴灌带 贴片式', 0.35, '米', ['孔距', '20cm']),
  ware(70008, '宣威火腿 整腿', 468, '只', ['重量', '约5kg']),
  ware(70009, '生物菌剂 枯草芽孢杆菌', 58, '公斤', ['含量', '200亿/克']),
  ware(70010, '育苗穴盘', 3.8, '张', ['孔数', '72孔'], ['颜色', '黑色']),
]

/**
 * make deals these out in turn by index. The blank name leads to its fallbacks: the member is then
 * called 会员 plus the last four digits of the mobile number.
 */
const buyers: [name: string, mobile: string, addr: string, town: string, county: string, city: string][] = [
  ['李文山', '13987010001', '龙城街道春融街 88 号', '龙城街道', '呈贡区', '昆明市'],
  ['呈贡绿源蔬菜种植专业合作社联合社（马金铺分社）', '13987010002', '马金铺街道高登村委会旁边农产品物流园三期二号仓库 18 号门，到了给王师傅打电话', '马金铺街道', '呈贡区', '昆明市'],
  ['张秀兰', '13769020003', '凤仪镇三哨村 12 组', '凤仪镇', '大理市', '大理州'],
  ['杨师傅农机店', '13312340004', '文笔路 6 号', '', '麒麟区', '曲靖市'],
  ['和志强', '18787050005', '束河古镇仁里路 21 号', '束河街道', '古城区', '丽江市'],
  ['', '15288060006', '勐海镇象山北路 3 号', '勐海镇', '勐海县', '西双版纳州'],
]

/**
 * Each state passed to setState needs an entry here, or the order ends up with an undefined status
 * text.
 */
const texts: Record<string, string> = {
  NEW: '新订单',
  WAIT_CONFIRM: '待确认',
  CONFIRM: '待付款',
  PAID_OFF: '待发货',
  WAIT_SHIPPED: '待服务',
  SHIPPED: '待收货',
  ROG: '已收货',
  COMPLETE: '已完成',
  CANCELLED: '已取消',
  WAIT_ACCEPT: '待受理',
  ACCEPTING: '受理中',
  REFUSE: '已拒绝',
  ACCEPT_FAIL: '受理失败',
}

/** The lists ask for groups of states; each edition has its own. */
const groups: Record<string, string[]> = {
  WAIT_PAY: ['NEW', 'CONFIRM'],
  WAIT_CONFIRM: ['NEW', 'WAIT_CONFIRM'],
  WAIT_SHIP: ['PAID_OFF'],
  WAIT_SHIPPED: ['PAID_OFF', 'WAIT_SHIPPED'],
  WAIT_ROG: ['SHIPPED', 'ROG'],
  SHIPPED: ['SHIPPED', 'ROG'],
}

/**
 * A company's id is its position plus one, in shipments, in the company list and in the tracking
 * lookup. Reordering the names would change what stored ids mean.
 */
const companies = ['顺丰速运', '中通快递', '圆通速递', '德邦物流', '云岭同城配送']

const yuan = (cents: number) => Math.round(cents) / 100
/**
 * Sums are done in whole cents so that fractions such as 0.35 do not add up rounding errors. A
 * missing amount becomes NaN and spoils the total, which is why make gives every charge a number.
 */
const cents = (amount: unknown) => Math.round(Number(amount) * 100)
const now = () => Math.floor(Date.now() / 1000)
/**
 * Moving the time on by 8 hours and printing it as UTC gives the clock time of UTC+8, whatever
 * zone the machine runs in. Second 0 reads 08:00:00.
 */
const timeText = (seconds: number) => new Date((seconds + 8 * 3600) * 1000).toISOString().slice(0, 19).replace('T', ' ')

const lineOf = ({ sku_id, name, price, unit, specs }: Ware, num: number): OrderSkuLine => ({
  sku_id,
  name,
  goods_image: goodsPicture(name),
  unit_name: unit,
  num,
  purchase_num: num,
  purchase_price: price,
  spec_list: specs.map(([spec_name, spec_value]) => ({ spec_name, spec_value })),
})

/**
 * Works out both totals from the lines and charges and overwrites what was there, including a
 * price agreed by hand. Six pieces at 42.5 and two at 239 make 733; with no shipping and a coupon
 * of 5 the order comes to 728.
 */
function reckon(order: DemoOrder) {
  const goods = order.order_sku_list.reduce((sum, line) => sum + cents(line.purchase_price) * line.num, 0)
  order.goods_original_total_price = yuan(goods)
  order.order_price = yuan(goods + cents(order.shipping_price) - cents(order.coupon_price) - cents(order.full_minus))
}

/**
 * Moves an order to a state and keeps the texts that depend on it in step, so assigning
 * order_status directly would leave them stale. It does not check whether the move is allowed;
 * change does that for the handlers.
 */
function setState(order: DemoOrder, state: string) {
  order.order_status = state
  order.order_status_text = texts[state]
  if (state === 'NEW' || state === 'CONFIRM' || state === 'WAIT_CONFIRM')
    order.ship_status_text = '待付款'
  else order.ship_status_text = ['PAID_OFF', 'WAIT_SHIPPED'].includes(state) ? '未发货' : state === 'SHIPPED' ? '已发货' : texts[state]
  // ??= keeps a payment that is already recorded, such as an offline one. The price must be final
  // by now, because it is copied and a later change does not reach it.
  if (state !== 'NEW' && state !== 'CONFIRM' && state !== 'WAIT_CONFIRM')
    order.payment_amount ??= { 微信支付: order.order_price }
}

/**
 * Derives a whole order from its index, so the same index gives the same goods, buyer and charges.
 * Each step of the index makes the order 5 hours older. The id is shop_id * 1000 + index, 102007
 * for index 7 of shop 102, so ids stay unique only below 1000 orders a shop.
 */
function make(shop_id: number, index: number, state: string, more: Partial<DemoOrder> = {}): DemoOrder {
  const [ship_name, ship_mobile, ship_addr, ship_town, ship_county, ship_city] = buyers[index % buyers.length]
  const create_time = now() - index * 5 * 3600 - 1260
  // Most orders have one to three lines, but index 3 gets five: wares 9, 0, 1, 2 and 3 by
  // position, with 4, 6, 2, 4 and 6 pieces.
  const lines = Array.from({ length: index % 7 === 3 ? 5 : 1 + index % 3 }, (_, place) => lineOf(wares[(index * 3 + place) % wares.length], 1 + (index + place * 2) % 6))
  const order: DemoOrder = {
    shop_id,
    sn: `${timeText(create_time).slice(0, 10).replace(/-/g, '')}${shop_id}${String(100000 + index * 37)}`,
    order_id: shop_id * 1000 + index,
    order_type: 'NORMAL',
    order_kind: 'NORMAL',
    payment_type: 'ONLINE',
    payment_method_name: '微信支付',
    order_status: '',
    order_status_text: '',
    member_id: 9000 + index % buyers.length,
    member_name: ship_name || `会员${ship_mobile.slice(-4)}`,
    member_face: '',
    ship_name: ship_name || '岩温',
    ship_mobile,
    ship_province: '云南省',
    ship_province_id: 530000,
    ship_city,
    ship_city_id: 530100,
    ship_county,
    ship_county_id: 530114,
    ship_town,
    ship_addr,
    receive_time: index % 3 ? '任意时间' : '',
    remark: index % 4 ? '' : '请在上午送到，货到前先打电话',
    order_price: 0,
    shipping_price: index % 2 ? 12 : 0,
    coupon_price: index % 5 ? 0 : 5,
    full_minus: 0,
    order_sku_list: lines,
    order_delivery_list: [],
    gift_list: index % 9 ? [] : [{ gift_img: goodsPicture('赠品手套'), gift_name: '加厚劳保手套 一双', gift_price: 9.9 }],
    create_time,
    after_sale: 0,
    ...more,
  }
  // The total is worked out after more has been spread in, since that may replace the lines or
  // charges, and before setState, which may copy the total into payment_amount.
  reckon(order)
  setState(order, state)
  return order
}

/** Adds a shipment as the delivery form sends it, and moves a fully shipped order on. */
function ship(order: DemoOrder, delivery: Pick<OrderDelivery, 'logi_name' | 'ship_no' | 'remark'>, items: DeliveryItem[], time = now()) {
  // A company that is not in the list leaves logi_id undefined instead of 0.
  const place = companies.indexOf(delivery.logi_name)
  order.order_delivery_list!.push({ ...delivery, logi_id: place < 0 ? undefined : place + 1, ship_time: timeText(time), item_json: JSON.stringify(items) })
  order.ship_time = time
  // Quantities may come as text from the delivery form, and without Number they would be joined
  // instead of added.
  const count = (lines: { num: number }[]) => lines.reduce((sum, line) => sum + Number(line.num), 0)
  const shipped = order.order_delivery_list!.flatMap(one => JSON.parse(one.item_json) as DeliveryItem[])
  // The new shipment is already in the list and so counts here. Only total pieces are compared;
  // the delivery handler has checked each sku before, so a full total means that every line is
  // complete.
  if (count(shipped) >= count(order.order_sku_list))
    setState(order, 'SHIPPED')
}

/**
 * unNum is what this shipment leaves open: sending 2 of a line of 6 gives 4. Earlier shipments are
 * not taken into account. Only the first specification is copied, and a line without any adds
 * nothing.
 */
const itemOf = (line: OrderSkuLine, num = line.num): DeliveryItem => ({
  sku_id: line.sku_id,
  num,
  goods_name: line.name,
  imgs: line.goods_image,
  price: line.purchase_price,
  unNum: line.num - num,
  unit_name: line.unit_name,
  ...line.spec_list[0],
})

/**
 * The form is JSON text within JSON text, so it takes two rounds of parsing to reach the groups. A
 * param_value is plain text except for param_type 5, where it is a list of files.
 */
const applicant = (name: string) => JSON.stringify({
  order_detail: JSON.stringify([{
    group_id: 1,
    group_name: '申请人信息',
    params: [
      { param_id: 1, param_name: '姓名', param_type: 1, param_value: name },
      { param_id: 2, param_name: '种植面积（亩）', param_type: 6, param_value: '36' },
      { param_id: 3, param_name: '身份证', param_type: 5, param_value: [{ file_url: goodsPicture('人像') }, { file_url: goodsPicture('国徽') }] },
    ],
  }]),
})

/**
 * The keys double as the order_kind of the service orders. The sku_id 71001 also matters further
 * down, where the parameters handler answers it with no groups.
 */
const serviceWares = {
  INSURANCE: ware(71001, '蔬菜大棚自然灾害保险', 380, '份', ['保障期', '一年']),
  LOAN: ware(71002, '春耕惠农信用贷', 0, '笔', ['期限', '12个月']),
}

/**
 * Gives a shop 96 orders, 80 for goods and 16 for services. They share one running index, so the
 * order in which add is called settles their ids and ages, and inserting an order early shifts all
 * that follow.
 */
function seedShop(shop_id: number): DemoOrder[] {
  let index = 0
  const add = (state: string, more?: Partial<DemoOrder>) => make(shop_id, index++, state, more)
  const many = (count: number, state: string, more?: (place: number) => Partial<DemoOrder>) => Array.from({ length: count }, (_, place) => add(state, more?.(place)))

  // Made first, this order gets index 0 and is the shop's newest. The variable is kept because a
  // part shipment is added to it below.
  const partly = add('PAID_OFF', { order_sku_list: [lineOf(wares[1], 6), lineOf(wares[4], 2)] })
  // The same ware stands on two lines at different prices. The cut of 40 is already in the second
  // price, 4 pieces at 158 instead of 168, so reckon does not take knife_amount off again.
  const sameGoods = [lineOf(wares[0], 3), { ...lineOf(wares[0], 4), purchase_price: 158, knife_amount: 40, knife_num: 4 }]
  const goods = [
    add('PAID_OFF', { order_sku_list: [lineOf(wares[0], 5), lineOf(wares[1], 3)] }),
    ...many(3, 'NEW'),
    ...many(9, 'CONFIRM'),
    add('PAID_OFF', { order_sku_list: sameGoods, knife_amount: 40 }),
    ...many(2, 'PAID_OFF', () => ({ after_sale: 1 })),
    partly,
    ...many(23, 'PAID_OFF'),
    ...many(12, 'SHIPPED'),
    ...many(3, 'ROG', () => ({ payment_type: 'COD', payment_method_name: '货到付款' })),
    ...many(14, 'COMPLETE', place => ({ customer_rebate: place % 3 ? 0 : 6.5, return_of_commission: place % 3 ? 0 : 12 })),
    ...many(4, 'CANCELLED'),
    ...many(4, 'WAIT_CONFIRM'),
    ...many(2, 'WAIT_CONFIRM', () => ({ order_kind: 'GZFS_SERVICE', goods_size: 26, ship_time: now() + 3 * 86400 })),
    add('COMPLETE', { items_json: '[]', goods_json: '[{"isRedeem": 1, "redeemRule": 0}]' }),
  ]
  // Two of eight pieces leave the order in PAID_OFF, so the rest can still be delivered.
  ship(partly, { logi_name: '中通快递', ship_no: '75840011223344', remark: '第一批' }, [itemOf(partly.order_sku_list[0], 2)], partly.create_time + 7200)
  for (const order of goods.filter(one => ['SHIPPED', 'ROG', 'COMPLETE'].includes(one.order_status))) {
    // ship sets SHIPPED once all pieces are sent, so the seeded state is noted first and put back
    // afterwards. Otherwise received and completed orders would fall back to SHIPPED.
    const state = order.order_status
    ship(order, { logi_name: companies[Number(order.order_id) % companies.length], ship_no: `SF${1000000000 + Number(order.order_id) * 7919}`, remark: '' }, order.order_sku_list.map(line => itemOf(line)), order.create_time + 5400)
    setState(order, state)
  }

  // Each of the two kinds gets the same eight states. These orders skip the shipping loop above
  // and have no deliveries.
  const services = (['INSURANCE', 'LOAN'] as const).flatMap(order_kind => [
    ...['WAIT_ACCEPT', 'WAIT_ACCEPT', 'WAIT_ACCEPT', 'ACCEPTING', 'ACCEPTING', 'COMPLETE', 'CANCELLED', 'REFUSE'],
  ].map(state => add(state, {
    order_kind,
    order_type: 'SERVICE',
    order_sku_list: [lineOf(serviceWares[order_kind], 1)],
    order_data: applicant('李文山'),
    cancel_reason: state === 'REFUSE' ? '申请材料不完整，请补充土地承包合同后重新提交' : undefined,
  })))
  return [...goods, ...services]
}

/** Every order of every shop, newest first. Other areas count and change these very records. */
export const orders = part(() => [101, 102, 103].flatMap(seedShop).sort((one, other) => other.create_time - one.create_time))

/**
 * Searches the orders of all shops and gives undefined when the number is unknown.
 */
export const orderBySn = (demo: object, sn: string) => orders(demo).find(order => order.sn === sn)

/** The orders that a list asks for. */
export function findOrders(demo: object, shop_id: number | null, query: Record<string, string>) {
  const { order_status = '', order_kind = 'NORMAL', order_type, start_time, end_time } = query
  const text = query.order_sn || query.keyword || query.keywords || ''
  // A name without a group stands for itself: WAIT_ROG becomes SHIPPED and ROG, COMPLETE stays
  // just COMPLETE.
  const states = groups[order_status] ?? [order_status]
  // All conditions must hold, and an empty one lets everything through. Both time limits are
  // inclusive and in seconds. An order_kind of NORMAL takes in every order of that type, including
  // those marked GZFS_SERVICE, while another kind must match exactly. The text may be part of the
  // order number, the member's name or a ware's name.
  return orders(demo).filter(order =>
    order.shop_id === shop_id
    && (!order_status || order_status === 'ALL' || states.includes(order.order_status))
    && order.order_type === (order_type || 'NORMAL')
    && (order_kind === 'NORMAL' ? order.order_type === 'NORMAL' : order.order_kind === order_kind)
    && (!start_time || order.create_time >= Number(start_time))
    && (!end_time || order.create_time <= Number(end_time))
    && (!text || [order.sn, order.member_name, ...order.order_sku_list.map(line => line.name)].some(part => part?.includes(text))))
}

/** A row of the order lists. */
export const orderRow = (order: DemoOrder) => ({
  ...Object.fromEntries((['sn', 'order_id', 'order_status', 'order_status_text', 'order_kind', 'payment_type', 'member_id', 'member_name', 'member_face', 'order_delivery_list', 'create_time', 'cancel_reason'] as const).map(key => [key, order[key]])),
  is_after_sale: order.after_sale,
  order_amount: order.order_price,
  shipping_amount: order.shipping_price,
  sku_list: order.order_sku_list.map(({ name, num, purchase_price, goods_image }) => ({ name, num, price: purchase_price, goods_image })),
})

export const addresses = [
  { addr_id: 301, name: '王仓管', mobile: '13800000004', addr: '洛龙街道物流园二号仓 18 号门', province: '云南省', province_id: 530000, city: '昆明市', city_id: 530100, county: '呈贡区', county_id: 530114, town: '', town_id: 0, def_addr: 1, ship_address_name: '货仓' },
  { addr_id: 302, name: '林晓云', mobile: '13800000001', addr: '春融街 88 号云岭农资旗舰店', province: '云南省', province_id: 530000, city: '昆明市', city_id: 530100, county: '呈贡区', county_id: 530114, town: '龙城街道', town_id: 530114001, def_addr: 0, ship_address_name: '门店' },
]

export const ordersArea: Area = ({ get, post, put, demo }) => {
  // Finds the order that a request is about, among those of the member's own shop. A number in the
  // path wins over order_id in the input. It throws when nothing matches, so callers need no check
  // for undefined.
  function mine({ member, params, input }: Call) {
    const order = orders(demo).find(one => one.shop_id === member.shop_id && (params.sn ? one.sn === params.sn : String(one.order_id) === String(input.order_id)))
    if (!order)
      throw new Refusal(400, '订单不存在')
    return order
  }
  /** A change that only some states allow. */
  const change = (from: string[], apply: (order: DemoOrder, call: Call) => unknown) => (call: Call) => {
    const order = mine(call)
    // An apply that returns nothing is answered with ok(). One that returns a refusal must do so
    // before it touches the order, since nothing is rolled back.
    return from.includes(order.order_status) ? apply(order, call) ?? ok() : refuse('订单状态已变化，请刷新后重试')
  }
  // Takes digits with at most two decimals: "12.5" passes, while "-1", "12.345" and a missing
  // value fail.
  const isMoney = (text: string) => /^\d+(?:\.\d{1,2})?$/.test(text ?? '')

  get('/seller/trade/orders', ({ member, input }) => {
    // The page is cut first, so only its orders are turned into rows.
    const page = pageOfData(findOrders(demo, member.shop_id, input), input)
    return { ...page, data: page.data.map(orderRow) }
  })
  get('/seller/trade/orders/{sn}', mine)

  post('/seller/trade/orders/updateOrderProcessState', change(['WAIT_ACCEPT', 'ACCEPTING'], (order, { input }) => {
    order.cancel_reason = input.cause
    // An empty remark leaves the earlier one standing, whereas cancel_reason is replaced even by a
    // missing cause.
    order.remark = input.remark || order.remark
    setState(order, input.order_status)
  }))
  post('/seller/trade/orders/{sn}/updateOrderStatus', (call) => {
    // One path serves two steps. Without order_status it confirms a booking, WAIT_CONFIRM to
    // WAIT_SHIPPED; with any value it sets the shipping price of a NEW order and moves that to
    // CONFIRM.
    if (!call.input.order_status)
      return change(['WAIT_CONFIRM'], order => setState(order, 'WAIT_SHIPPED'))(call)
    return change(['NEW'], (order) => {
      if (!isMoney(call.input.shipping_price))
        return refuse('请输入正确的运费')
      order.shipping_price = Number(call.input.shipping_price)
      // The total has to follow the new shipping price: goods of 733, a coupon of 5 and 12.5 for
      // shipping make 740.5.
      reckon(order)
      setState(order, 'CONFIRM')
    })(call)
  })
  put('/seller/trade/orders/{sn}/price', change(['CONFIRM'], (order, { input }) => {
    if (!isMoney(input.order_price))
      return refuse('请输入正确的金额')
    // The agreed price replaces the computed total. reckon must not run after this, or it would
    // bring the old sum back.
    order.order_price = Number(input.order_price)
  }))
  post('/seller/trade/orders/{sn}/cancel', change(['NEW', 'CONFIRM', 'WAIT_CONFIRM'], order => setState(order, 'CANCELLED')))
  post('/seller/trade/payment/updatePaymentStatus', change(['WAIT_CONFIRM'], (order, { input }) => {
    if (input.payment === 'OFFLINE') {
      if (!isMoney(input.money))
        return refuse('请输入正确的金额')
      order.order_price = Number(input.money)
      // Recorded before setState, which would otherwise enter the amount as an online payment.
      order.payment_amount = { 线下交易: order.order_price }
    }
    setState(order, input.payment === 'OFFLINE' ? 'PAID_OFF' : 'CONFIRM')
  }))
  post('/seller/trade/orders/{sn}/pay', change(['ROG'], order => setState(order, 'COMPLETE')))
  post('/seller/trade/orders/{sn}/address', change(['PAID_OFF'], (order, { body }) => {
    const { region, ...form } = body as { region: Record<string, string> }
    // Region keys gain the prefix of the order's fields, so city_id lands in ship_city_id. The
    // other form fields are copied under their own names, and the body must contain a region.
    Object.assign(order, form, Object.fromEntries(Object.entries(region).map(([key, value]) => [`ship_${key}`, value])))
  }))
  post('/seller/trade/orders/{sn}/delivery', change(['PAID_OFF'], (order, { input }) => {
    const items = JSON.parse(input.delivery_json_str) as DeliveryItem[]
    const before = order.order_delivery_list!.flatMap(one => JSON.parse(one.item_json) as DeliveryItem[])
    // Ids are compared as text because the form may send either kind. Summing matters since one
    // sku can stand on several lines, such as 3 and 4 pieces making 7.
    const count = (lines: { sku_id: unknown, num: number }[], sku_id: unknown) => lines.filter(line => String(line.sku_id) === String(sku_id)).reduce((sum, line) => sum + Number(line.num), 0)
    // Earlier shipments count too: with 2 of 6 sent, 4 more pass and 5 are refused. A sku that is
    // not in the order has 0 pieces to ship. The check comes before ship, so a refused delivery
    // leaves no trace.
    if (!items.length || items.some(({ sku_id }) => count([...before, ...items], sku_id) > count(order.order_sku_list, sku_id)))
      throw new Refusal(400, '发货数量超过待发货数量')
    ship(order, { logi_name: input.logi_name, ship_no: input.ship_no, remark: input.remark }, items)
  }))

  // The first four companies are open and the last is not. The ids match the logi_id that ship
  // stores.
  get('/seller/shops/logi-companies', () => companies.map((name, place) => ({ open: place < 4, logistics_company_do: { id: place + 1, name } })))
  // The same three events are given for any parcel number, newest first and dated back from the
  // present moment.
  get('/seller/express', ({ input }) => ({
    name: companies[Number(input.id) - 1],
    courier_num: input.num,
    data: [
      { time: timeText(now() - 3600), context: '【昆明市】快件已到达 呈贡龙城营业点，正在派送' },
      { time: timeText(now() - 9 * 3600), context: '【昆明市】快件离开 昆明转运中心，发往 呈贡龙城营业点' },
      { time: timeText(now() - 20 * 3600), context: '【昆明市】云岭农资旗舰店 已揽收' },
    ],
  }))
  get('/seller/shop/addresses', () => addresses)

  post('/seller/trade/creditOrder/addCreditOrder', change(['ACCEPTING'], (order, { body }) => {
    order.credit_order_dto = body as OrderRecord['credit_order_dto']
    setState(order, 'COMPLETE')
  }))
  get('/seller/trade/creditOrder/getCreditInfoByOrderId/{order_id}', (call) => {
    const order = orders(demo).find(one => String(one.order_id) === call.params.order_id)
    // An unknown order and one without credit details both give null.
    return ok(order?.credit_order_dto ?? null)
  })
  get('/seller/trade/creditOrder/getCreditRepaymentModeList', () => ['等额本息', '等额本金', '先息后本'].map((credit_repayment_mode_name, place) => ({ credit_repayment_mode_id: place + 1, credit_repayment_mode_name })))
  get('/seller/goods/paramters/{sku_id}', ({ params }) => ({
    group: params.sku_id === '71001'
      ? []
      : [{
          parameters_group_name: '放款信息',
          parameters_list: [
            { param_id: 11, param_name: '合同编号', param_type: 1, required: 1, param_value: '' },
            { param_id: 12, param_name: '担保方式', param_type: 2, required: 1, option_list: ['信用', '抵押', '保证人'], param_value: '' },
            { param_id: 13, param_name: '联系电话', param_type: 3, required: 1, param_value: '' },
            { param_id: 14, param_name: '借款人身份证', param_type: 5, required: 1, param_value: '' },
          ],
        }],
  }))
}
