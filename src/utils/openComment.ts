import { getIsComment } from '@/api/baseApi'

/** Whether the back end lets this shop list goods; some workbench entries depend on it. */
export const is_comment = async () => (await getIsComment()).marcket_auth
