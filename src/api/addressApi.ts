import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const addAddress = (body: object) =>
  post<ApiResult>('seller/shop/address', { body, token: true, json: true })

export const deleteAddress = (addrId: Id) =>
  del<ApiResult>(path`seller/shop/address/${addrId}`, { token: true })

export const editAddress = (addrId: Id, body: object) =>
  put<ApiResult>(path`seller/shop/address/${addrId}`, { body, token: true })

export const getAddressDetail = (addrId: Id) =>
  get<ApiResult>(path`seller/shop/address/${addrId}`, { token: true })

export const getAddressList = () =>
  get('seller/shop/addresses', { token: true })

export const getAreas = (id: Id) =>
  get<ApiResult>(path`/base/regions/${id}/children`)

export const getRegion = (address: string) =>
  get<ApiResult>(path`regions/getRegion/${address}`, { token: true })

export const getShopAddressList = (shopId: Id) =>
  get(path`seller/shop/warehouseInfoList/${shopId}`, { token: true })

export const setDefaultAddress = (addrId: Id) =>
  put<ApiResult>(path`seller/shop/address/${addrId}/default`, { token: true })
