import { onShow } from '@dcloudio/uni-app'
import { ref } from 'vue'
import { session } from '@/store/session'
import { isServerScm } from '@/utils/filters'

/**
 * Shops with the inventory service ship from there. Until it is known, nobody is offered to
 * ship twice. A question that failed is asked again when the page shows: tabs live for days.
 */
export function useInventoryOpen() {
  const open = ref(true)
  let known: unknown

  onShow(async () => {
    const shop = session.shopId
    if (known === shop)
      return
    open.value = true
    const answer = await isServerScm().catch(() => undefined)
    if (answer === undefined || shop !== session.shopId)
      return
    open.value = answer
    known = shop
  })
  return open
}
