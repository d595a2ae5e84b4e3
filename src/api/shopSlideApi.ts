/*
 * Loads, saves and deletes the slides of a shop. A save sends the full list, so to change one
 * slide the caller sends it together with those to be kept.
 */
import type { Id } from '@/models/common'
import type { ShopSlide } from '@/models/shop'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, put } from '@/utils/request'

export const delShopSlide = (sildeId: Id, query?: object) =>
  del<ApiResult>(path`seller/shops/sildes/${sildeId}`, { query, token: true })

/**
 * Takes the bare client type and wraps it into the query itself.
 */
export const getShopSlideList = (client_type: string) =>
  get<ShopSlide[]>('seller/shops/sildes', { query: { client_type }, token: true })

/** Replaces the whole list of slides. */
export const saveShopSlide = (slides: ShopSlide[]) =>
  put<{ operator?: string }>('seller/shops/sildes', { body: slides, token: true, json: true })
