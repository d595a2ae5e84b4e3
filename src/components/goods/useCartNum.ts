import type { CartAddLine } from '@/models/cart'
import type { GoodsOffer } from '@/models/goodsSpecs'
import { ref, watch } from 'vue'
import { addToCart, getCarts, updateSkuNum } from '@/api/cartApi'
import { GoodsSku } from '@/api/goodsSearchApi'
import { linesOf } from '@/models/cart'
import { cartLine, offersOf } from '@/models/goodsSpecs'
import { session } from '@/store/session'
import { agreed, Refused, words } from '@/utils/answer'
import { toast } from '@/utils/feedback'
import { carNum } from '@/utils/filters'
import { handOff } from '@/utils/handOff'
import { joinCart, offlineNum } from '@/utils/joinCart'

/** What has changed: the cart on the phone, the server's, or the server's by goods that are new to it. */
export type CartChange = 'phone' | 'server' | 'first'

/**
 * How many pieces of one goods are in the cart. A tap counts at once; the server follows with
 * one call at a time, and a call that fails takes the number back.
 */
export function useCartNum(goods: () => GoodsOffer, changed: (change: CartChange) => void) {
  const num = ref(0)
  /** what the server has; a row that is in the cart does not always say how often */
  let saved: number | undefined
  let saving = false
  let line: Promise<CartAddLine> | undefined

  watch(goods, (now) => {
    if (saving)
      return
    saved = Number(now.is_cart_goods) ? now.num : 0
    num.value = session.user ? saved ?? 0 : offlineNum(now.goods_sku_id)
  }, { immediate: true })

  async function load() {
    const [offer] = offersOf(agreed(await GoodsSku(goods().goods_id)))
    if (!offer)
      throw new Refused('该商品暂时无法购买')
    return cartLine(offer, 1)
  }
  const onePiece = () => line ??= load().catch((error) => {
    line = undefined
    throw error
  })
  const skuId = async () => goods().goods_sku_id ?? (await onePiece()).sku_id

  async function save() {
    if (saved === undefined) {
      const id = String(await skuId())
      saved = linesOf(await getCarts()).find(one => String(one.sku_id) === id)?.num ?? 0
      num.value += saved
    }
    const wanted = num.value
    const before = saved
    agreed(before ? await updateSkuNum(await skuId(), wanted) : await addToCart([{ ...await onePiece(), num: wanted }]))
    saved = wanted
    if (wanted > before)
      toast('已加入购物车')
    handOff('updateCartList').leave(true)
    void carNum()
    changed(before ? 'server' : 'first')
  }

  async function follow() {
    if (saving)
      return
    saving = true
    try {
      while (num.value !== saved)
        await save()
    }
    catch (error) {
      num.value = saved ?? 0
      toast(words(error))
    }
    saving = false
  }

  async function keepOnPhone(step: 1 | -1) {
    try {
      if (step > 0)
        joinCart.init([await onePiece()])
      else joinCart.reduceSku(await skuId())
      changed('phone')
    }
    catch (error) {
      num.value -= step
      toast(words(error))
    }
  }

  function add(step: 1 | -1) {
    num.value += step
    return session.user ? follow() : keepOnPhone(step)
  }
  return { num, add }
}
