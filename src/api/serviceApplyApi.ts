/*
 * Serves applicants and visitors: it files applications and enquiries and reads adverts and
 * business types. Most of these requests set no `token` option, so they do not depend on a
 * signed-in member; the one exception decides it at each call from the current session.
 */
import type { Id } from '@/models/common'
import type { AdvertRecord, DowCenterApplyRecord, SaleBusinessOffer } from '@/models/shop'
import type { ApiResult } from '@/utils/answer'
import { session } from '@/store/session'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

/** An applicant may have no token yet; a refusal must not lead to the sign-in page then. */
export const addDowCenterApplyRecord = (body: DowCenterApplyRecord) =>
  post<ApiResult>('seller/member/dowCenterApplyRecord/addDowCenterApplyRecord', { body, token: Boolean(session.accessToken), json: true })

export const addMemberAsk = (body: { contact_person: string, contact_phone: string, content: string, ask_type_id: Id }) =>
  post<ApiResult>('seller/member/memberAsk/addMemberAsk', { body, json: true })

export const getDowCenterApplyRecord = (id: Id) =>
  get<ApiResult<DowCenterApplyRecord>>(path`seller/member/dowCenterApplyRecord/getDowCenterApplyRecord/${id}`, { json: true })

/**
 * Takes no page number in spite of its name: the area code is the sole criterion and the answer is
 * typed as a plain array.
 */
export const queryAdvertListByPage = (query: { advertAreaCode: string }) =>
  get<ApiResult<AdvertRecord[]>>('advert/queryAdvertByCode', { query })

export const querySaleBusinessTypeList = () =>
  get<ApiResult<SaleBusinessOffer>>('seller/member/saleBusinessType/querySaleBusinessTypeList', { json: true })
