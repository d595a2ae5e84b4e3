import type { AfterSaleGoodsLine, AfterSaleService, RefundStatus, ServiceStatus, ServiceType } from '../../src/models/afterSale'
import type { Area } from '../demo'
import { refundStatusNames, serviceStatusNames } from '../../src/models/afterSale'
import { pageOfData, part, Refusal } from '../demo'
import { addresses, warehouses } from './addresses'

const now = () => Math.floor(Date.now() / 1000)
const day = 86400

const types: Record<ServiceType, string> = { ORDER_CANCEL: '取消订单', RETURN_GOODS: '退货退款', CHANGE_GOODS: '换货', SUPPLY_AGAIN_GOODS: '补发商品' }

const picture = (word: string, colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200"><rect width="200" height="200" fill="${colour}"/><text x="100" y="126" font-size="72" text-anchor="middle" fill="#fff">${word}</text></svg>`)}`

const spec = (name: string | null, value: string) => ({ spec_name: name, spec_value: value })
const line = (sku_id: number, goods_name: string, picked: string, price: number, return_num: number, specs: object[] | null = [], unit_name = '袋'): AfterSaleGoodsLine => ({
  goods_id: 7000 + sku_id,
  sku_id,
  goods_name,
  goods_image: picture(picked, ['#5b8c5a', '#c0763b', '#8d6bb0', '#3b7dc0'][sku_id % 4]),
  price,
  return_num,
  spec_json: specs && JSON.stringify(specs),
  unit_name,
})

const goods = {
  fertilizer: (num: number) => line(1, '云岭牌高塔硝硫基复合肥 22-8-15 果蔬专用冲施肥（含腐植酸、微量元素，滴灌喷施两用）', '肥', 168.5, num, [spec('规格', '40kg'), spec(null, '果蔬型')]),
  seed: (num: number) => line(2, '甜脆玉米种子', '种', 25.9, num, [spec('包装', '500g')], '包'),
  tea: (num: number) => line(3, '普洱熟茶饼 2019 年勐海古树', '茶', 298, num, null, '饼'),
  film: (num: number) => line(4, '可降解黑色地膜', '膜', 76, num, [spec('宽度', '90cm')], '卷'),
  shears: (num: number) => line(5, '园艺修枝剪', '剪', 39.9, num, [], '把'),
}

const buyers = [
  { name: '杨丽萍', mobile: '13888120011', city: '昆明市', county: '呈贡区', street: '龙城街道春融街 88 号' },
  { name: '大理苍山生态果蔬种植专业合作社（古城镇分社）', mobile: '13987230045', city: '大理白族自治州', county: '大理市', street: '古城镇南门村委会三社 12 号院' },
  { name: '李国强', mobile: '15187650932', city: '玉溪市', county: '红塔区', street: '北城街道大营街 6 号' },
  { name: '', mobile: '18213340987', city: '曲靖市', county: '麒麟区', street: '南宁西路 201 号' },
]

function service(index: number, service_type: ServiceType, service_status: ServiceStatus, goods_list: AfterSaleGoodsLine[], more: Partial<AfterSaleService> = {}): AfterSaleService {
  const buyer = buyers[index % buyers.length]
  const create_time = now() - index * day * 0.7
  const sn = `AS2025${String(100200300 + index * 137)}`
  const refund_price = Number(goods_list.reduce((sum, { price, return_num }) => sum + Number(price) * return_num, 0).toFixed(2))
  return {
    sn,
    service_sn: sn,
    order_sn: `2025${String(7300456001 + index * 911)}`,
    service_type,
    service_type_text: types[service_type],
    service_status,
    service_status_text: serviceStatusNames[service_status],
    member_name: buyer.name,
    member_face: buyer.name && picture(buyer.name[0], '#d98c4a'),
    mobile: buyer.mobile,
    reason: service_type === 'ORDER_CANCEL' ? '不想要了' : '商品破损',
    problem_desc: service_type === 'ORDER_CANCEL' ? '' : '外包装在运输途中破裂，里面有两袋受潮结块，照片见附件。',
    images: service_type === 'ORDER_CANCEL' ? [] : [{ img: picture('破', '#777') }, { img: picture('潮', '#999') }],
    goods_list,
    refund_info: service_type === 'CHANGE_GOODS' || service_type === 'SUPPLY_AGAIN_GOODS' ? undefined : { refund_price, refund_way: 'ORIGINAL' },
    change_info: { ship_name: buyer.name || '王先生', ship_mobile: buyer.mobile, province: '云南省', city: buyer.city, county: buyer.county, ship_addr: buyer.street },
    return_addr: '',
    logs: [{ log_detail: '用户提交售后服务申请', operator: buyer.name || '买家', log_time: create_time }],
    order_payment_type: 'ONLINE',
    create_time,
    ...more,
  }
}

const agreed = '收货人：林晓云，联系方式：13800000001地址：云南省昆明市呈贡区斗南街道彩云南路 1288 号农资仓'

export const afterSales = part(() => [
  service(0, 'RETURN_GOODS', 'APPLY', [goods.fertilizer(2), goods.seed(3), goods.film(1)]),
  service(1, 'ORDER_CANCEL', 'APPLY', [goods.tea(1)]),
  service(2, 'CHANGE_GOODS', 'APPLY', [goods.shears(2)]),
  service(3, 'SUPPLY_AGAIN_GOODS', 'APPLY', [goods.seed(1)]),
  service(4, 'RETURN_GOODS', 'PASS', [goods.film(4)], { return_addr: agreed }),
  service(5, 'ORDER_CANCEL', 'PASS', [goods.fertilizer(1), goods.shears(1)]),
  service(6, 'RETURN_GOODS', 'FULL_COURIER', [goods.tea(2)], { return_addr: agreed, express_info: { courier_company: '顺丰速运', courier_number: 'SF1429001122334' } }),
  service(7, 'RETURN_GOODS', 'STOCK_IN', [goods.seed(10)], { return_addr: agreed }),
  service(8, 'ORDER_CANCEL', 'STOCK_IN', [goods.tea(1)], { order_payment_type: 'COD', refund_info: { refund_price: 298, refund_way: 'OFFLINE' } }),
  service(9, 'RETURN_GOODS', 'REFUNDING', [goods.film(2)], { return_addr: agreed }),
  service(10, 'RETURN_GOODS', 'REFUNDFAIL', [goods.fertilizer(1), goods.seed(2), goods.tea(1)], { return_addr: agreed }),
  service(11, 'CHANGE_GOODS', 'WAIT_FOR_MANUAL', [goods.shears(1)], { return_addr: agreed }),
  service(12, 'SUPPLY_AGAIN_GOODS', 'ERROR_EXCEPTION', [goods.film(1)]),
  service(13, 'RETURN_GOODS', 'REFUSE', [goods.seed(1)]),
  service(14, 'ORDER_CANCEL', 'CLOSED', [goods.shears(3)]),
  ...Array.from({ length: 24 }, (_, index) => service(15 + index, index % 3 ? 'RETURN_GOODS' : 'ORDER_CANCEL', 'COMPLETED', [index % 2 ? goods.seed(1 + index % 4) : goods.film(2)], { return_addr: agreed })),
])

const refundStates: Partial<Record<ServiceStatus, RefundStatus>> = { PASS: 'APPLY', FULL_COURIER: 'APPLY', STOCK_IN: 'APPLY', REFUNDING: 'REFUNDING', REFUNDFAIL: 'REFUNDFAIL', COMPLETED: 'COMPLETED' }

export const afterSalesArea: Area = ({ get, post, demo }) => {
  const find = (sn: string) => {
    const found = afterSales(demo).find(one => one.sn === sn)
    if (!found)
      throw new Refusal(500, '售后服务单不存在')
    return found
  }
  const move = (one: AfterSaleService, state: ServiceStatus, log_detail: string, operator: string) => {
    one.service_status = state
    one.service_status_text = serviceStatusNames[state]
    one.logs = [...one.logs ?? [], { log_detail, operator, log_time: now() }]
  }
  const must = (right: boolean, message: string) => {
    if (!right)
      throw new Refusal(500, message)
  }

  /** the address as the back end words it for the buyer */
  const addressText = ({ addr_type, addr_id }: Record<string, string>) => {
    const address = addresses(demo).find(one => String(one.addr_id) === addr_id)
    const warehouse = warehouses(demo).find(one => String(one.warehouse_id) === addr_id)
    if (addr_type === '2')
      return warehouse && `收货人：${warehouse.contact_person || warehouse.warehouse_name}，联系方式：${warehouse.contact_phone}地址：${warehouse.warehouse_address}`
    return address && `收货人：${address.name}，联系方式：${address.mobile}地址：${address.province}${address.city}${address.county}${address.addr}`
  }

  function matching({ keyword = '', service_status = '', service_sn = '', order_sn = '', service_type = '', start_time, end_time }: Record<string, string>) {
    return afterSales(demo).filter(one =>
      (!service_status || service_status.split(',').includes(one.service_status))
      && one.sn.includes(service_sn)
      && one.order_sn.includes(order_sn)
      && one.service_type.includes(service_type)
      && (!start_time || one.create_time >= +start_time)
      && (!end_time || one.create_time <= +end_time)
      && [one.sn, one.order_sn, one.member_name, ...one.goods_list.map(({ goods_name }) => goods_name)].some(text => text?.includes(keyword)))
  }
  /** list rows leave the detail's own fields out */
  const row = ({ sn: _, logs: __, change_info: ___, ...rest }: AfterSaleService) => rest

  get('seller/after-sales', ({ input }) => pageOfData(matching(input).map(row), input))

  get('seller/after-sales/refund', ({ input }) => pageOfData(matching({ ...input, service_status: '' })
    .filter(one => one.refund_info && refundStates[one.service_status])
    .map((one) => {
      const refund_status = refundStates[one.service_status]!
      return { ...row(one), sn: one.sn.replace('AS', 'TK'), refund_status, refund_status_text: refundStatusNames[refund_status] }
    })
    .filter(one => !input.refund_status || one.refund_status === input.refund_status), input))

  get('seller/after-sales/detail/{sn}', ({ params }) => {
    const one = find(params.sn)
    return {
      ...one,
      allowable: {
        allow_put_in_store: ['PASS', 'FULL_COURIER'].includes(one.service_status) && one.service_type !== 'SUPPLY_AGAIN_GOODS',
        allow_seller_refund: Boolean(one.refund_info) && ['STOCK_IN', 'REFUNDFAIL'].includes(one.service_status),
      },
    }
  })

  post('seller/after-sales/audit/{sn}', ({ params, input, member }) => {
    const one = find(params.sn)
    must(['APPLY', 'ERROR_EXCEPTION'].includes(one.service_status), '该售后服务已审核，请勿重复操作')
    const passed = input.audit_status === 'PASS'
    if (passed && ['RETURN_GOODS', 'CHANGE_GOODS'].includes(one.service_type)) {
      const address = addressText(input) || input.return_addr
      must(Boolean(address), '请选择退货地址')
      one.return_addr = address
      one.return_addr_id = input.addr_id
    }
    move(one, passed ? 'PASS' : 'REFUSE', `商家${passed ? '同意' : '拒绝'}了售后服务申请${input.audit_remark ? `：${input.audit_remark}` : ''}`, member.nickname)
    return one
  })

  post('seller/after-sales/put-in/warehouse', ({ body, member }) => {
    const { service_sn, remark } = body as { service_sn: string, remark?: string }
    const one = find(service_sn)
    must(['PASS', 'FULL_COURIER'].includes(one.service_status), '该售后服务的商品不能入库')
    move(one, one.refund_info ? 'STOCK_IN' : 'COMPLETED', `退货商品已入库${remark ? `：${remark}` : ''}`, member.nickname)
    return one
  })

  post('seller/after-sales/refund/{sn}', ({ params, member }) => {
    const one = find(params.sn)
    must(['STOCK_IN', 'REFUNDFAIL'].includes(one.service_status), '该售后服务不能退款')
    const direct = one.refund_info?.refund_way === 'ORIGINAL'
    move(one, direct ? 'COMPLETED' : 'REFUNDING', direct ? '退款已原路退回买家' : '退款等待平台人工处理', member.nickname)
    return one
  })
}
