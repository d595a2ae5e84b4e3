import { printerNew } from '@/api/accountRecordApi'
import { refusal, words } from './answer'
import { ask, toast } from './feedback'

/** Kinds of document, by which the back end picks the printer. */
export const PrintType = {
  Sale: 1,
  Delivery: 2,
  SaleReturn: 4,
  Purchase: 5,
  Exchange: 9,
  Transfer: 11,
  SaleOut: 45,
  TransferOut: 46,
  PurchaseIn: 47,
  ReturnIn: 48,
  ExchangeIn: 49,
  TransferIn: 50,
  OutHistory: 51,
  TransferOutHistory: 52,
  PurchaseInHistory: 53,
  ReturnInHistory: 54,
  ExchangeInHistory: 55,
  TransferInHistory: 56,
  DeliveryHistory: 57,
} as const

let printing = false

/** Asks, then has the document printed: one paper for one confirmation. */
export async function printFun(type: number, id: number | string, answered?: (answer: unknown) => void) {
  if (printing)
    return
  printing = true
  try {
    if (!await ask('确定打印吗?'))
      return
    const answer = await printerNew(type, id)
    answered?.(answer)
    const message = refusal(answer)
    toast(message || '打印成功', message ? 2000 : 1500)
  }
  catch (error) {
    toast(words(error))
  }
  finally {
    printing = false
  }
}
