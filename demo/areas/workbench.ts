/*
 * Answers for the workbench: the menus with the member's choice, the opened services, the notices
 * and some fixed settings. The choice and the services are state of one demo, shared by its
 * members; the notices are common to all demos. Saving a choice replaces the set that the menu
 * list reads, so both must use the same ids, counted from 101 in the order of `menuCodes`.
 */
import type { Area } from '../demo'
import { ok, pageOfData, part } from '../demo'
import { menuCodes, menuGroups, menuPicture } from '../menus'

/** What the shop has opened, for every area that asks. */
export const services = part(() => [
  { function_service_id: 1, function_service_name: '进销存', function_service_status_id: 2, function_service_status_name: '已开通' },
  { function_service_id: 2, function_service_name: '云仓', function_service_status_id: 3, function_service_status_name: '未开通' },
])

/**
 * Times are in seconds and fixed when the module loads, so the first notice is ten minutes old at
 * that moment.
 */
const notices = [
  { id: 3, type: 'ORDER', title: '新订单提醒', notice_content: '您有一笔新的订单（2024010312345678），买家已付款，请尽快到订单管理中心确认并安排发货', send_time: Math.floor(Date.now() / 1000) - 600, is_read: 0 },
  { id: 2, type: 'GOODS', title: '商品审核通过', notice_content: '您提交的商品“云南高原红富士苹果”已审核通过', send_time: Math.floor(Date.now() / 1000) - 7200, is_read: 0 },
  { id: 1, type: 'OTHER', title: '系统维护通知', notice_content: '平台将于周日凌晨 2:00 至 4:00 进行系统维护，期间部分功能可能无法使用', send_time: Math.floor(Date.now() / 1000) - 90000, is_read: 1 },
]

/**
 * The first eight menus, ids 101 to 108, are chosen at the start.
 */
const seed = part(() => ({ chosen: new Set(menuCodes.map((_, index) => index + 101).slice(0, 8)) }))

export const workbench: Area = ({ get, post, demo }) => {
  const state = () => seed(demo)

  get('/systems/workbench/menus/all', () => ok(menuGroups.map(([menu_type_name, , entries], index) => ({
    menu_type_id: index + 1,
    menu_type_name,
    menus: entries.map(([code, title]) => {
      // The id follows from the position: `orderNews` is 101 and `goods`, the ninth code, is 109.
      // Inserting a menu in the catalogue shifts all ids after it.
      const id = menuCodes.indexOf(code) + 101
      return { id, code, title, icon: `/demo/menu-icons/${code}.svg`, is_selected: Number(state().chosen.has(id)) }
    }),
  }))))
  post('/systems/workbench/menus', ({ input }) => {
    // '101,103' becomes the set of 101 and 103. An empty or missing list clears the choice; the
    // filter drops the empty piece that `Number` would turn into 0.
    state().chosen = new Set((input.menu_ids ?? '').split(',').filter(Boolean).map(Number))
    return ok()
  })
  // Registered on the app itself, so it needs no token, isn't recorded in `calls` and ignores
  // `fail`, `hold` and the delay.
  demo.app.get('/menu-icons/:file', c => c.body(menuPicture(c.req.param('file').replace('.svg', '')), 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' }))

  get('/seller/member/functionService/openFunctionService/getOpenFunctionService', ({ member }) =>
    // services belong to an enterprise: a single shop keeps its stock and ships by itself
    ok(member.enterprise ? services(demo) : services(demo).map(service => ({ ...service, function_service_status_id: 3, function_service_status_name: '未开通' }))))
  get('/seller/agencySaleShop/agencySaleShopApply/checkLoginApplyStatus', () => ok({ approve_state_id: 2, apply_phone: '13800000001' }))
  get('/seller/goods/systemSettings', () => ({ marcket_auth: 1 }))
  // Without a type all notices are paged, ten at a time by default.
  get('/seller/shops/shop-notice-logs', ({ input }) => pageOfData(notices.filter(notice => !input.type || notice.type === input.type), input))
}
