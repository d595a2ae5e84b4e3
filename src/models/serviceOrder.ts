import type { ApiResult } from '@/utils/answer'
import { agreed } from '@/utils/answer'

/** The endpoints of service orders agree with 0 or with 200. */
export const accepted = (answer: ApiResult) => Number(answer?.code) === 200 ? answer : agreed(answer)

export const failureCauses = ['信用问题', '抵押问题']
