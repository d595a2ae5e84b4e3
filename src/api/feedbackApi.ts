import type { ApiResult } from '@/utils/answer'
import { isVek } from '@/config/env'
import { post } from '@/utils/request'

export const addfeedback = (body: object) =>
  post<ApiResult>(isVek ? 'seller/feedback/addFeedback' : 'feedback/addFeedback', { body, token: true })
