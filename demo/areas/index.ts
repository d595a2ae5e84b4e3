import type { Area } from '../demo'
import { account } from './account'
import { afterSalesArea } from './afterSales'
import { cartArea } from './cart'
import { cashier } from './cashier'
import { categoriesArea } from './categories'
import { goodsTab } from './goodsTab'
import { home } from './home'
import { ordersArea } from './orders'
import { printers } from './printers'
import { regions } from './regions'
import { shopOpening } from './shopOpening'
import { system } from './system'
import { uploads } from './uploads'
import { workbench } from './workbench'

/** One file an area; the first that registers a path answers it. */
export const areas = (): Area[] => [
  system,
  account,
  afterSalesArea,
  cartArea,
  cashier,
  categoriesArea,
  goodsTab,
  home,
  ordersArea,
  printers,
  regions,
  shopOpening,
  uploads,
  workbench,
]
