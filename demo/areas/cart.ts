/*
 * Offers a small catalogue and keeps a cart of ids, quantities and check marks. The catalogue is
 * expanded once, at load, into SKUs for each combination of specifications, with a separate id for
 * every selling unit. Cart lines store that unit id as a string, and sold leads from it back to
 * the item, SKU and unit. Reading the cart therefore takes names and prices from the catalogue,
 * while the handlers change just the stored lines.
 */
import type { Area } from '../demo'
import { longId, ok, pageOfList, part, Refusal } from '../demo'
import { goodsPicture } from '../pictures'

/**
 * rel_num says how many of the item's first unit this one holds; left out, it counts as 1.
 */
interface Unit { name: string, price: number, rel_num?: number }
interface Item {
  name: string
  /**
   * An index into sellers, not a seller id.
   */
  seller: 0 | 1
  type?: string
  /** "specification: value value …" */
  specs?: string[]
  units: Unit[]
  transfee?: number
  /**
   * Hides the item from the goods search, while a cart line that still refers to it is shown as
   * invalid.
   */
  gone?: boolean
}

const sellers = [{ seller_id: 101, seller_name: '云岭农资旗舰店', self_operated: 1 }, { seller_id: 205, seller_name: '滇池果蔬合作社（呈贡龙城农产品经营中心二号仓）', self_operated: 0 }]

const items: Item[] = [
  { name: '昭通高原红富士苹果 80mm 净重 10 斤', seller: 1, units: [{ name: '箱', price: 59.9 }], transfee: 1 },
  { name: '防滑耐磨加厚田间劳保雨靴', seller: 0, specs: ['颜色: 黑色 军绿 藏青', '尺码: 39 40 41 42 43'], units: [{ name: '双', price: 45 }], transfee: 1 },
  { name: '云岭高原山泉水 550ml', seller: 0, units: [{ name: '瓶', price: 2 }, { name: '提', price: 22, rel_num: 12 }, { name: '箱', price: 42, rel_num: 24 }] },
  { name: '复合肥 15-15-15', seller: 0, specs: ['含量: 硫酸钾型 氯化钾型'], units: [{ name: '公斤', price: 4.6 }, { name: '袋', price: 218, rel_num: 50 }] },
  { name: '植保无人机飞防服务（按亩计价，含药剂调配与作业报告，十亩起约）', seller: 0, type: 'SERVICE', specs: ['作物: 水稻 玉米 果树'], units: [{ name: '亩', price: 12 }] },
  { name: '惠农生产经营贷', seller: 0, type: 'LOAN', units: [{ name: '笔', price: 200000 }] },
  { name: '滇橄榄鲜果', seller: 1, units: [{ name: '斤', price: 8.5 }], gone: true },
]

/**
 * Strips the long: marker so that ids from the catalogue, paths and bodies compare as bare
 * strings, whether they came as numbers or text.
 */
const plain = (id: unknown) => String(id).replace('long:', '')

/** Every combination of the specifications, one value of each. */
const combine = (specs: string[]) => specs.reduce<object[][]>((rows, text, index) => {
  const [spec_name, values] = text.split(': ')
  // Each specification multiplies the rows so far: three colours and five sizes give 15. Starting
  // from one empty row leaves an item without specifications a single SKU. Value ids count within
  // their specification, so the third value of the second is 202, and only the first specification
  // gets pictures.
  return rows.flatMap(row => values.split(' ').map((spec_value, value) => [...row, { spec_id: index + 1, spec_name, spec_value_id: (index + 1) * 100 + value, spec_value, spec_image: index ? undefined : `/demo/pictures/${encodeURIComponent(spec_value)}` }]))
}, [[]])

const offers = items.map((item, index) => {
  const goods_id = longId(`17423366408972870${index + 10}`)
  const thumbnail = goodsPicture(item.name)
  const skus = combine(item.specs ?? []).map((spec_list, number) => {
    // Packs the item, combination and unit into one number: item 3, combination 1, unit 1 is
    // 73011. Ids stay distinct as long as an item has at most 100 combinations and 10 units. Unit
    // 0 is also the id of the SKU itself.
    const id = (unit: number) => 70000 + index * 1000 + number * 10 + unit
    const { seller_id, seller_name } = sellers[item.seller]
    return {
      sku_id: id(0),
      goods_id,
      goods_name: item.name,
      thumbnail,
      seller_id,
      seller_name,
      spec_list,
      price: item.units[0].price,
      enable_quantity: 500,
      goods_sku_unit_list: item.units.map((unit, at) => ({ unit_id: at + 1, unit_name: unit.name, price: unit.price, rel_num: unit.rel_num ?? 1, rel_unit_name: item.units[0].name, goods_sku_id: id(at), goods_name: item.name, is_free_freight: item.transfee ?? 0 })),
    }
  })
  return { item, goods_id, thumbnail, skus }
})

interface Line { sku_id: string, num: number, checked: number }
/**
 * Starts with two pairs of boots, checked, and one unchecked line for the item that is gone, which
 * shows the invalid state.
 */
const cart = part<Line[]>(() => [{ sku_id: '71000', num: 2, checked: 1 }, { sku_id: '76000', num: 1, checked: 0 }])

/** A SKU in one of its units, by the id under which it is sold. */
function sold(id: string) {
  // Searches the unit ids, not just the SKU ids: 72001 is the water by the pack of 12, at 22. An
  // unknown id throws, so callers need no check for a missing result.
  for (const { item, skus } of offers) {
    for (const sku of skus) {
      const unit = sku.goods_sku_unit_list.find(one => String(one.goods_sku_id) === id)
      if (unit)
        return { item, sku, unit }
    }
  }
  throw new Refusal(500, '商品不存在')
}

function cartOf(lines: Line[]) {
  const rows = lines.map((line) => {
    const { item, sku, unit } = sold(line.sku_id)
    return {
      ...line,
      sku_id: Number(line.sku_id),
      unit_id: unit.unit_id,
      goods_id: sku.goods_id,
      seller_id: sku.seller_id,
      name: sku.goods_name,
      goods_image: sku.thumbnail,
      spec_list: [...sku.spec_list, { spec_name: '单位', spec_value: unit.unit_name }],
      purchase_price: unit.price,
      invalid: item.gone ? 1 : 0,
      is_free_freight: unit.is_free_freight,
      promotion_tags: item.seller ? [] : ['满减'],
      single_list: [],
    }
  })
  // Sorts the rows under their sellers. Only checked rows count towards goods_price, so the
  // starting cart gives 2 × 45 = 90 for the first seller and 0 for the second.
  const groups = sellers.map(({ self_operated, ...seller }) => {
    const sku_list = rows.filter(row => row.seller_id === seller.seller_id)
    return {
      ...seller,
      shop_detail: { self_operated },
      checked: sku_list.every(row => row.checked) ? 1 : 0,
      price: { goods_price: sku_list.reduce((sum, row) => sum + (row.checked ? row.purchase_price * row.num : 0), 0) },
      full_discount: self_operated ? { full_money: 200, minus_value: 20, goods_list: [] } : null,
      sku_list,
    }
  })
  // Sellers without rows are dropped, which also removes their checked mark, since every is true
  // for an empty list.
  return { cart_list: groups.filter(group => group.sku_list.length), total_price: { cash_back: 0 } }
}

interface Sent { cart_sku_list: { sku_id: string | number, num: number }[] }

/** Goods that can be bought, and the cart of the account. */
export const cartArea: Area = ({ get, post, put, del, demo }) => {
  const lines = () => cart(demo)
  const find = (id: unknown) => lines().find(line => line.sku_id === plain(id))

  function add(body: unknown) {
    for (const { sku_id, num } of (body as Sent).cart_sku_list) {
      const present = find(sku_id)
      // Called for its refusal alone: an id that is not sold must not get into the cart, where
      // cartOf would throw on each read.
      sold(plain(sku_id))
      // Adds to the quantity of a line already there. As the look-up runs for each entry, an id
      // repeated in one request adds up too.
      if (present)
        present.num += Number(num)
      else lines().push({ sku_id: plain(sku_id), num: Number(num), checked: 1 })
    }
    return ok()
  }
  function change(ids: unknown[], changes: Partial<Line>) {
    // An id that is not in the cart changes a throwaway object, so it is passed over silently.
    for (const id of ids)
      Object.assign(find(id) ?? {}, changes)
    return ok()
  }
  const remove = (ids: string[]) => {
    // Empties and refills the same array, because lines returns the stored one. The filtered lines
    // are evaluated before splice starts removing.
    lines().splice(0, Infinity, ...lines().filter(line => !ids.includes(line.sku_id)))
    return ok()
  }

  // Price bounds run over the selling units, 2 to 42 for the water. The cart mark and quantity
  // look at the first SKU in its first unit, not at other combinations or units.
  get('/goods/search/queryGoodsListByPage', ({ input }) => pageOfList(offers.filter(({ item }) => !item.gone && item.name.includes(input.keywords ?? '')).map(({ item, goods_id, thumbnail, skus }, index) => ({
    goods_id,
    goods_name: item.name,
    goods_type: item.type ?? 'NORMAL',
    thumbnail,
    sku_id: skus[0].sku_id,
    goods_sku_id: skus[0].sku_id,
    goods_sku_num: skus.length,
    goods_sku_list: skus,
    is_multi_unit: item.units.length > 1 ? 1 : 0,
    price: item.units[0].price,
    min_price: Math.min(...item.units.map(unit => unit.price)),
    max_price: Math.max(...item.units.map(unit => unit.price)),
    buy_count: index * 317,
    comment_num: index * 12,
    seller_name: sellers[item.seller].seller_name,
    self_operated: sellers[item.seller].self_operated,
    goods_transfee_charge: item.transfee ?? 0,
    is_cart_goods: find(skus[0].sku_id) ? 1 : 0,
    num: find(skus[0].sku_id)?.num ?? 0,
    showPeople: item.type === 'SERVICE',
  })), input))
  get('/goods/{id}/skus', ({ params }) => offers.find(offer => plain(offer.goods_id) === params.id)?.skus ?? [], { open: true })

  // Takes what follows the first comma of the picture's address and decodes it to SVG. The
  // remaining pieces are joined again because the drawing may contain commas itself.
  get('/pictures/{name}', ({ params }) => new Response(decodeURIComponent(goodsPicture(params.name).split(',').slice(1).join(',')), { headers: { 'content-type': 'image/svg+xml' } }), { open: true })

  get('/trade/carts', () => cartOf(lines()))
  post('/trade/carts', ({ body }) => add(body))
  put('/trade/carts', ({ body }) => add(body))
  post('/trade/carts/buy-now', () => ok())
  put('/trade/carts/sku', ({ body }) => {
    // Sets the quantity, unlike add, which increases it.
    for (const { sku_id, num } of (body as Sent).cart_sku_list)
      change([sku_id], { num: Number(num) })
    return ok()
  })
  put('/trade/carts/checked', ({ input }) => change(lines().map(line => line.sku_id), { checked: Number(input.checked) }))
  // A quantity of 0, or one that is missing or not a number, removes the line.
  put('/trade/carts/sku/{id}', ({ params, input }) => Number(input.num) ? change([params.id], { num: Number(input.num) }) : remove([params.id]))
  put('/trade/carts/sku/{id}/checked', ({ params, input }) => change([params.id], { checked: Number(input.checked) }))
  put('/trade/carts/seller/{id}/checked', ({ params, input }) =>
    change(lines().filter(line => String(sold(line.sku_id).sku.seller_id) === params.id).map(line => line.sku_id), { checked: Number(input.checked) }))
  del('/trade/carts/sku/{ids}', ({ params }) => remove(params.ids.split(',')))
  put('/trade/carts/promotion', () => ok())
  del('/trade/carts/sku/{id}/promotion', () => ok())
}
