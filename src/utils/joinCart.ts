import type { CartAddLine, CartSkuLine } from '@/models/cart'
import type { Id } from '@/models/common'
import { addToCart, getCarts, updateSkuNums } from '@/api/cartApi'
import { linesOf } from '@/models/cart'
import { agreed, words } from './answer'
import { getItem, Keys, setItem } from './cache'
import { toast } from './feedback'
import { carNum } from './filters'
import { handOff } from './handOff'
import { total } from './money'

/* The cart of a merchant who has not signed in yet. It lives on the phone until the sign-in. */

const read = () => getItem<CartAddLine[]>(Keys.noLoginCart) || []

function write(lines: CartAddLine[]) {
  setItem(Keys.noLoginCart, lines)
  void carNum()
}

type Line = Pick<CartAddLine, 'sku_id' | 'unit_id'>

/** Three boxes and two pieces are no five pieces. The server's lines do not always name their unit. */
const isSame = (one: Line, other: Line) =>
  String(one.sku_id) === String(other.sku_id) && (!one.unit_id || !other.unit_id || String(one.unit_id) === String(other.unit_id))

export const offlineNum = (skuId?: Id) => total(read().filter(line => String(line.sku_id) === String(skuId)), line => line.num)

function init(lines: CartAddLine[]) {
  const cart = read()
  for (const line of lines) {
    const present = cart.find(one => isSame(one, line))
    if (present)
      present.num = Number(present.num) + Number(line.num)
    else cart.push({ ...line, num: Number(line.num) })
  }
  write(cart)
}

/** A line stays when its last piece goes: the cart page still shows it. */
function reduceSku(skuId: Id) {
  write(read().map(line => String(line.sku_id) === String(skuId) ? { ...line, num: Math.max(0, Number(line.num) - 1) } : line))
}

/** What the server cart holds already is raised to the sum, the rest is new to it. */
export function splitForCart(lines: CartAddLine[], inCart: CartSkuLine[]) {
  const split = lines.map((line): CartAddLine => {
    const present = inCart.find(one => isSame(one, line))
    const sum = Number(present?.num ?? 0) + Number(line.num)
    return present ? { ...line, num: sum, buyNum: sum, is_car_goods: 1 } : { ...line, is_car_goods: 0 }
  })
  return { known: split.filter(line => line.is_car_goods), fresh: split.filter(line => !line.is_car_goods) }
}

/** Leaves what was added to the offline cart meanwhile. */
function drop(sent: CartAddLine[], moved: CartAddLine[]) {
  write(read()
    .map(line => moved.some(one => isSame(one, line)) ? { ...line, num: Number(line.num) - Number(sent.find(one => isSame(one, line))?.num ?? 0) } : line)
    .filter(line => line.num > 0))
}

async function join() {
  const lines = read().filter(line => Number(line.num) > 0)
  if (!lines.length)
    return
  try {
    const { known, fresh } = splitForCart(lines, linesOf(await getCarts()))
    // each group leaves the phone as soon as the server has it: a second try adds nothing twice
    for (const [group, send] of [[known, updateSkuNums], [fresh, addToCart]] as const) {
      if (!group.length)
        continue
      agreed(await send(group))
      drop(lines, group)
    }
    handOff('updateCartList').leave(true)
  }
  catch (error) {
    toast(words(error))
  }
}

let joining: Promise<void> | undefined

export const joinCart = {
  /** What lies in the offline cart; the cart page keeps its changes with `keep`. */
  lines: read,
  keep: write,
  /** Adds lines to the offline cart. */
  init,
  /** Takes one piece off a SKU. */
  reduceSku,
  /** After a sign-in: moves the offline cart into the server's. What can't be moved stays. */
  joinCartFun: () => joining ??= join().finally(() => joining = undefined),
}
