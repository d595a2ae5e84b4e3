import type { PushData } from '@/platform/push'
import { memberLogout, saveUserAppEquipmentNo } from '@/api/shopAccountApi'
import { isVek } from '@/config/env'
import { Mode } from '@/models/account'
import { clearPushBadge, pushClientId } from '@/platform/push'
import { isIos, setIconBadge } from '@/platform/runtime'
import { session } from '@/store/session'
import { open } from './routes'
import { changeAppBottomMenu } from './tabBar'

interface PushRoute { url: string, query?: Record<string, unknown>, mode?: Mode, id?: string }

const orderTab: PushRoute = { url: 'pages/newsOrder/orderNews', mode: Mode.Shop }
const afterSales: PushRoute = { url: 'pages/newsOrder/orderAfter', mode: Mode.Shop }
const stockIn: PushRoute = { url: 'workbench_module/reservation/list', mode: Mode.Enterprise }
const returns: PushRoute = { url: 'workbench_module/return-order/list', mode: Mode.Enterprise }

/** The page that each `sendType` opens, and the mode that the page belongs to. `id` names the query field of the payload's id. */
export const pushRouteTable: Record<number, PushRoute> = {
  61: orderTab,
  63: { url: 'order-module/order-details/order_details_return', mode: Mode.Shop, id: 'sn' },
  65: orderTab,
  67: orderTab,
  68: afterSales,
  70: afterSales,
  71: afterSales,
  72: { url: 'goods_module/goods_Management', mode: Mode.Shop },
  73: { url: 'workbench_module/productDetail', query: { id: 2, index: 1, state: 2 }, mode: Mode.Enterprise },
  74: { url: 'pages/workbench/applicationService', mode: Mode.Enterprise },
  75: { url: 'pages/workbench/applicationService' },
  77: stockIn,
  78: stockIn,
  79: returns,
  80: returns,
}

function payloadOf({ payload, aps }: PushData): { sendType?: number | string, id?: string | number } | undefined {
  try {
    let record: unknown = payload
    // iOS delivers the JSON text of a JSON text
    for (let texts = aps ? 2 : 1; typeof record === 'string' && record && texts; texts--)
      record = JSON.parse(record)
    return record && typeof record === 'object' ? record : undefined
  }
  catch {
    return undefined
  }
}

export const pushClient = {
  /** Opens the page that a push message is about, in the mode and tab layout that the page needs. */
  pushLink(data: PushData) {
    const message = payloadOf(data ?? {})
    const route = pushRouteTable[Number(message?.sendType)]
    if (!message || !route)
      return
    if (route.mode) {
      session.setMode(route.mode)
      changeAppBottomMenu()
    }
    this.clearIOS()
    void open(route.url, route.id ? { [route.id]: message.id ?? '' } : route.query)
  },

  clearIOS() {
    if (!isIos())
      return
    setIconBadge(0)
    clearPushBadge()
  },

  /** After sign-in: tells the back end which phone to push to. Sign-in doesn't wait for it. */
  async loginSaveClient() {
    if (isVek)
      return
    try {
      await saveUserAppEquipmentNo(await pushClientId())
    }
    catch {
      console.warn('no push messages for this sign-in')
    }
  },

  /** At sign-out; nothing waits for it. */
  loginOut() {
    if (!isVek)
      memberLogout().catch(() => {})
  },
}
