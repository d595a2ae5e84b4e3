/* Icons by the name that pages use. Each one costs its few hundred bytes only. */
import swap from 'lucide-static/icons/arrow-left-right.svg?raw'
import badge from 'lucide-static/icons/badge-check.svg?raw'
import bell from 'lucide-static/icons/bell.svg?raw'
import book from 'lucide-static/icons/book-open.svg?raw'
import enterprise from 'lucide-static/icons/building-2.svg?raw'
import calendar from 'lucide-static/icons/calendar-days.svg?raw'
import camera from 'lucide-static/icons/camera.svg?raw'
import check from 'lucide-static/icons/check.svg?raw'
import down from 'lucide-static/icons/chevron-down.svg?raw'
import right from 'lucide-static/icons/chevron-right.svg?raw'
import up from 'lucide-static/icons/chevron-up.svg?raw'
import notice from 'lucide-static/icons/circle-alert.svg?raw'
import question from 'lucide-static/icons/circle-help.svg?raw'
import play from 'lucide-static/icons/circle-play.svg?raw'
import close from 'lucide-static/icons/circle-x.svg?raw'
import clock from 'lucide-static/icons/clock.svg?raw'
import cloud from 'lucide-static/icons/cloud.svg?raw'
import coins from 'lucide-static/icons/coins.svg?raw'
import copy from 'lucide-static/icons/copy.svg?raw'
import eyeOff from 'lucide-static/icons/eye-off.svg?raw'
import eye from 'lucide-static/icons/eye.svg?raw'
import document from 'lucide-static/icons/file-text.svg?raw'
import hot from 'lucide-static/icons/flame.svg?raw'
import headset from 'lucide-static/icons/headset.svg?raw'
import staff from 'lucide-static/icons/id-card.svg?raw'
import menu from 'lucide-static/icons/layout-grid.svg?raw'
import lock from 'lucide-static/icons/lock.svg?raw'
import location from 'lucide-static/icons/map-pin.svg?raw'
import feedback from 'lucide-static/icons/message-square-text.svg?raw'
import minus from 'lucide-static/icons/minus.svg?raw'
import goods from 'lucide-static/icons/package-plus.svg?raw'
import edit from 'lucide-static/icons/pencil.svg?raw'
import phone from 'lucide-static/icons/phone.svg?raw'
import plus from 'lucide-static/icons/plus.svg?raw'
import refresh from 'lucide-static/icons/refresh-cw.svg?raw'
import search from 'lucide-static/icons/search.svg?raw'
import settings from 'lucide-static/icons/settings.svg?raw'
import review from 'lucide-static/icons/shield-check.svg?raw'
import cart from 'lucide-static/icons/shopping-cart.svg?raw'
import filter from 'lucide-static/icons/sliders-horizontal.svg?raw'
import shop from 'lucide-static/icons/store.svg?raw'
import trash from 'lucide-static/icons/trash-2.svg?raw'
import trend from 'lucide-static/icons/trending-up.svg?raw'
import truck from 'lucide-static/icons/truck.svg?raw'
import userPlus from 'lucide-static/icons/user-plus.svg?raw'
import user from 'lucide-static/icons/user.svg?raw'
import wallet from 'lucide-static/icons/wallet.svg?raw'
import warehouse from 'lucide-static/icons/warehouse.svg?raw'
import offline from 'lucide-static/icons/wifi-off.svg?raw'

/**
 * The keys are the names that pages use, and often differ from the names of the icon files: `hot`
 * is the flame, `goods` the package. A new icon needs both an import and an entry here. Inside
 * this module `document` is an icon's text and hides the browser's global of that name.
 */
export const icons = {
  badge,
  bell,
  book,
  calendar,
  camera,
  cart,
  check,
  clock,
  close,
  cloud,
  coins,
  copy,
  document,
  down,
  edit,
  enterprise,
  eye,
  eyeOff,
  feedback,
  filter,
  goods,
  headset,
  hot,
  location,
  lock,
  menu,
  minus,
  notice,
  offline,
  phone,
  play,
  plus,
  question,
  refresh,
  review,
  right,
  search,
  settings,
  shop,
  staff,
  swap,
  trash,
  trend,
  truck,
  up,
  user,
  userPlus,
  wallet,
  warehouse,
}

/**
 * Derived from the keys, so a name that isn't in `icons` fails the type check, and renaming a key
 * shows up wherever it is used.
 */
export type IconName = keyof typeof icons

/**
 * Turns SVG text into a CSS `url()`. The first comment is dropped, even over several lines,
 * because the `s` flag lets the dot match line breaks. Runs of white space shrink to one space
 * rather than to nothing, since attributes must stay apart. Encoding also escapes double quotes
 * and `#`, which would otherwise end the quoted URL or begin a fragment: `<svg width="24"` becomes
 * `%3Csvg%20width%3D%2224%22`.
 */
export const mask = (svg: string) => `url("data:image/svg+xml,${encodeURIComponent(svg.replace(/<!--.*?-->\s*/s, '').replace(/\s+/g, ' '))}")`
/**
 * Filled on first use and never emptied; it can't outgrow the number of icons, as the names are
 * the keys.
 */
const masks = new Map<IconName, string>()

/**
 * Encodes an icon once and then answers from the map. `set` returns the map itself, so the `get`
 * chained to it finds what was just stored, which is why the `!` holds.
 */
export const iconMask = (name: IconName) => masks.get(name) ?? masks.set(name, mask(icons[name])).get(name)!
