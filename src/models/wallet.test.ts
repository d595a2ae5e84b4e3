import { expect, it } from 'vitest'
import { inWan } from '@/utils/money'
import { walletTotals } from './wallet'

const wallet = (account_balance: string | number, freezing_account_balance?: string) => ({ account_id: 1, account_type_id: 8, account_balance, freezing_account_balance })

it('adds all wallets and what is owed on credit', () => {
  const totals = walletTotals({
    walletList: [wallet('8000.10', '3000.20'), wallet(4000.2)],
    shopCreditAccount: [{ micropay_limit: '5000', account_balance: 1200 }],
  })
  expect(totals).toEqual({ balance: 12000.3, frozen: 3000.2, withdrawable: 9000.1, owed: 3800 })
  expect(walletTotals({ walletList: [wallet(1, '5')] }).withdrawable).toBe(0)
  expect(walletTotals()).toEqual({ balance: 0, frozen: 0, withdrawable: 0, owed: 0 })
})

it('shows a sum above ten thousand in 万', () => {
  expect([10000, '12345.6', 0].map(inWan)).toEqual(['10000.00', '1.23万', '0.00'])
})
