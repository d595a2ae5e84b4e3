/*
 * Pins the wallet sums, the short money format and the choice of the wallet to withdraw from, with
 * amounts as strings and as numbers.
 */
import { expect, it } from 'vitest'
import { inWan } from '@/utils/money'
import { walletToDraw, walletTotals } from './wallet'

const wallet = (account_balance: string | number, freezing_account_balance?: string) => ({ account_id: 1, account_type_id: 8, account_balance, freezing_account_balance })

it('adds all wallets and what is owed on credit', () => {
  const totals = walletTotals({
    walletList: [wallet('8000.10', '3000.20'), wallet(4000.2)],
    shopCreditAccount: [{ micropay_limit: '5000', account_balance: 1200 }],
  })
  // 8000.10 + 4000.2 gives 12000.3, and 3000.20 frozen leaves 9000.1; a limit of 5000 with 1200
  // left means 3800 owed.
  expect(totals).toEqual({ balance: 12000.3, frozen: 3000.2, withdrawable: 9000.1, owed: 3800 })
  // 1 less 5 would be -4, so the sum stops at 0.
  expect(walletTotals({ walletList: [wallet(1, '5')] }).withdrawable).toBe(0)
  expect(walletTotals()).toEqual({ balance: 0, frozen: 0, withdrawable: 0, owed: 0 })
})

it('shows a sum above ten thousand in 万', () => {
  expect([10000, '12345.6', 0].map(inWan)).toEqual(['10000.00', '1.23万', '0.00'])
})

it('withdraws from the default wallet, or the first, once one of them is verified', () => {
  const wallets = [{ ...wallet('5'), account_id: 1 }, { ...wallet('7'), account_id: 2, is_authentication: 1 as const }]
  // Wallet 1 is chosen though only wallet 2 is verified: the check covers the list, not the chosen
  // wallet.
  expect(walletToDraw(wallets)).toMatchObject({ account_id: 1, money: '5' })
  expect(walletToDraw([wallets[0], { ...wallets[1], is_default: 1 }])).toEqual({ money: '7', auth: 1, account_id: 2, accountTypeId: 8 })
  expect(walletToDraw([wallets[0]])).toBeUndefined()
})
