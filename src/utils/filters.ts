import type { Amount } from './money'
import { getCarts } from '@/api/cartApi'
import { getOpenFunctionService } from '@/api/functionServiceApi'
import { getItem } from './cache'
import { total, yuan } from './money'
import { setTabBadge } from './tabBar'

export const unitPrice = (amount: Amount, prefix = '') => prefix + yuan(amount)

export const formatterSkuSpec = (list?: { spec_value?: string }[] | null) => (list ?? []).map(spec => spec.spec_value).filter(Boolean).join(' ')

export const receiptNames: Record<string, string> = { PAPER: '纸质发票', ELECTRO: '电子普通发票', VATOSPECIAL: '增值税专用发票' }
export const receiptType = (type?: string) => receiptNames[type ?? ''] ?? ''

export const secrecyMobile = (mobile?: string | number | null) => String(mobile ?? '').replace(/^(\d{3})\d{4}(\d{4})$/, '$1****$2')

/** The number of pieces in the cart, on tab item 3. */
export async function carNum() {
  const offline = getItem<{ num: number }[]>('noLoginCart') || []
  if (offline.length)
    return setTabBadge(3, String(total(offline, line => line.num)))
  const { cart_list } = await getCarts()
  setTabBadge(3, String(total(cart_list, shop => total(shop.sku_list, line => line.num))))
}

/** Is the enterprise's supply-chain service open? */
export async function isServerScm() {
  const { data } = await getOpenFunctionService({})
  return data?.[0]?.function_service_status_id === 2
}
