/*
 * Keeps the catalogue of menus and derives the rest from it: the picture of a menu, the flat list
 * of codes and the codes that an account may use. The lookup by code is built once when the module
 * loads, so the catalogue must be complete by then; the icon files are read only when a picture is
 * asked for. Order carries meaning here, because the workbench turns the position of a code into
 * its id and starts with the first eight chosen.
 */
import type { Member } from './members'
import { readFileSync } from 'node:fs'

/** code, title, icon */
type Entry = [string, string, string]

/* The catalogue as the platform keeps it; each group has a colour for its icons. */
export const menuGroups: [name: string, colour: string, entries: Entry[]][] = [
  ['订单管理', '#f5584a', [
    ['orderNews', '订单列表', 'clipboard-list'],
    ['orderAfter', '售后订单', 'headset'],
    ['orderReturn', '退款订单', 'undo-2'],
    ['staySingleBack', '待退款单', 'receipt-text'],
    ['workOrder', '服务工单', 'wrench'],
    ['orderComplaint', '订单投诉', 'message-square-warning'],
    ['evaluationManagement', '评价管理', 'star'],
    ['Invoicemanagement', '发票管理', 'receipt'],
  ]],
  ['商品管理', '#f98b1d', [
    ['goods', '商品管理', 'shopping-bag'],
    ['storeGroup', '店铺分组', 'folder-tree'],
    ['brandManagement', '品牌管理', 'badge-check'],
    ['platformClass', '平台类目', 'layers'],
    ['commodityUnit', '商品单位', 'ruler'],
    ['productDisplaySettings', '商品展示设置', 'monitor-smartphone'],
    ['Automatictransfermanagement', '佣金设置', 'percent'],
    ['salesArea', '限售区域', 'map'],
  ]],
  ['客户管理', '#2f7df6', [
    ['client', '客户列表', 'users'],
    ['levelManagement', '客户等级', 'crown'],
    ['labelManagement', '客户标签', 'tags'],
    ['customerinvitation', '邀请客户', 'user-plus'],
    ['clientConfer', '客户授信', 'hand-coins'],
    ['customeraccountperiod', '客户账期', 'calendar-clock'],
    ['customerCreditReview', '授信审核', 'file-check-2'],
    ['messgae', '消息中心', 'message-circle-more'],
    ['customerService', '客服设置', 'headphones'],
  ]],
  ['营销推广', '#e8457c', [
    ['preferential_card', '优惠券', 'ticket-percent'],
    ['full_reduction', '满减满赠', 'gift'],
    ['cut_active', '砍价活动', 'scissors'],
    ['marketOverview', '活动概览', 'chart-column'],
    ['mobileStoreSlide', '店铺轮播图', 'images'],
    ['myinvitation', '我的邀请码', 'qr-code'],
  ]],
  ['代销管理', '#8a5cf6', [
    ['agyncApprv', '代销申请', 'handshake'],
    ['agencyManage', '代销商品', 'package-open'],
    ['agencyAppr', '代销审核', 'stamp'],
  ]],
  ['资金管理', '#d9920a', [
    ['myaccount', '我的账户', 'wallet'],
    ['withdraw', '提现', 'banknote-arrow-down'],
    ['bill', '账单', 'scroll-text'],
    ['payment', '支付方式', 'credit-card'],
    ['autoRefundSetting', '自动退款设置', 'refresh-ccw'],
  ]],
  ['采购销售', '#0d9f8c', [
    ['goodsManagement', '货品管理', 'boxes'],
    ['graduateManagement', '货品档案', 'package-search'],
    ['goodsType', '货品分类', 'list-tree'],
    ['supplier_management', '供应商管理', 'factory'],
    ['purchase', '采购订单', 'shopping-cart'],
    ['salesOrder', '销售订单', 'file-text'],
    ['salesReturn', '销售退货', 'package-x'],
    ['sellReplacement', '销售换货', 'repeat-2'],
  ]],
  ['仓储物流', '#3b82c4', [
    ['storeMangement', '仓库管理', 'warehouse'],
    ['cloudStoreManagement', '云仓管理', 'cloud'],
    ['goodsInventory', '货品库存', 'container'],
    ['stock_pending', '采购待入库', 'package-plus'],
    ['returnWarehouse', '退货待入库', 'package-check'],
    ['inAllocatingStorage', '调拨待入库', 'log-in'],
    ['stockPendingOrder', '待入库单', 'inbox'],
    ['warehouseEntryHistory', '入库历史', 'history'],
    ['warehouseWarrantHistory', '云仓入库历史', 'cloud-download'],
    ['market_outbound', '销售待出库', 'package-minus'],
    ['allotDelivery', '调拨待出库', 'log-out'],
    ['transferringOrder', '调拨单', 'arrow-left-right'],
    ['deliveryOrderHistory', '出库历史', 'archive'],
    ['sendGoods', '待发货', 'truck'],
    ['waitDeliverOrder', '云仓待发货', 'cloud-upload'],
    ['invoiceHistory', '发货历史', 'file-clock'],
    ['deliverGoodsHistory', '云仓发货历史', 'clipboard-check'],
    ['reservationHosue', '预约入库', 'calendar-plus'],
    ['returnOrderHosue', '预约退货', 'calendar-x'],
    ['logistics', '物流设置', 'route'],
    ['customerAddressManage', '地址管理', 'map-pin'],
    ['printerSettiing', '打印设置', 'printer'],
    ['printEquipment', '打印设备', 'printer-check'],
  ]],
  ['人员权限', '#5b6b86', [
    ['staffManage', '员工管理', 'id-card'],
    ['role_management', '角色管理', 'shield-check'],
    ['salesmanIndex', '业务员管理', 'briefcase'],
    ['salesmanGradeIndex', '业务员等级', 'medal'],
    ['shareSalesManage', '共享业务员', 'share-2'],
    ['loginLog', '登录日志', 'monitor-check'],
    ['systemLog', '操作日志', 'notebook-text'],
  ]],
]

/**
 * Flattens the groups into one lookup and hands each entry the colour of its group: `orderNews`
 * gets '#f5584a' with 'clipboard-list'. Codes must be unique over all groups. A repeated one would
 * keep its first position but take the later colour and icon, and the list of codes would be
 * shorter than the catalogue.
 */
const icons = new Map(menuGroups.flatMap(([, colour, entries]) => entries.map(([code, , icon]) => [code, { colour, icon }])))

/** White lines on a soft ground of the group's colour. */
export function menuPicture(code: string) {
  // The code must be in the catalogue and come without '.svg', which the route cuts off
  // beforehand. An unknown code throws here, before any file is touched.
  const { colour, icon } = icons.get(code)!
  // Leaves only the shapes of the icon. The first half of the pattern removes everything up to the
  // end of the opening svg tag, across line breaks, and the second removes the closing tag; the
  // `g` flag is needed for both to go. Without its own tag the drawing takes stroke and width from
  // the group below. The path is relative, so the process has to run from the folder that holds
  // node_modules.
  const lines = readFileSync(`node_modules/lucide-static/icons/${icon}.svg`, 'utf8').replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g, '')
  // Lucide draws on a field of 24 units, so moving it by 12 centres it in 48: 12 + 24 + 12. The
  // ground has the same colour as the lines at 12 percent opacity.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" rx="15" fill="${colour}" fill-opacity=".12"/><g transform="translate(12 12)" fill="none" stroke="${colour}" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round">${lines}</g></svg>`
}

/**
 * A Map keeps the order of insertion, so this is the order of the catalogue, read from top to
 * bottom.
 */
export const menuCodes = [...icons.keys()]
/**
 * Keyed by `founder`, not by uid. A value without an entry withholds nothing, so founder 4 loses
 * these two codes and the other accounts get the full list.
 */
const withheld: Record<number, string[]> = { 4: ['role_management', 'staffManage'] }

/** The permission codes of an account. */
export const codesOf = ({ founder }: Pick<Member, 'founder'>) => menuCodes.filter(code => !withheld[founder]?.includes(code))
