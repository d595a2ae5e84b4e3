import type { ApiResult } from './answer'
import type { ArticleRecord } from '@/models/article'
import type { MapPoint } from '@/models/geocode'
import type { ShopAddress } from '@/models/region'
import type { ShippingLine } from '@/models/shipment'
import type { MyAccountInfo } from '@/models/wallet'
import { getItem, removeItem, setItem } from './cache'
import { back } from './routes'

/**
 * What pages hand to each other through storage: a picker's choice, a flag to reload, the
 * place to open at. One table, because pages of every area share the keys.
 */
export interface HandOffs {
  /** index of the tab that the order tab or the after-sales list opens on */
  order_index: number | string
  /** the lines of an order that go out now; the first one carries the order's number */
  urlData: ShippingLine[]
  /** the order has changed: its details load again */
  updateorderDetail: 1
  /** the address or warehouse picked from the shop's own */
  updateAddressInfo: ShopAddress
  /** the services have changed: the home tab asks for them again */
  updateServerAppr: boolean | number
  /** who invited the applicant: goes with the application to open a shop */
  shop_invite_code: string
  /** the place picked on the map */
  mapData: MapPoint
  /** the article that its page shows */
  singerContent: ArticleRecord
  /** the agency cart has changed */
  updateCartList: boolean
  /** the section that the messages open on: 1 notices, 2 questions, 3 chats */
  tab: number
  /** the merchant's choice of menus has changed: the workbench reads it again */
  updateMenus: number
  /** the wallets as last read: the cashiers look for the payment password */
  MyAccountInfo: ApiResult<MyAccountInfo>
  /** one of the wallets is verified */
  memberIdentityList: boolean
}

export function handOff<K extends keyof HandOffs>(key: K) {
  const peek = () => {
    const value = getItem<HandOffs[K]>(key)
    return value === '' ? undefined : value
  }
  return {
    /** Left for whoever reads it. */
    leave: (value: HandOffs[K]) => setItem(key, value),
    /** The picker's end: hands the value over and goes back. */
    give(value: HandOffs[K]) {
      setItem(key, value)
      back()
    },
    peek,
    /** Read once: a second show finds nothing. */
    take() {
      const value = peek()
      removeItem(key)
      return value
    },
    clear: () => removeItem(key),
  }
}
