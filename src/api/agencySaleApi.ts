/*
 * Calls for selling other shops' goods: a shop's application to do so, the goods on offer, and the
 * applications for single goods. Two kinds of application run side by side: `agencySaleShopApply`
 * paths concern the shop as a seller, `goodsSupplierApply` paths concern particular goods. All
 * calls send the token and ask for JSON. Lists come in two shapes, `PageOfList` and `PageOfData`,
 * so a screen cannot swap one call for another without reading the answer differently.
 */
import type { Id, ListQuery, PageQuery } from '@/models/common'
import type { AgencySaleGoods, BrandRecord, GoodsSupplierApply } from '@/models/goods'
import type { ApiResult, PageOfData, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

/** `approve_state_id`: 1 submitted, 2 approved, 3 refused */
interface AgencyApplication { approve_state_id: number, apply_phone: string }
interface AgentEnterprise { enterprise_name: string, landline_number: string, enterprise_logo?: string }

/** The answer's `data` has a `code` and `msg` of its own. */
export const addAgencySaleShopApply = (body: object) =>
  post<ApiResult<Partial<ApiResult>>>('seller/agencySaleShop/agencySaleShopApply/addAgencySaleShopApply', { body, token: true, json: true })

/**
 * Applies for one product by its `goods_id`; `agentGoods` below takes a list of ids instead.
 */
export const addGoodsSupplierApply = (body: { goods_id: Id }) =>
  post<ApiResult>('seller/goods/agencySaleShop/goodsSupplierApply/addGoodsSupplierApply', { body, token: true, json: true })

export const agentGoods = (body: { goods_ids: Id[] }) =>
  post<ApiResult>('seller/goods/agencySaleShop/goodsSupplierApply/agentGoods', { body, token: true, json: true })

/** The shop's application to sell for others, if it ever sent one. */
export const checkLoginApplyStatus = (query?: object) =>
  get<ApiResult<AgencyApplication | null>>('seller/agencySaleShop/agencySaleShopApply/checkLoginApplyStatus', { query, token: true, json: true })

/**
 * The id in the path is all the server is told, as no body is passed.
 */
export const deleteAgentGoods = (id: Id) =>
  post<ApiResult>(path`seller/goods/agencySaleShop/goodsSupplierApply/deleteAgentGoods/${id}`, { token: true, json: true })

/**
 * The path has no `seller/` prefix, unlike most of its neighbours, and the page comes as
 * `PageOfData`.
 */
export const getBrandsData = (query: PageQuery) =>
  get<PageOfData<BrandRecord>>('goods/brands', { query, token: true, json: true })

export const getEnterpriseInfoByUserId = () =>
  get<ApiResult<AgentEnterprise>>('seller/agencySaleShop/agencySaleShopApply/getEnterpriseInfoByUserId', { token: true, json: true })

/**
 * No type is given for `data`, so callers have to state or check its shape themselves.
 */
export const getsharedSalesmanList = (query?: object) =>
  get<ApiResult>('seller/agencySaleShop/agencySaleShopApply/queryAgencySaleShopListByPage', { query, token: true, json: true })

export const queryGoodsListByPage = (query: ListQuery) =>
  get<PageOfList<AgencySaleGoods>>('seller/goods/agencySaleShop/agencySaleGoods/queryGoodsListByPage', { query, token: true, json: true })

/** Applications of others for this shop's goods. */
export const queryGoodsSupplierApplyListByPage = (query: ListQuery) =>
  get<PageOfList<GoodsSupplierApply>>('seller/goods/agencySaleShop/goodsSupplierApply/queryGoodsSupplierApplyListByPage', { query, token: true, json: true })

/** This shop's own applications. */
export const queryGoodsSupplierApplyListForMeByPage = (query: ListQuery) =>
  get<PageOfList<GoodsSupplierApply>>('seller/goods/agencySaleShop/goodsSupplierApply/queryGoodsSupplierApplyListForMeByPage', { query, token: true, json: true })

/**
 * The application is found by phone number, not by id: the `apply_phone` that
 * `checkLoginApplyStatus` returns has the matching type. It is sent as a GET with the number in
 * the path.
 */
export const revokeApplyByPhone = (applyPhone: string) =>
  get<ApiResult>(path`agencySaleShop/agencySaleShopApply/revokeApplyByPhone/${applyPhone}`, { token: true, json: true })

/**
 * `body` is a plain `object`, so the compiler does not check its fields; the caller must supply
 * what the endpoint expects.
 */
export const updateGoodsSupplierApplyStatus = (body: object) =>
  post<ApiResult>('seller/goods/agencySaleShop/goodsSupplierApply/updateGoodsSupplierApplySates', { body, token: true, json: true })
