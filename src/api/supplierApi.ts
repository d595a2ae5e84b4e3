/*
 * Sends the calls that create, read, change, page through and delete supplier records, each with
 * the token option set. Adding and updating send the record as JSON, while reading one and
 * deleting put the supplier's id into the path and send no body.
 */
import type { Id, ListQuery } from '@/models/common'
import type { SupplierRecord } from '@/models/shop'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

/**
 * The body is typed without supplier_id, which updateSupplier requires.
 */
export const addSupplier = (body: Omit<SupplierRecord, 'supplier_id'>) =>
  post<ApiResult>('seller/scm/base/supplier/addSupplier', { body, token: true, json: true })

export const delSupplier = (supplierId: Id) =>
  post<ApiResult>(path`seller/scm/base/supplier/delSupplier/${supplierId}`, { token: true })

export const getSupplierInfo = (supplierId: Id) =>
  get<ApiResult<SupplierRecord>>(path`seller/scm/base/supplier/getSupplierInfo/${supplierId}`, { token: true })

export const querySupplierListByPage = (query: ListQuery) =>
  get<PageOfList<SupplierRecord>>('seller/scm/base/supplier/querySupplierListByPage', { query, token: true })

export const updateSupplier = (body: SupplierRecord) =>
  post<ApiResult>('seller/scm/base/supplier/updateSupplier', { body, token: true, json: true })
