import type { Area } from '../demo'
import { account } from './account'
import { addressArea } from './addresses'
import { afterSalesArea } from './afterSales'
import { system } from './system'

/** One file an area; the first that registers a path answers it. */
export const areas: Area[] = [system, account, afterSalesArea, addressArea]
