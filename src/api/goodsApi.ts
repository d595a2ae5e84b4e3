/*
 * Serves a seller's goods from the editor to the recycle bin. The editor loads categories,
 * parameters, specifications, brands, units and ship templates, then creates with `aboveGoods` or
 * saves with `editorGoods`. `onShopGoods` and `underGoods` put goods on and off sale,
 * `deleteGoods` bins them, and from the bin they are restored or removed for good. `isVek` picks
 * other paths for some category and parameter calls, so a change there has to hold in both
 * editions.
 */
import type { Id, ListQuery, PageQuery } from '@/models/common'
import type { AgencySaleSetting, BrandRecord, BuyerSku, CategoryParamGroup, CategorySpec, GoodsCategory, GoodsRecord, GoodsSkuRecord, GoodsTag, GoodsUnit, ObjectRule, ObjectRuleForm, RuleAddress, ShopCategory, ShopParam } from '@/models/goods'
import type { ShipTemplate } from '@/models/warehouse'
import type { ApiResult, PageOfData, PageOfList } from '@/utils/answer'
import { isVek } from '@/config/env'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

/**
 * Builds the address for the two shop parameter calls. In edition `vek`, category 5 with type 2
 * gives `seller/goods/category/5/params?goods_params_type=2` and `goodsId` plays no part.
 * Otherwise category 5 with goods 9 gives `seller/goods/category/5/9/params` and `type` plays no
 * part.
 */
const paramsPath = (categoryId: Id, goodsId: Id | undefined, type: 1 | 2) =>
  isVek
    ? path`seller/goods/category/${categoryId}/params?goods_params_type=${type}`
    : path`seller/goods/category/${categoryId}/${goodsId}/params`

/**
 * The final removal, a DELETE on the goods themselves; `deleteGoods` only moves them to the
 * recycle bin.
 */
export const RecycleDeleteGoods = (goodsId: Id, body?: object) =>
  del<ApiResult>(path`seller/goods/${goodsId}`, { body, token: true })

/**
 * Brings goods back from the recycle bin, the reverse of `deleteGoods`.
 */
export const RecycleReductionGoods = (goodsId: Id, body?: object) =>
  put<ApiResult>(path`seller/goods/${goodsId}/revert`, { body, token: true })

/** Creates goods; `editorGoods` saves them. */
export const aboveGoods = (body: object) =>
  post<GoodsRecord>('seller/goods', { body, token: true, json: true })

/** Platform categories for the goods editor. The business type counts in edition `vek` only. */
export const addGoodsCategory = (parentId: Id = 0, saleBusinessTypeId?: Id) =>
  get<GoodsCategory[]>(isVek
    ? path`seller/goods/${parentId}/children/${saleBusinessTypeId}/0`
    : path`seller/goods/addGoodsCategory/${parentId}/children`, { token: true })

export const addShopGoodsCategoryApply = (body: object) =>
  post<ApiResult>('seller/goods/shopGoodsCategoryApply/addShopGoodsCategoryApply', { body, token: true, json: true })

/**
 * Puts to the address from which `getGoodsStockList` reads the SKUs.
 */
export const addSku = (goodsId: Id, body: object) =>
  put<ApiResult>(path`seller/goods/${goodsId}/skus`, { body, token: true, json: true })

/**
 * Answers the new `spec_id`, which `addSpecsValue` then needs to give the specification its
 * values.
 */
export const addSpecs = (categoryId: Id, body: { spec_name: string }) =>
  post<{ spec_id: Id }>(path`seller/goods/categories/${categoryId}/specs`, { body, token: true })

export const addSpecsValue = (specId: Id, body: { value_name: string }) =>
  post<{ spec_value_id: Id }>(path`seller/goods/specs/${specId}/values`, { body, token: true })

export const addUnit = (body: { unit_name: string }) =>
  post<ApiResult>('seller/unit/addUnit', { body, token: true, json: true })

/**
 * Reads another endpoint than the `brandList` of the brand API, so mind which of the two is
 * imported.
 */
export const brandList = (query: ListQuery) =>
  get<PageOfList<BrandRecord>>('seller/brand/queryEsBrandListByPage', { query, token: true, json: true })

/** Closes a shop parameter, whatever its name says. */
export const cloneShopParams = (shopParamsId: Id) =>
  post<ApiResult>(path`seller/shops/closeShopParams/${shopParamsId}`, { body: { shop_params_id: shopParamsId }, token: true })

/**
 * Deletes the draft directly, without the stop in the recycle bin that `deleteGoods` makes.
 */
export const deleteDraftGoods = (goodsId: Id) =>
  del<ApiResult>(path`seller/goods/draft-goods/${goodsId}`, { token: true })

/** Moves goods, or a draft, to the recycle bin. */
export const deleteGoods = (goodsId: Id) =>
  put<ApiResult>(path`seller/goods/${goodsId}/recycle`, { token: true })

/**
 * Takes the id for the path out of the body, which is why the type demands `goods_id`. A body with
 * `goods_id` 12 is put to `seller/goods/12`, and the id stays in the body too.
 */
export const editorGoods = <T extends { goods_id: Id }>(body: T) =>
  put<GoodsRecord>(path`seller/goods/${body.goods_id}`, { body, token: true, json: true })

/** Platform categories that a shop may apply for. The business type counts in edition `vek` only. */
export const getCategories = (parentId: Id = 0, saleBusinessTypeId?: Id) =>
  get<GoodsCategory[]>(isVek
    ? path`seller/goods/${parentId}/children/${saleBusinessTypeId}/4`
    : path`seller/goods/categories/${parentId}/children`, { token: true })

/**
 * Starts from parent 0 when no id is given. Unlike `addGoodsCategory` and `getCategories`, it uses
 * one path in both editions.
 */
export const getCategory = (parentId: Id = 0) =>
  get<GoodsCategory[]>(path`seller/goods/category/${parentId}/children`, { token: true })

/**
 * Needs the category alone, so it can be called before any goods exist; the edition makes no
 * difference here.
 */
export const getCategoryParams = (categoryId: Id) =>
  get<CategoryParamGroup[]>(path`seller/goods/category/${categoryId}/params`, { token: true })

export const getCategoryParamsShop = (categoryId: Id, goodsId?: Id) =>
  get<CategoryParamGroup[]>(paramsPath(categoryId, goodsId, 1), { token: true })

export const getCategoryParamsShopType2 = (categoryId: Id, goodsId?: Id) =>
  get<CategoryParamGroup[]>(paramsPath(categoryId, goodsId, 2), { token: true })

export const getCategorySkuList = (categoryId: Id, query?: object) =>
  get<CategorySpec[]>(path`seller/goods/categories/${categoryId}/specs`, { query, token: true })

export const getDraftGoodsList = (query?: object) =>
  get<ApiResult>('seller/goods/draft-goods', { query, token: true })

export const getGoodData = (goodsId: Id, query?: object) =>
  get<GoodsRecord>(path`seller/goods/${goodsId}`, { query, token: true })

/**
 * These are the shop's own categories, a different type from the `GoodsCategory` tree of the
 * platform.
 */
export const getGoodsCategoryList = () =>
  get<ShopCategory[]>('seller/shops/cats', { token: true })

/**
 * Also exported as `getRecycleGoodsList`. Both names send the same request, so it is the caller's
 * query that has to select binned goods.
 */
export const getGoodsList = (query: PageQuery) =>
  get<PageOfData<GoodsRecord>>('seller/goods', { query, token: true })

export const getGoodsNumStatistics = (query?: object) =>
  get<ApiResult<{ saleCount: number, offShelfCount: number, examineCount: number }>>('seller/goods/getGoodsNumStatistics', { query, token: true, json: true })

export const getGoodsSkuListSku = (goodsId: Id) =>
  get<ApiResult<AgencySaleSetting>>(path`seller/goods/agencySaleShop/agencySaleGoods/getGoodsSkuList/${goodsId}`, { query: { shop_params_id: goodsId }, token: true })

/**
 * Uses the path without `seller/` and answers `BuyerSku`; the seller's own SKU records come from
 * `getGoodsStockList`.
 */
export const getGoodsSkus = (goodsId: Id) =>
  get<BuyerSku[]>(path`goods/${goodsId}/skus`, { token: true })

export const getGoodsStockList = (goodsId: Id, query?: object) =>
  get<GoodsSkuRecord[]>(path`seller/goods/${goodsId}/skus`, { query, token: true })

/**
 * Reads the goods at the path without `seller/`, typed as an `ApiResult`, while `getGoodData`
 * answers the seller's bare `GoodsRecord`.
 */
export const getGoods_Data = (goodsId: Id, query?: object) =>
  get<ApiResult>(path`goods/${goodsId}`, { query, token: true })

/**
 * The type allows `null` for the rule, so callers must be ready for an address that has none.
 */
export const getObjectRule = (query: RuleAddress) =>
  get<ApiResult<ObjectRule | null>>('seller/objectRule/getObjectRule', { query, token: true, json: true })

/**
 * The first argument is ignored and only holds its place; filters belong in the second.
 */
export const getTplList = (_?: unknown, query?: object) =>
  get<ShipTemplate[]>('seller/shops/ship-templates', { query, token: true })

export const goodsDeliveryTimeList = (query?: object) =>
  get<ApiResult>('seller/goods/goodsDeliveryTime/goodsDeliveryTimeList', { query, token: true })

export const onShopGoods = (goodsId: Id, body?: object) =>
  put<ApiResult>(path`seller/goods/${goodsId}/on`, { body, token: true })

/**
 * Posts to the `paymentBond` endpoint; a change to the rule itself goes through
 * `updateObjectRule`.
 */
export const postObjectRule = (body: object) =>
  post<ApiResult>('seller/objectRule/paymentBond', { body, token: true, json: true })

/**
 * Rows are typed `unknown`, so a caller must narrow them before reading a field.
 */
export const queryShopGoodsCategoryApplyListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/goods/shopGoodsCategoryApply/queryShopGoodsCategoryApplyListByPage', { query, token: true, json: true })

export const queryShopParamsList = (query?: object) =>
  get<ApiResult<ShopParam[]>>('seller/shops/queryShopParamsList', { query, token: true, json: true })

export const queryUnitListByPage = (query: ListQuery) =>
  get<PageOfList<GoodsUnit>>('seller/unit/queryUnitListByPage', { query, token: true, json: true })

/**
 * The first argument is ignored but must be passed, since the required query comes second, as in
 * `shopTagList(undefined, query)`.
 */
export const shopTagList = (_: unknown, query: PageQuery) =>
  get<PageOfData<GoodsTag>>('seller/goods/tags', { query, token: true })

/**
 * Takes goods off sale, the counterpart of `onShopGoods` with the same arguments.
 */
export const underGoods = (goodsId: Id, body?: object) =>
  put<ApiResult>(path`seller/goods/${goodsId}/under`, { body, token: true })

export const updateAgentGoodsSku = (body: object) =>
  post<ApiResult>('seller/goods/agencySaleShop/agencySaleGoods/updateAgentGoodsSku', { body, token: true, json: true })

export const updateObjectRule = (body: ObjectRuleForm) =>
  post<ApiResult>('seller/objectRule/updateObjectRule', { body, token: true })

/**
 * Saves the description through an endpoint of its own, apart from the full save in `editorGoods`.
 */
export const updateShopDesc = (goodsId: Id, body: object) =>
  post<ApiResult>(path`seller/goods/updateIntro/${goodsId}`, { body, token: true, json: true })

export { getGoodsList as getRecycleGoodsList }
