/*
 * Sends feedback with the same body to one of two endpoints: the seller one in edition `vek`, the
 * general one otherwise.
 */
import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { isVek } from '@/config/env'
import { post } from '@/utils/request'

interface Feedback { feedback_type_id: Id, feedback_content: string, feedback_picture_urls?: string, contact_number?: string }

export const addfeedback = (body: Feedback) =>
  post<ApiResult>(isVek ? 'seller/feedback/addFeedback' : 'feedback/addFeedback', { body, token: true })
