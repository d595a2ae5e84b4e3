import type { Id } from '@/models/common'
import type { ApiResult, PageOfData, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addAgencySaleShopApply = (body: object) =>
  post<ApiResult>('seller/agencySaleShop/agencySaleShopApply/addAgencySaleShopApply', { body, token: true, json: true })

export const addGoodsSupplierApply = (body: object) =>
  post<ApiResult>('seller/goods/agencySaleShop/goodsSupplierApply/addGoodsSupplierApply', { body, token: true, json: true })

export const agentGoods = (body: object) =>
  post<ApiResult>('seller/goods/agencySaleShop/goodsSupplierApply/agentGoods', { body, token: true, json: true })

export const checkLoginApplyStatus = (query?: object) =>
  get<ApiResult>('seller/agencySaleShop/agencySaleShopApply/checkLoginApplyStatus', { query, token: true, json: true })

export const deleteAgentGoods = (id: Id) =>
  post<ApiResult>(path`seller/goods/agencySaleShop/goodsSupplierApply/deleteAgentGoods/${id}`, { token: true, json: true })

export const getBrandsData = (query?: object) =>
  get<PageOfData<unknown>>('goods/brands', { query, token: true, json: true })

export const getEnterpriseInfoByUserId = () =>
  get<ApiResult>('seller/agencySaleShop/agencySaleShopApply/getEnterpriseInfoByUserId', { token: true, json: true })

export const getsharedSalesmanList = (query?: object) =>
  get<ApiResult>('seller/agencySaleShop/agencySaleShopApply/queryAgencySaleShopListByPage', { query, token: true, json: true })

export const queryGoodsListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/goods/agencySaleShop/agencySaleGoods/queryGoodsListByPage', { query, token: true, json: true })

export const queryGoodsSupplierApplyListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/goods/agencySaleShop/goodsSupplierApply/queryGoodsSupplierApplyListByPage', { query, token: true, json: true })

export const queryGoodsSupplierApplyListForMeByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/goods/agencySaleShop/goodsSupplierApply/queryGoodsSupplierApplyListForMeByPage', { query, token: true, json: true })

export const revokeApplyByPhone = (applyPhone: string) =>
  get<ApiResult>(path`agencySaleShop/agencySaleShopApply/revokeApplyByPhone/${applyPhone}`, { token: true, json: true })

export const updateGoodsSupplierApplyStatus = (body: object) =>
  post<ApiResult>('seller/goods/agencySaleShop/goodsSupplierApply/updateGoodsSupplierApplySates', { body, token: true, json: true })
