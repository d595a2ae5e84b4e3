import { isVek, sp_code } from '@/config/env'
import { Mode, Role } from '@/models/account'
import { session } from '@/store/session'
import { setItem } from './cache'

interface TabItem { text: string, pagePath: string, icon: string, selected: string, visible?: boolean }

const logo = '/static/img/logo.png'
const icon = (name: string) => `/static/tabbar/${name}.png`
const plain = (name: string) => ({ icon: icon(`${name}_bak`), selected: icon(`${name}_select`) })
const byEdition = (zemo: object, vek: object) => (isVek ? vek : zemo) as Pick<TabItem, 'icon' | 'selected'>

const home: TabItem = { text: '首页', pagePath: 'pages/index/index', ...byEdition({ icon: icon('index_bak'), selected: icon('tab111') }, { icon: icon('index_vek'), selected: icon('index_select') }) }
const workbench: TabItem = { text: '工作台', pagePath: 'pages/workbench/workbench', ...byEdition(plain('workbench'), { icon: icon('workbench_vek'), selected: logo }) }
const mine: TabItem = { text: '我的', pagePath: 'pages/my/my', ...byEdition(plain('my'), { icon: icon('my_vek'), selected: logo }) }

const goods: TabItem = { text: '货品', pagePath: 'pages/goodsManagement/index', ...byEdition(plain('shop'), { icon: icon('shop_bak'), selected: logo }) }
const reports: TabItem = { text: '报表', pagePath: 'pages/statement/statement', ...byEdition(plain('order'), { icon: icon('tab4j'), selected: logo }) }
const messages: TabItem = { text: '消息', pagePath: 'workbench_module/customer-service/message', ...byEdition({ icon: icon('message'), selected: icon('message_select') }, { icon: icon('tab2j'), selected: logo }) }
const orders: TabItem = { text: '订单', pagePath: 'pages/newsOrder/orderNews', ...byEdition(plain('order'), { icon: icon('tab4j'), selected: logo }) }

/** What the five items show; until a mode is applied, those of the page list. */
const shown: TabItem[] = [home, { ...orders }, workbench, goods, mine]

function setItemAt(index: number, item: TabItem) {
  shown[index] = item
  uni.setTabBarItem({
    index,
    text: item.text,
    pagePath: item.pagePath,
    iconPath: item.icon,
    selectedIconPath: item.selected,
    visible: item.visible ?? true,
    fail: () => {}, // refused while no tab page is on screen; the next show sets it again
  })
}

/** Items of the edition; those of the working mode are set by `changeAppBottomMenu`. */
export function setEditionTabs() {
  setItemAt(0, home)
  setItemAt(2, workbench)
  setItemAt(4, mine)
}

export function changeAppBottomMenu(mode: Mode = session.mode) {
  const enterprise = Number(mode) === Mode.Enterprise
  setItem('tabIndex', !enterprise)
  // goods and orders change places: the item that loses its page goes first, because the shell
  // takes an item's old page off the tab bar even when another item has it by then
  if (enterprise) {
    setItemAt(3, reports)
    setItemAt(1, { ...goods, visible: Number(session.role) !== Role.Keeper })
  }
  else {
    setItemAt(1, messages)
    setItemAt(3, orders)
  }
}

/** Has this route an item on the tab bar now, if only a hidden one? Such a page is opened with a tab switch only. */
export const isTab = (route: string) => shown.some(item => item.pagePath === route)

export function setTabColors() {
  uni.setTabBarStyle({ color: '#909399', selectedColor: sp_code === 'vek' ? '#52CA60' : '#FA3534', fail: () => {} })
}

/** No text removes the badge. */
export function setTabBadge(index: number, text: string) {
  if (text)
    uni.setTabBarBadge({ index, text, fail: () => {} })
  else uni.removeTabBarBadge({ index, fail: () => {} })
}
