/*
 * Serves the goods archive with its category tree, and lets goods be searched, sorted, deleted and
 * given a new stock figure. Deleting and updating work on the shared list from skus, so later
 * searches show the result. Picking a category is widened by below to its descendants, because
 * goods are filed at different depths of the tree.
 */
import type { Area } from '../demo'
import { longId, ok, pageOfList, part, refuse } from '../demo'
import { goodsPicture } from '../pictures'

const categories = [
  { sku_category_id: 1, sku_category_name: '农资', child: [
    { sku_category_id: 11, sku_category_name: '肥料', child: [{ sku_category_id: 111, sku_category_name: '复合肥' }, { sku_category_id: 112, sku_category_name: '水溶肥' }] },
    { sku_category_id: 12, sku_category_name: '种子种苗' },
  ] },
  { sku_category_id: 2, sku_category_name: '生鲜果蔬', child: [{ sku_category_id: 21, sku_category_name: '水果' }, { sku_category_id: 22, sku_category_name: '蔬菜' }] },
  { sku_category_id: 3, sku_category_name: '茶叶' },
]

/**
 * The category must be an id from the tree above; it may sit at any level, as 1, 12 and 111 do.
 */
const names: [name: string, category: number, unit: string, stock: number][] = [
  ['云岭高原硫酸钾复合肥 15-15-15（50kg）', 111, '袋', 1280],
  ['有机蔬菜专用水溶肥 高钾型', 112, '瓶', 460],
  ['昆明呈贡斗南大棚专用加厚防雾滴消雾长寿农用塑料薄膜（三年质保，可按亩定制宽幅）', 1, '卷', 0],
  ['包谷种子 云瑞 999', 12, '袋', 3200],
  ['昭通高原红富士苹果 80mm', 21, '公斤', 862.5],
  ['蒙自石榴 甜绿籽', 21, '箱', 96],
  ['宾川红提', 21, '公斤', 412],
  ['元谋小番茄', 22, '箱', 75],
  ['通海大白菜', 22, '公斤', 5400],
  ['勐海普洱古树茶 生茶饼 357g', 3, '饼', 618],
  ['凤庆滇红 特级', 3, '斤', 240],
  ['生物菌剂 枯草芽孢杆菌', 11, '公斤', 133],
  ['香水百合种球', 12, '粒', 9800],
  ['斗南玫瑰 卡罗拉 A 级', 12, '扎', 350],
]

/** The goods archive of the enterprise. */
export const skus = part(() => names.map(([sku_name, sku_category_id, unit_name, stock_number], index) => ({
  sku_id: longId(`17423366408972861${String(index + 10)}`),
  sku_name,
  sku_sn: `69012345${String(index + 1000)}`,
  sku_category_id,
  stock_number,
  spec: index === 2 ? undefined : { sku_image: `/demo/sku-pictures/${encodeURIComponent(sku_name)}` },
  unit_list: [
    { unit_id: index * 10 + 1, unit_name, rel_num: 1 },
    ...(index % 3 ? [] : [{ unit_id: index * 10 + 2, unit_name: '件', rel_num: 20, rel_unit_id: index * 10 + 1, rel_unit_name: unit_name }]),
  ],
})))

/** A category with everything below it. */
function below(id: number, list: { sku_category_id: number, child?: typeof categories }[] = categories, inside = false): number[] {
  // Once the id is found, the inside flag passes down and takes in the whole branch: 1 gives 1,
  // 11, 111, 112 and 12. Outside it the search goes on deeper without collecting.
  return list.flatMap((category) => {
    const own = inside || category.sku_category_id === id
    return [...(own ? [category.sku_category_id] : []), ...below(id, category.child as typeof categories ?? [], own)]
  })
}

export const goodsTab: Area = ({ get, post, demo }) => {
  // The requested id goes through longId first, the form in which sku_id is stored, so that the
  // strict comparison can match.
  const find = (id: string | number) => skus(demo).find(sku => sku.sku_id === longId(String(id)))

  get('/seller/scm/base/skuCategory/querySkuCategoryList', () => ok(categories))
  get('/seller/scm/base/sku/querySkuListByPage', ({ input }) => {
    // Splitting an empty string leaves one empty entry, which the filter drops, so no choice means
    // no restriction by category. With 11,3 the result is 11, 111, 112 and 3.
    const chosen = (input.skuCategoryIds ?? '').split(',').filter(Boolean).flatMap(id => below(Number(id)))
    const rows = skus(demo).filter(sku => (sku.sku_name + sku.sku_sn).includes(input.keywords ?? '') && (!chosen.length || chosen.includes(sku.sku_category_id)))
    // 1 sorts by rising stock and 2 by falling stock; other values give 0 and keep the archive's
    // order. The sort works on the filtered copy, so the archive itself is not rearranged.
    const way = { 1: 1, 2: -1 }[input.orderByStockAmount ?? ''] ?? 0
    return pageOfList(way ? rows.sort((one, other) => way * (one.stock_number - other.stock_number)) : rows, input)
  })
  post('/seller/scm/base/sku/delSkuInfoForZemo/{id}', ({ params }) => {
    const sku = find(params.id)
    if (!sku)
      return refuse('货品不存在')
    // Goods whose name starts with 云岭 stand for those that cannot be deleted, so the client meets
    // this refusal too.
    if (sku.sku_name.startsWith('云岭'))
      return refuse('该货品已有单据，不能删除')
    skus(demo).splice(skus(demo).indexOf(sku), 1)
    return ok()
  })
  post('/seller/scm/base/sku/updateFakeStockAmount', ({ input }) => {
    const sku = find(input.sku_id)
    if (!sku)
      return refuse('货品不存在')
    sku.stock_number = Number(input.fake_stock_amount)
    return ok()
  })

  // an address without commas: a field of this area joins several of them by commas
  demo.app.get('/sku-pictures/:name', c => c.body(decodeURIComponent(goodsPicture(c.req.param('name')).replace(/^[^,]*,/, '')), 200, { 'content-type': 'image/svg+xml' }))
}
