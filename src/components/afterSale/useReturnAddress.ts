import type { Ref } from 'vue'
import type { AfterSaleService, ReturnAddress } from '@/models/afterSale'
import { onShow } from '@dcloudio/uni-app'
import { computed, ref, shallowRef } from 'vue'
import { getAddressList, getShopAddressList } from '@/api/addressApi'
import { useAction } from '@/composables/useAction'
import { isVek } from '@/config/env'
import { addressOfWarehouse, preferredAddress, withoutRegion } from '@/models/afterSale'
import { session } from '@/store/session'
import { isServerScm } from '@/utils/filters'
import { handOff } from '@/utils/handOff'
import { open } from '@/utils/routes'

/** Where returned goods go: a warehouse when the shop keeps its stock here, else one of its addresses. */
export function useReturnAddress(service: Ref<AfterSaleService | undefined>) {
  const picked = handOff('updateAddressInfo')
  const chosen = shallowRef<ReturnAddress>()
  const offered = shallowRef<ReturnAddress[]>([])
  /** unknown until the answer comes */
  const toWarehouse = ref<boolean>()
  const address = computed(() => chosen.value ?? preferredAddress(offered.value, service.value?.return_addr_id))

  let asked: Promise<boolean> | undefined

  async function load() {
    asked = isVek ? Promise.resolve(false) : isServerScm().catch(() => false)
    toWarehouse.value = await asked
    offered.value = toWarehouse.value
      ? (await getShopAddressList(session.shopId)).map(addressOfWarehouse)
      : await getAddressList()
  }

  let choosing = false
  // an early tap waits: an address of the other kind would be sent as a warehouse
  const { run: choose } = useAction(async () => {
    const route = await asked ? 'mine-module/addressSales' : 'mine-module/address'
    picked.clear()
    choosing = true
    return open(route, { from: 'checkout' })
  })
  onShow(() => {
    const address = choosing && picked.take()
    if (address)
      chosen.value = withoutRegion(address)
    choosing = false
  })

  return { address, toWarehouse, load: () => load().catch(() => {}), choose }
}
