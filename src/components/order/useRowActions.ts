/*
 * Maps each action of an order's row to what a tap on it does. Some actions open a page, some send
 * a request at once through the shared `act`, and those that need an amount fill `question`, whose
 * `send` gets the amount. Requests and questions both carry the list's `refresh` as their
 * follow-up.
 */
import type { AmountQuestion } from './AmountDialog.vue'
import type { OrderRow } from '@/models/order'
import { ref } from 'vue'
import { cancelOrders, editorOrderPrice, handleCollectMoney, setDeliveryPrice, updateOrderStatus, updatePaymentStatus } from '@/api/order'
import { useAction } from '@/composables/useAction'
import { sp_code } from '@/config/env'
import { OrderState, RowAction, rowActions } from '@/models/order'
import { useInventoryOpen } from './useInventoryOpen'

interface List {
  refresh: () => unknown
  openPage: (route: string, query: Record<string, unknown>) => unknown
}

/** The buttons of an order's row: which ones it shows, and what each does. The page draws an `AmountDialog` for `question`. */
export function useRowActions(list: List) {
  const question = ref<AmountQuestion>()
  // Registers a page hook, so this composable has to be called during a page's setup.
  const inventoryOpen = useInventoryOpen()

  // Every question gets the same `then`, so callers leave it out.
  const ask = (asked: Omit<AmountQuestion, 'then'>) => question.value = { ...asked, then: list.refresh }
  // one for all of them: an order that is being taken can't be declined meanwhile
  const { run: act, busy } = useAction<[send: () => Promise<unknown>, question: string], unknown>(send => send(), {
    confirm: (_, question) => question,
    done: '操作成功',
    then: list.refresh,
  })
  // Binds a request to the row only when tapped; the optional text is what `act` asks for
  // confirmation.
  const sending = (send: (row: OrderRow) => Promise<unknown>, question = '') => (row: OrderRow) => act(() => send(row), question)

  // The `Record` type demands a handler for every `RowAction`, so a new action fails the type
  // check until it has one here.
  const run: Record<RowAction, (row: OrderRow) => unknown> = {
    [RowAction.Details]: ({ sn }) => list.openPage('order-module/order-details/order-details', { data: sn }),
    [RowAction.Take]: sending(({ sn }) => updateOrderStatus(sn)),
    [RowAction.Decline]: sending(({ sn }) => cancelOrders(sn)),
    // A freight of 0 is kept as the amount offered; only null or undefined becomes an empty field.
    [RowAction.Freight]: ({ sn, shipping_amount }) => ask({
      title: '运费计算',
      label: '运费金额：',
      amount: shipping_amount ?? '',
      // The freight and the Confirmed status travel in one request.
      send: shipping_price => setDeliveryPrice(sn, { order_status: OrderState.Confirmed, shipping_price }),
    }),
    [RowAction.Offline]: ({ order_id, order_amount }) => ask({
      title: '填写金额',
      label: '商品金额：',
      amount: order_amount,
      confirm: '发货',
      send: money => updatePaymentStatus({ order_id, payment: 'OFFLINE', money }),
    }),
    [RowAction.Online]: sending(({ order_id }) => updatePaymentStatus({ order_id, payment: 'ONLINE', money: '' })),
    [RowAction.Discount]: ({ sn, order_amount }) => ask({
      title: '订单优惠',
      label: '优惠后付款金额：',
      amount: order_amount,
      send: order_price => editorOrderPrice(sn, { order_price }),
    }),
    [RowAction.Collect]: sending(({ sn, order_amount }) => handleCollectMoney(sn, order_amount), '是否确认收款？'),
    [RowAction.Ship]: ({ sn }) => list.openPage('order-module/order-details/await_deliverGoods', { sn }),
  }

  // Reads `inventoryOpen` on each call, so a template that calls `actionsOf` draws the buttons
  // again once the answer is in.
  return { question, busy, run, actionsOf: (row: OrderRow) => rowActions(row, sp_code, inventoryOpen.value) }
}
