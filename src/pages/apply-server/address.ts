import type { ResolvedAddress } from '@/models/geocode'
import type { RegionNode } from '@/models/region'
import type { ShopApplication } from '@/models/shopApplication'
import { onShow } from '@dcloudio/uni-app'
import { ref, shallowRef } from 'vue'
import { getRegion } from '@/api/addressApi'
import { useAction } from '@/composables/useAction'
import { addressOf, resolvedAddress } from '@/models/geocode'
import { regionFields, regionText } from '@/models/region'
import { mayLocate } from '@/platform/location'
import { words } from '@/utils/answer'
import { toast } from '@/utils/feedback'
import { handOff } from '@/utils/handOff'
import { open } from '@/utils/routes'

/**
 * The contact address: a place on the map or, for who keeps the position private or found
 * nothing there, a region and a typed street.
 */
export function useAddress(application: () => ShopApplication) {
  const place = handOff('mapData')
  const picking = ref(false)
  const regions = shallowRef<RegionNode[]>([])
  let byHand = false
  let onMap = false
  let asked = ''

  /** The last choice counts, whichever answer comes first. */
  async function resolve(text: string, use: (address: ResolvedAddress) => void, unknown = '') {
    asked = text
    try {
      const { data } = await getRegion(text)
      if (asked !== text)
        return
      if (data)
        use(resolvedAddress(data))
      else toast(unknown)
    }
    catch (error) {
      toast(words(error))
    }
  }

  const { run: pick } = useAction(async () => {
    byHand ||= !await mayLocate()
    picking.value = byHand
    if (byHand)
      return
    place.clear()
    onMap = true
    await open('mine-module/map')
  })

  onShow(() => {
    if (!onMap)
      return
    onMap = false
    const found = place.take()
    if (found)
      void resolve(addressOf(found), address => Object.assign(application().form, address, { region: undefined, addrs: undefined }), '没有识别到该地址，请重新选择')
    else byHand = true
  })

  function takeRegions(chosen: RegionNode[]) {
    const { form } = application()
    const addrs = regionText(chosen)
    if (!addrs)
      byHand = false // perhaps the map will do after all
    if (!addrs || (addrs === form.addrs && form.longitude))
      return
    regions.value = chosen
    Object.assign(form, regionFields(chosen), { region: chosen.at(-1)!.id, addrs, showAddr: chosen.map(region => region.local_name).join(''), longitude: '', latitude: '' })
    // the geocoder adds its codes and the point; the town as chosen and a typed street stay
    void resolve(addrs, ({ address, showAddr, town, town_id, ...region }) => Object.assign(form, region))
  }

  return { pick, picking, regions, takeRegions }
}
