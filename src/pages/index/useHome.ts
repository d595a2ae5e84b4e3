import { computed, ref, watch } from 'vue'
import { getOpenFunctionService } from '@/api/functionServiceApi'
import { getShopSaleBusinessCostSet, getshopsInfo } from '@/api/shopAccountApi'
import { useLoad } from '@/composables/useLoad'
import { useEachShow } from '@/composables/useTabPage'
import { isVek } from '@/config/env'
import { Role } from '@/models/account'
import { isOpened } from '@/models/warehouse'
import { session } from '@/store/session'
import { getItem, setItem } from '@/utils/cache'

/** The order and goods pages read these without asking for them. */
async function keepSaleTypes() {
  const shopId = session.shopId
  const { data } = await getShopSaleBusinessCostSet(shopId)
  if (data && shopId === session.shopId)
    session.setSaleTypes(data.objectSaleBusinessCostSetVOS ?? [])
}

/** What the home tab knows of the shop before any figure: its name, services, and whether it may trade. */
export function useHome() {
  const shopLoad = useLoad(getshopsInfo)
  const serviceLoad = useLoad(() => getOpenFunctionService({}))
  const guiding = ref(false)
  const asking = ref(false)

  // after a switch the answer about the shop before is still here
  const shop = computed(() => String(shopLoad.value.value?.shop_id) === String(session.shopId) ? shopLoad.value.value : undefined)
  const owes = computed(() => Boolean(shop.value) && Number(shop.value!.is_pay_bond) !== 1)
  const services = computed(() => serviceLoad.value.value && (serviceLoad.value.value.data ?? []))
  watch(() => session.shopId, () => serviceLoad.value.value = undefined)

  const hasStock = computed(() => isOpened(services.value?.[0]))
  /** Who works in the enterprise needs a way back to the shops, keepers excepted. Undefined until the services are known. */
  const canSwitch = computed(() => session.inShop ? Number(session.founder) === 1 && (services.value && hasStock.value) : Number(session.role) !== Role.Keeper)

  /** Points to the switch, once for each member on this phone. */
  const tip = ref(false)
  watch(canSwitch, (can) => {
    const key = `servicesTip ${session.user?.uname}`
    if (!can || !session.inShop || getItem(key))
      return
    setItem(key, 1)
    tip.value = true
  })

  async function checkDeposit() {
    await shopLoad.load()
    asking.value = owes.value
  }
  function endGuide() {
    guiding.value = false
    void checkDeposit()
  }

  useEachShow(() => {
    guiding.value = session.firstSignIn && !isVek
    if (guiding.value)
      session.doneFirstSignIn()
    else void checkDeposit()
    void serviceLoad.load()
    keepSaleTypes().catch(() => {})
  })

  return { shop, owes, asking, services, serviceLoad, canSwitch, tip, guiding, endGuide }
}
