/*
 * Handles complaints about a shop's orders: the list, one complaint, its flow of steps, and the
 * seller's actions of appealing, adding a message and asking for arbitration. The actions are PUT
 * requests on the complaint's own path and differ in its last part. Appeal and message carry their
 * text in the query, not in a body.
 */
import type { Id, PageQuery } from '@/models/common'
import type { ComplaintFlowStep, ComplaintRecord } from '@/models/order'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, put } from '@/utils/request'

/** Asks the platform to decide. */
export const arbitrationProcess = (id: Id) =>
  put<ApiResult>(path`seller/trade/order-complains/${id}/to-arbitration`, { token: true })

export const getComplainDetail = (id: Id) =>
  get<ComplaintRecord>(path`seller/trade/order-complains/${id}`, { token: true })

export const getComplainList = (query: PageQuery) =>
  get<PageOfData<ComplaintRecord>>('seller/trade/order-complains', { query, token: true })

export const getComplaintFlow = (id: Id) =>
  get<ComplaintFlowStep[]>(path`seller/trade/order-complains/${id}/flow`, { token: true })

/** Adds a message to the complaint's conversation. */
export const initiationSession = (id: Id, query: { dialogue: string }) =>
  put<ApiResult>(path`seller/trade/order-complains/${id}/communication`, { query, token: true })

/**
 * `complaint_images` is a single string, so a caller with several pictures has to join them first.
 */
export const submitAppeal = (id: Id, query: { appeal_content: string, complaint_images: string }) =>
  put<ApiResult>(path`seller/trade/order-complains/${id}/appeal`, { query, token: true })
