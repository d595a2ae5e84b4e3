/* Icons by the name that pages use. Each one costs its few hundred bytes only. */
import bell from 'lucide-static/icons/bell.svg?raw'
import check from 'lucide-static/icons/check.svg?raw'
import right from 'lucide-static/icons/chevron-right.svg?raw'
import notice from 'lucide-static/icons/circle-alert.svg?raw'
import close from 'lucide-static/icons/circle-x.svg?raw'
import copy from 'lucide-static/icons/copy.svg?raw'
import location from 'lucide-static/icons/map-pin.svg?raw'
import phone from 'lucide-static/icons/phone.svg?raw'
import search from 'lucide-static/icons/search.svg?raw'
import filter from 'lucide-static/icons/sliders-horizontal.svg?raw'
import truck from 'lucide-static/icons/truck.svg?raw'
import offline from 'lucide-static/icons/wifi-off.svg?raw'

export const icons = { bell, check, close, copy, filter, location, notice, offline, phone, right, search, truck }

export type IconName = keyof typeof icons

const mask = (svg: string) => `url("data:image/svg+xml,${encodeURIComponent(svg.replace(/<!--.*?-->\s*/s, '').replace(/\s+/g, ' '))}")`
const masks = new Map<IconName, string>()

export const iconMask = (name: IconName) => masks.get(name) ?? masks.set(name, mask(icons[name])).get(name)!
