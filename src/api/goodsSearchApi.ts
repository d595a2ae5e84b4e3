import type { ApiResult } from '@/utils/answer'
import { get, post } from '@/utils/request'

export { getGoodsSkus as GoodsSku } from './goodsApi'

export const addGoodsList = (body: object) =>
  post<ApiResult>('trade/carts/sku', { body, token: true })

export const getGoodsList = (query?: object) =>
  get<ApiResult>('goods/search/queryGoodsListByPage', { query, token: true })
