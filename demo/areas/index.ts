import type { Area } from '../demo'
import { account } from './account'
import { afterSalesArea } from './afterSales'
import { ordersArea } from './orders'
import { system } from './system'
import { workbench } from './workbench'

/** One file an area; the first that registers a path answers it. */
export const areas = (): Area[] => [
  system,
  account,
  workbench,
  ordersArea,
  afterSalesArea,
]
