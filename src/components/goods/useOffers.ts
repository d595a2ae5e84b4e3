import type { BuyerSku } from '@/models/goods'
import type { Offer } from '@/models/goodsSpecs'
import { computed, ref } from 'vue'
import { cartLine, hasValue, isMultiUnit, offersOf, specGroups } from '@/models/goodsSpecs'

/** The SKUs of one goods behind tabs of their specification values, each with a quantity. */
export function useOffers(skus: () => BuyerSku[]) {
  const group = ref(0)
  const tab = ref(0)
  const nums = ref<Record<string, number>>({})

  const groups = computed(() => specGroups(skus()))
  const values = computed(() => groups.value[group.value]?.values ?? [])
  const offers = computed(() => offersOf(skus()))
  const multi = computed(() => isMultiUnit(skus()))

  const keyOf = ({ sku, unit }: Offer) => `${sku.sku_id}/${unit.unit_id}`
  const numOf = (offer: Offer) => nums.value[keyOf(offer)] ?? 0
  const chosen = computed(() => offers.value.filter(offer => numOf(offer) > 0))

  return {
    groups,
    group,
    tab,
    value: computed(() => values.value[tab.value]),
    tabs: computed(() => values.value.map(value => ({
      name: value.spec_value,
      count: multi.value ? 0 : chosen.value.filter(offer => hasValue(offer.sku, value)).length,
    }))),
    offers: computed(() => offers.value.filter(offer => hasValue(offer.sku, values.value[tab.value]))),
    keyOf,
    numOf,
    /** Of goods in several units only one line at a time holds a quantity. */
    count(offer: Offer, num: number) {
      nums.value = { ...multi.value ? {} : nums.value, [keyOf(offer)]: num }
    },
    nextGroup() {
      group.value = (group.value + 1) % groups.value.length
      tab.value = 0
    },
    reset() {
      group.value = tab.value = 0
      nums.value = {}
    },
    /** what goes into the cart */
    lines: () => chosen.value.map(offer => cartLine(offer, numOf(offer))),
  }
}
