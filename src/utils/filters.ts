/*
 * Turns raw values into display text, and asks the server for the cart's contents and an
 * enterprise's service. The text helpers take missing input and give back an empty text or, for
 * prices, whatever `yuan` makes of it. `carNum` returns nothing: its result is the tab badge,
 * which follows the session's user.
 */
import type { Amount } from './money'
import { getCarts } from '@/api/cartApi'
import { getOpenFunctionService } from '@/api/functionServiceApi'
import { linesOf } from '@/models/cart'
import { isOpened } from '@/models/warehouse'
import { session } from '@/store/session'
import { getItem, Keys } from './cache'
import { total, yuan } from './money'
import { setTabBadge } from './tabBar'

export const unitPrice = (amount: Amount, prefix = '') => prefix + yuan(amount)

/**
 * Specs without a value are left out, so "red", nothing and "XL" give "red XL" with a single
 * space.
 */
export const formatterSkuSpec = (list?: { spec_value?: string }[] | null) => (list ?? []).map(spec => spec.spec_value).filter(Boolean).join(' ')

export const receiptNames: Record<string, string> = { PAPER: '纸质发票', ELECTRO: '电子普通发票', VATOSPECIAL: '增值税专用发票' }
export const receiptType = (type?: string) => receiptNames[type ?? ''] ?? ''

/**
 * 13812345678 becomes 138****5678; text of any other shape than eleven digits comes back
 * unchanged.
 */
export const secrecyMobile = (mobile?: string | number | null) => String(mobile ?? '').replace(/^(\d{3})\d{4}(\d{4})$/, '$1****$2')

/** The number of pieces in the cart, on tab item 3. Signed in, only the server's cart counts. */
export async function carNum() {
  // A failed read gives `undefined`, not an empty list, so the badge keeps its earlier count.
  const lines = session.user
    ? await getCarts().then(linesOf, () => undefined)
    : getItem<{ num: number }[]>(Keys.noLoginCart) || []
  if (lines)
    setTabBadge(3, String(total(lines, line => line.num)))
}

/** Is the enterprise's supply-chain service open? */
export async function isServerScm() {
  // Only the first entry of the answer decides.
  const { data } = await getOpenFunctionService({})
  return isOpened(data?.[0])
}
