/*
 * Calls for the shop's addresses, and for the regions and warehouses that address forms choose
 * from. Ids and texts are put into paths with the `path` tag, which escapes them: 上海/1# stays a
 * single path segment.
 */
import type { Id } from '@/models/common'
import type { GeoResult, RegionNode, ShopAddress } from '@/models/region'
import type { WarehouseRecord } from '@/models/warehouse'
import type { ApiResult } from '@/utils/answer'
import { session } from '@/store/session'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

/** Saves an address: a new one, or that of `addr_id`. */
export const addAddress = (body: Partial<ShopAddress>) =>
  post<ApiResult>('seller/shop/address', { body, token: true, json: true })

export const deleteAddress = (addrId: Id) =>
  del<ApiResult>(path`seller/shop/address/${addrId}`, { token: true })

/**
 * Unlike `addAddress`, this names the address in the path and sends the body as a form, since
 * `json` is not set.
 */
export const editAddress = (addrId: Id, body: object) =>
  put<ApiResult>(path`seller/shop/address/${addrId}`, { body, token: true })

/**
 * Reads answer with the record or list itself, while the calls that change an address answer with
 * an `ApiResult`.
 */
export const getAddressDetail = (addrId: Id) =>
  get<ShopAddress>(path`seller/shop/address/${addrId}`, { token: true })

export const getAddressList = () =>
  get<ShopAddress[]>('seller/shop/addresses', { token: true })

/**
 * Asks for one level only, so a region picker calls it again with the id of the chosen node.
 */
export const getAreas = (id: Id) =>
  get<RegionNode[]>(path`/base/regions/${id}/children`)

/** Applicants without a token ask it too. */
export const getRegion = (address: string) =>
  get<ApiResult<GeoResult>>(path`regions/getRegion/${address}`, { token: Boolean(session.accessToken) })

/** The shop's warehouses, which take returns too. */
export const getShopAddressList = (shopId: Id) =>
  get<WarehouseRecord[]>(path`seller/shop/warehouseInfoList/${shopId}`, { token: true })

export const setDefaultAddress = (addrId: Id) =>
  put<ApiResult>(path`seller/shop/address/${addrId}/default`, { token: true })
