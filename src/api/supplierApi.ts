import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addSupplier = (body: object) =>
  post<ApiResult>('seller/scm/base/supplier/addSupplier', { body, token: true, json: true })

export const delSupplier = (supplierId: Id) =>
  post<ApiResult>(path`seller/scm/base/supplier/delSupplier/${supplierId}`, { token: true })

export const getSupplierInfo = (supplierId: Id) =>
  get<ApiResult>(path`seller/scm/base/supplier/getSupplierInfo/${supplierId}`, { token: true })

export const querySupplierListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/base/supplier/querySupplierListByPage', { query, token: true })

export const updateSupplier = (body: object) =>
  post<ApiResult>('seller/scm/base/supplier/updateSupplier', { body, token: true, json: true })
