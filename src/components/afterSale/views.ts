/*
 * Turns an after-sales request, or a row of a list, into the plain data of a detail page: head,
 * goods, sums, blocks of labelled rows and the log. Most views spread a common base first and then
 * override parts of it, so the order inside those objects matters; returnSummaryView, whose row
 * has a looser shape, builds everything itself. Small helpers supply the recurring rows, and the
 * type and status of the request decide which rows and signs appear. No state is kept between
 * calls.
 */
import type { IconName } from '../icons'
import type { AfterSaleGoodsLine, AfterSaleLog, AfterSaleService, ReturnAddress } from '@/models/afterSale'
import type { Amount } from '@/models/common'
import { refundWayName, returned, ServiceStatus, serviceStatusNames, ServiceType, specText, splitAddress, wholeAddress } from '@/models/afterSale'
import { timeFormat } from '@/utils/dates'
import { yuan } from '@/utils/money'

/* What each after-sales page shows of its request. `AfterSaleDetail` draws all of them. */

export interface InfoRow {
  label: string
  value?: string | number
  /** a text where something else than the value is copied */
  copy?: boolean | string
  /** in the edition's colour, or in red */
  tone?: 'main' | 'bad'
  pictures?: string[]
}

export interface Block { title?: string, rows: InfoRow[] }

export interface GoodsRow {
  image?: string
  name: string
  spec: string
  /** a discount, in red */
  note?: string
  price?: Amount
  num?: number
}

export interface DetailView {
  sn?: string
  status?: string
  icon?: IconName
  tone?: 'good' | 'bad'
  /** the head on a coloured ground */
  lit?: boolean
  face?: string
  member?: string
  goods: GoodsRow[]
  /** how many goods a folded list shows */
  folded?: number
  sums?: InfoRow[]
  blocks: Block[]
  logs?: { text: string, by: string }[]
  logTitle?: string
}

const none = '无'
const price = (amount?: Amount) => `￥${yuan(amount)}`
const by = ({ operator, log_time }: AfterSaleLog, format: string) => `操作人：${operator}(${timeFormat(log_time, format)})`
/**
 * Lower-case mm is the month; minutes are written MM, as in the hh:MM:ss that auditView asks for.
 */
const day = 'yyyy年mm月dd日'

/**
 * A missing goods_list gives an empty list. The condition groups as (spec || always), so a line
 * without a spec gets no text unless always is set. The spec 红色 with the unit 件 reads 规格：红色/件 when
 * unit is on and 规格：红色 when it is off.
 */
const goodsOf = ({ goods_list }: AfterSaleService, { unit = false, always = false } = {}): GoodsRow[] => (goods_list ?? []).map((line: AfterSaleGoodsLine) => {
  const spec = specText(line)
  return {
    image: line.goods_image,
    name: line.goods_name,
    spec: spec || always ? `规格：${spec}${unit && line.unit_name ? `/${line.unit_name}` : ''}` : '',
    price: line.price,
    num: line.return_num,
  }
})

/** What all pages have in common. */
const base = (service: AfterSaleService, logFormat = day) => ({
  sn: service.sn,
  status: service.service_status_text,
  face: service.member_face,
  member: service.member_name,
  goods: goodsOf(service),
  folded: 2,
  logs: service.logs?.map(log => ({ text: log.log_detail, by: by(log, logFormat) })),
  logTitle: '审核环节',
})

/**
 * The order is relied on: reissueView splits off the first two rows to put another one after them.
 */
const numbers = (service: AfterSaleService): InfoRow[] => [
  { label: '售后服务单号：', value: service.sn, tone: 'main' },
  { label: '订单编号：', value: service.order_sn, copy: true },
  { label: '售后服务类型：', value: service.service_type_text },
  { label: '售后服务状态：', value: service.service_status_text },
]

const contact = (service: AfterSaleService): InfoRow[] => [
  { label: '收货地址：', value: service.return_addr },
  { label: '联系人：', value: service.member_name },
  { label: '联系人手机号：', value: service.mobile },
]

/**
 * Gives undefined, not an empty list, when the request has no images.
 */
const picturesOf = ({ images }: AfterSaleService) => images?.map(({ img }) => img)

/** Goods travel back with these two kinds only. */
const comesBack = ({ service_type }: AfterSaleService) => service_type === ServiceType.Return || service_type === ServiceType.Exchange
const byCourier = '客户期望处理方式为“快递至第三方卖家”'

/**
 * Only a return has sums; other types get an empty list. The price uses ||, so an agree_price that
 * is missing or the number 0 falls back to refund_price: 0 and 80 show 80.
 */
const returnSums = (service: AfterSaleService): InfoRow[] => {
  const { count } = returned(service)
  return service.service_type === ServiceType.Return
    ? [
        { label: '购买数量：', value: count },
        { label: '申请售后数量：', value: count },
        { label: '审批价格：', value: price(service.refund_info?.agree_price || service.refund_info?.refund_price), tone: 'bad' },
      ]
    : []
}

interface Person { name?: string, mobile?: string, addr: string }

/**
 * Prefers the shipping data in change_info and otherwise splits the text of return_addr. ship_addr
 * is passed on as addr, the key under which wholeAddress is given the street elsewhere too.
 */
function buyerOf({ change_info, return_addr }: AfterSaleService): Person {
  return change_info
    ? { name: change_info.ship_name, mobile: change_info.ship_mobile, addr: wholeAddress({ ...change_info, addr: change_info.ship_addr }) }
    : splitAddress(return_addr)
}

const personRows = (prefix: string, { name, mobile, addr }: Person): InfoRow[] => [
  { label: `${prefix}：`, value: name },
  { label: `${prefix}联系方式：`, value: mobile },
  { label: `${prefix}地址：`, value: addr },
]

const buyerName = ({ service_type }: AfterSaleService, other: string) =>
  service_type === ServiceType.Cancel || service_type === ServiceType.Return ? '退款人' : other

/** `address` takes the goods until the request has been passed; from then on the one agreed on does. */
export function auditView(service: AfterSaleService, address?: ReturnAddress): DetailView {
  const { service_status: status, service_type: type, refund_info, express_info } = service
  const waiting = status === ServiceStatus.Apply
  const agreed = splitAddress(service.return_addr)
  // While the request waits, or when return_addr yields no address, the shop's side is the address
  // handed in; after that the agreed one counts, even if the caller passes another. With no
  // address at all, name and mobile stay undefined.
  const shop = waiting || !agreed.addr ? { name: address?.name, mobile: address?.mobile, addr: wholeAddress(address ?? {}) } : agreed
  const back = comesBack(service)
  const who = back ? '商家' : ''
  // Goods that come back are received by the shop, anything else by the buyer; who puts 商家 in
  // front of the labels in the first case only.
  const { name, mobile, addr } = back ? shop : buyerOf(service)

  // Kept apart because an exchange that is still waiting leaves these rows out. When nothing comes
  // back, the contact's phone is service.mobile; the mobile found by buyerOf appears in the rows
  // at the end.
  const more: InfoRow[] = [
    { label: '问题描述：', value: service.problem_desc },
    ...(service.images ? [{ label: '申请图片：', pictures: picturesOf(service) }] : []),
    { label: `${who}联系人：`, value: name },
    { label: `${who}联系人电话：`, value: back ? mobile : service.mobile },
    { label: `${who}收货地址：`, value: addr },
    ...personRows(buyerName(service, '换货人'), buyerOf(service)),
  ]
  // The base comes first so that the later keys win: the status from the name table, goods with
  // their units, one folded line instead of two. Only Pass and Completed get the good sign, so a
  // waiting request shows the close icon in the bad tone.
  return {
    ...base(service, 'yyyy年mm月dd日 hh:MM:ss'),
    status: serviceStatusNames[status] ?? '',
    ...(status === ServiceStatus.Pass || status === ServiceStatus.Completed ? { icon: 'check', tone: 'good' } : { icon: 'close', tone: 'bad' }),
    goods: goodsOf(service, { unit: true }),
    folded: 1,
    sums: type === ServiceType.Cancel
      ? ['退单金额：', '审批金额：', '应付金额：'].map(label => ({ label, value: price(refund_info?.refund_price) }))
      : returnSums(service),
    blocks: [
      {
        title: '退货信息',
        rows: [
          ...numbers(service),
          ...(back ? [{ label: '商品返回方式:', value: byCourier }] : []),
          { label: '申请原因：', value: service.reason || none },
          ...(type === ServiceType.Exchange && waiting ? [] : more),
        ],
      },
      ...(express_info?.courier_company
        ? [{ rows: [{ label: '物流公司：', value: express_info.courier_company }, { label: '物流单号：', value: express_info.courier_number, copy: true }] }]
        : []),
    ],
  }
}

export function followUpView(service: AfterSaleService): DetailView {
  const { service_status: status, service_type: type, refund_info, change_info } = service
  const refunds = type === ServiceType.Cancel || type === ServiceType.Return
  // A refused request keeps the check icon and differs from a passed one in tone alone; other
  // statuses leave both unset. A cancellation gets no sums here but a second block with the refund
  // amount and way.
  return {
    ...base(service),
    ...(status === ServiceStatus.Pass ? { icon: 'check', tone: 'good' } : status === ServiceStatus.Refuse ? { icon: 'check', tone: 'bad' } : {}),
    sums: returnSums(service),
    blocks: [
      {
        title: '退货信息',
        rows: [
          ...numbers(service),
          ...(comesBack(service) ? [{ label: '商品返回方式：', value: byCourier }] : []),
          { label: '申请原因：', value: service.reason },
          { label: '问题描述：', value: service.problem_desc },
          ...(service.images ? [{ label: '申请图片：', pictures: picturesOf(service) }] : []),
          { label: '联系人：', value: refunds ? change_info?.ship_name : '' },
          { label: '联系人手机号：', value: service.mobile },
          ...(type === ServiceType.Reissue ? [] : personRows(buyerName(service, '收货人'), buyerOf(service))),
        ],
      },
      ...(type === ServiceType.Cancel
        ? [{
            title: '退货信息',
            rows: [
              { label: '申请退款金额：', value: price(refund_info?.refund_price), tone: 'bad' as const },
              { label: '退款方式：', value: refundWayName(refund_info?.refund_way) },
            ],
          }]
        : []),
    ],
  }
}

/**
 * The caller says whether this is an exchange; service_type isn't consulted. With always set, a
 * goods line keeps its 规格 text even when the spec is empty.
 */
export const refundView = (service: AfterSaleService, exchange: boolean): DetailView => ({
  ...base(service),
  icon: 'check',
  tone: 'good',
  goods: goodsOf(service, { unit: true, always: true }),
  blocks: [
    {
      title: '服务单信息',
      rows: [
        ...numbers(service),
        ...(exchange ? [{ label: '商品返回方式：：', value: byCourier }] : []),
        { label: '申请凭证：：', pictures: picturesOf(service) },
        { label: '申请原因：', value: service.reason },
        ...contact(service),
      ],
    },
    ...(exchange
      ? [{
          title: '收货地址信息',
          rows: [
            { label: '收货人：', value: service.member_name },
            { label: '联系方式：', value: service.mobile },
            { label: '地址：', value: service.return_addr },
          ],
        }]
      : []),
  ],
})

/**
 * Shared by the cancel, exchange and return audit views, so a row added here appears in all three.
 */
const requestRows = (service: AfterSaleService): InfoRow[] => [
  ...numbers(service),
  { label: '商品返回方式：：' },
  { label: '申请原因：', value: service.reason },
  ...contact(service),
]

export const cancelView = (service: AfterSaleService): DetailView => ({
  ...base(service),
  icon: 'check',
  tone: 'bad',
  lit: service.service_status === ServiceStatus.Apply,
  blocks: [{ title: '退货信息', rows: requestRows(service) }],
})

/**
 * The empty logTitle replaces the base's title, while the logs themselves stay in the view.
 */
export const exchangeView = (service: AfterSaleService): DetailView => ({
  ...base(service),
  icon: 'check',
  blocks: [{ title: '退货信息', rows: requestRows(service) }],
  logTitle: '',
})

export function reissueView(service: AfterSaleService): DetailView {
  // Splits the rows by position so that the new order's number can stand between the order number
  // and the type and status.
  const [sn, order, ...states] = numbers(service)
  return {
    ...base(service),
    status: '补发商品',
    icon: 'check',
    tone: 'bad',
    blocks: [{
      title: '服务单信息',
      rows: [
        sn,
        order,
        { label: '新订单编号：' },
        ...states,
        { label: '申请原因：', value: service.reason },
        { label: '问题描述：', value: service.problem_desc },
        ...contact(service),
      ],
    }],
    logTitle: '',
  }
}

/** A line as the orders and older lists carry it. */
interface OrderLine { goods_image?: string, name: string, sku_sn?: string, price?: Amount, subtotal?: Amount, num?: number, return_num?: number }

/**
 * Here ?? keeps a 0: only a missing return_num falls back to num. With num 3 and return_num 1 the
 * row shows 1. The price falls back to the subtotal in the same way.
 */
const lineOf = ({ goods_image, name, sku_sn, price, subtotal, num, return_num }: OrderLine): GoodsRow =>
  ({ image: goods_image, name, spec: `规格：${sku_sn || none}`, price: price ?? subtotal, num: return_num ?? num })

/** `row` is what a list handed over; the detail may not have come yet. */
export function returnAuditView(row: Partial<AfterSaleService>, service?: AfterSaleService): DetailView {
  // Judged by the row's text and not by the detail, so the sign in the head stays the same when
  // the detail arrives.
  const waiting = row.service_status_text === serviceStatusNames.APPLY
  // Only the first line is shown, and an empty list leaves it undefined, which gives no goods. The
  // cast is needed because the row's type promises AfterSaleGoodsLine.
  const [line] = (row.goods_list ?? []) as unknown as OrderLine[]
  // The detail wins wherever both have a key; spreading an undefined service adds nothing.
  const all = { ...row, ...service } as AfterSaleService
  return {
    ...base(all),
    sn: row.service_sn,
    ...(waiting ? { status: serviceStatusNames.APPLY, icon: 'close', tone: 'bad', lit: true } : { status: '', icon: 'check', tone: 'good' }),
    face: line?.goods_image,
    member: row.member_name,
    goods: line ? [lineOf(line)] : [],
    sums: [{ label: '购买数量：' }, { label: '申请售后数量：' }, { label: '审批价格', value: price(line?.price) }],
    blocks: [
      { title: '退货信息', rows: requestRows({ ...all, sn: row.service_sn ?? '' }) },
      { title: '退款信息', rows: ['申请退款金额：', '退款方式：', '账号类型：'].map(label => ({ label })) },
    ],
  }
}

export interface ReturnSummary extends Partial<Omit<AfterSaleService, 'refund_info' | 'change_info'>> {
  order_status_text?: string
  shipping_price?: Amount
  sku_list?: OrderLine[]
  change_info?: Partial<Record<'province' | 'city' | 'county' | 'town' | 'ship_addr', string>>
  refund_info?: { refund_price?: Amount, agree_price?: Amount, actual_price?: Amount, refund_way?: string, refund_time?: number }
}

/**
 * A status text outside this list is shown as an empty status.
 */
const summaryStates = ['已完成', '待退款', '退款中', '待退单审核']

export function returnSummaryView(row: ReturnSummary): DetailView {
  // The defaults stand in for undefined only, so a row has to leave these fields out instead of
  // carrying null.
  const { sku_list, change_info = {}, refund_info = {}, order_status_text = '' } = row
  const line = sku_list?.[0]
  const { province, city, county, town, ship_addr } = change_info
  // The subtotal is set as the line's price because lineOf would otherwise prefer the line's own
  // price. agree_price, actual_price and refund_time pass through unformatted when missing or 0,
  // so no amount or date is made out of them.
  return {
    sn: row.service_sn ?? row.sn,
    status: summaryStates.includes(order_status_text) ? order_status_text : '',
    icon: 'close',
    tone: 'bad',
    lit: true,
    face: line?.goods_image,
    member: row.member_name,
    goods: line ? [lineOf({ ...line, price: line.subtotal })] : [],
    sums: [{ label: '退单金额', value: price(line?.subtotal) }, { label: '审批金额', value: price(row.shipping_price) }, { label: '应付金额', value: price(line?.subtotal) }],
    blocks: [
      {
        title: '服务单信息',
        rows: [
          { label: '售后服务单号：', value: row.service_sn ?? row.sn, tone: 'main' },
          { label: '订单编号：', value: row.order_sn },
          { label: '售后服务类型：', value: row.service_type_text },
          { label: '售后服务状态：', value: row.service_status_text },
          { label: '申请凭证：：' },
          { label: '申请原因：', value: row.reason },
          { label: '收货地址：', value: [province, city, county, town, ship_addr].map(part => part ?? '').join(' ') },
          { label: '联系人：', value: row.member_name },
          { label: '联系人手机号：', value: row.mobile },
        ],
      },
      {
        title: '退款信息',
        rows: [
          { label: '申请退款金额：', value: price(refund_info.refund_price) },
          { label: '同意退款金额：', value: refund_info.agree_price && price(refund_info.agree_price) },
          { label: '实际退款金额：', value: refund_info.actual_price && price(refund_info.actual_price) },
          { label: '退款时间：', value: refund_info.refund_time && timeFormat(refund_info.refund_time, 'yyyy-mm-dd hh:MM') },
          { label: '退款方式：', value: refundWayName(refund_info.refund_way) },
        ],
      },
    ],
    logs: (row.logs ?? []).map(log => ({ text: log.log_detail, by: by(log, day) })),
    logTitle: '审核环节',
  }
}
