/*
 * Decides which workbench entries a merchant sees and opens the page behind each. `menuEntries`
 * ties a code to its page and to the sets it belongs to. `visibleMenu` turns role, mode and open
 * services into sets, then filters the catalogue by them and by the permission codes. `openMenu`
 * reads the same table by code and does not consult the viewer. Visibility takes the edition from
 * `Viewer.vek`, but titles and pages take it from `isVek`, so the two have to agree for a menu to
 * match the pages it opens.
 */
import type { WorkbenchMenu, WorkbenchMenuGroup } from './staff'
import type { FunctionService } from './warehouse'
import { isVek } from '@/config/env'
import { handOff } from '@/utils/handOff'
import { open } from '@/utils/routes'
import { isTab } from '@/utils/tabBar'
import { Mode } from './account'
import { isCloudService } from './warehouse'

/** Entries come in sets: a founder has those of the working mode and of the open services. */
type MenuSet = 'enterprise' | 'shop' | 'agency' | 'keeper' | 'stock' | 'money' | 'office' | 'orders' | 'vek enterprise'

/** Staff have one set, whatever the mode. */
const setOfRole: Record<number, MenuSet> = { 3: 'agency', 4: 'keeper', 5: 'stock', 6: 'money', 7: 'office', 8: 'orders' }

/**
 * The page of one code and the rule for who sees it.
 */
interface Entry {
  /**
   * One shared set is enough to show the entry. An empty list hides it from the workbench, unless
   * `vek` is true and the viewer is in the second edition.
   */
  in: MenuSet[]
  page: string
  /**
   * Tells apart codes that share a page: `loginLog` and `systemLog` open the same one with `id` 2
   * and 1. A query given to `openMenu` replaces it.
   */
  query?: Record<string, unknown>
  /** the second edition shows it to every role, or to none */
  vek?: boolean
  /**
   * Used when `isVek` is true; without it, `page` serves both editions.
   */
  vekPage?: string
  /**
   * Replaces the catalogue's title when `isVek` is true.
   */
  vekTitle?: string
}

/**
 * Shared by the table and `openMessages`, so that the entry and the tab check name the same page.
 */
const messagesTab = 'workbench_module/customer-service/message'

/** Codes are the back end's, misspellings included. */
export const menuEntries: Record<string, Entry> = {
  orderNews: { in: ['orders'], page: 'pages/newsOrder/orderNews' },
  orderAfter: { in: ['orders'], page: 'pages/newsOrder/orderAfter' },
  orderReturn: { in: ['orders'], page: 'pages/newsOrder/orderReturn' },
  staySingleBack: { in: ['shop'], page: 'pages/order/order' },
  workOrder: { in: ['orders'], page: 'pages/service/order', vek: true },
  marketOverview: { in: ['orders'], page: 'workbench_module/activityManage/overview' },

  goods: { in: ['shop'], page: 'goods_module/goods_Management' },
  brandManagement: { in: ['shop'], page: 'workbench_module/brand/brand' },
  productDisplaySettings: { in: ['shop'], page: 'workbench_module/productDisplaySettings/productDisplaySettings', vek: false },
  storeGroup: { in: ['shop'], page: 'workbench_module/storeGroup/storeGroup' },
  platformClass: { in: ['shop'], page: 'goods_module/platformClass/index' },
  Automatictransfermanagement: { in: ['shop'], page: 'goods_module/commission' },
  commodityUnit: { in: ['enterprise', 'office'], page: 'workbench_module/commodityUnit/commodityUnit' },

  evaluationManagement: { in: ['shop'], page: 'workbench_module/evaluationManagement/evaluationManagement' },
  orderComplaint: { in: ['shop'], page: 'workbench_module/orderComplaint/orderComplaint' },
  customerService: { in: ['shop'], page: 'workbench_module/staffManage/shopEditUser' },
  messgae: { in: ['shop'], page: messagesTab },

  withdraw: { in: ['shop', 'money'], page: 'mine-module/my_account/withdraw' },
  myaccount: { in: ['shop', 'money'], page: 'mine-module/my_account/my_account', vek: false },
  bill: { in: ['shop', 'money'], page: 'mine-module/my_account/my_bill' },

  client: { in: ['vek enterprise', 'shop', 'money'], page: 'pages/client/client' },
  levelManagement: { in: ['vek enterprise', 'shop'], page: 'workbench_module/levelManagement/levelManagement' },
  labelManagement: { in: ['vek enterprise', 'shop'], page: 'workbench_module/labelManagement/labelManagement' },
  customerinvitation: { in: ['shop'], page: 'pages/client/add-client', vek: false },
  customeraccountperiod: { in: ['shop'], page: 'mine-module/my_account/payment_note/payment_note' },
  clientConfer: { in: ['shop', 'money'], page: 'mine-module/my_account/payment_note/payment_note' },
  customerCreditReview: { in: ['shop', 'money'], page: 'workbench_module/customerCreditReview/index' },

  preferential_card: { in: ['shop'], page: 'workbench_module/addPreferential/preferential_card' },
  full_reduction: { in: ['shop'], page: 'workbench_module/full_reduction/index' },
  cut_active: { in: ['shop'], page: 'workbench_module/activityManage/activeIndex' },

  staffManage: { in: ['enterprise', 'keeper', 'office'], page: 'workbench_module/staffManage/index' },
  role_management: { in: ['enterprise', 'shop', 'keeper'], page: 'workbench_module/role_management/role_management' },
  salesmanIndex: { in: ['shop'], page: 'workbench_module/salesman/index', vek: false },
  salesmanGradeIndex: { in: ['shop'], page: 'workbench_module/salesmanGrade/index', vek: false },
  shareSalesManage: { in: ['shop'], page: 'workbench_module/sharedSalesman/index', vek: false },
  loginLog: { in: ['office'], page: 'workbench_module/LoginLog/LoginLog', query: { id: 2 } },
  systemLog: { in: ['office'], page: 'workbench_module/LoginLog/LoginLog', query: { id: 1 } },

  agencyManage: { in: ['agency'], page: 'mine-module/shareSalesman/agyncManage/index' },
  agencyAppr: { in: ['agency'], page: 'mine-module/shareSalesman/agyncGood/index' },
  agyncApprv: { in: ['shop'], page: 'mine-module/shareSalesman/agyncApprv/index' },

  logistics: { in: ['enterprise', 'shop', 'keeper'], page: 'workbench_module/logistics/logistics' },
  customerAddressManage: { in: ['shop', 'keeper'], page: 'mine-module/address' },
  storeMangement: { in: ['enterprise'], page: 'workbench_module/storeManagement/storeManagement' },
  cloudStoreManagement: { in: ['keeper'], page: 'cloud_module/cloudStoreManagement/cloudStoreManagement' },
  reservationHosue: { in: ['enterprise'], page: 'workbench_module/reservation/list' },
  returnOrderHosue: { in: ['enterprise'], page: 'workbench_module/return-order/list' },

  Invoicemanagement: { in: ['shop'], page: 'workbench_module/receiptHistory/receiptHistory' },
  payment: { in: ['shop'], page: 'workbench_module/payment/payment', vek: false },
  mobileStoreSlide: { in: ['shop'], page: 'workbench_module/mobileStoreSlide/mobileStoreSlide' },
  autoRefundSetting: { in: ['shop'], page: 'workbench_module/autoRefundSetting/index' },
  salesArea: { in: ['office'], page: 'workbench_module/saleArea/index' },
  myinvitation: { in: ['shop', 'money'], page: 'mine-module/InvitationCode/InvitationCode', vek: false },

  goodsManagement: { in: ['enterprise'], page: 'pages/goodsManagement/index', vek: true, vekPage: 'pages/machinery/index', vekTitle: '农机管理' },
  /** on the home tab only */
  graduateManagement: { in: [], page: 'pages/goodsManagement/index' },
  goodsType: { in: ['enterprise'], page: 'scm_module/goodsType/index' },
  goodsInventory: { in: ['keeper'], page: 'scm_module/goodsInventory/index' },
  supplier_management: { in: ['stock'], page: 'workbench_module/supplier/supplier', vek: true, vekTitle: '服务商管理' },
  purchase: { in: ['stock'], page: 'scm_module/purchase/index' },
  salesOrder: { in: ['stock'], page: 'scm_module/salesOrder/index' },
  salesReturn: { in: ['stock'], page: 'scm_module/salesReturn/index' },
  sellReplacement: { in: ['stock'], page: 'scm_module/sellReplacement/index' },

  stock_pending: { in: ['stock'], page: 'scm_module/stockPending/stock_pending' },
  stockPendingOrder: { in: ['keeper'], page: 'scm_module/stockPendingOrder/index' },
  returnWarehouse: { in: ['stock'], page: 'scm_module/returnWarehouse/returnWarehouse' },
  inAllocatingStorage: { in: ['stock'], page: 'scm_module/inAllocatingStorage/inAllocatingStorage' },
  warehouseEntryHistory: { in: ['stock'], page: 'scm_module/warehouseEntryHistory/warehouseEntryHistory', query: { typeId: 2 } },
  warehouseWarrantHistory: { in: ['keeper'], page: 'scm_module/warehouseEntryHistory/warehouseEntryHistory', query: { typeId: 1 } },
  market_outbound: { in: ['stock'], page: 'scm_module/marketOutBound/marketOutList' },
  allotDelivery: { in: ['stock'], page: 'scm_module/allotDelivery/allotDelivery' },
  transferringOrder: { in: ['stock'], page: 'scm_module/transferringOrder/index' },
  invoiceHistory: { in: ['stock'], page: 'scm_module/InvoiceHistory/InvoiceHistory', query: { typeId: 2 } },
  sendGoods: { in: ['stock'], page: 'scm_module/sendGoods/index' },
  waitDeliverOrder: { in: ['keeper'], page: 'scm_module/waitDeliverOrder/index' },
  deliverGoodsHistory: { in: ['keeper'], page: 'scm_module/deliverGoodsHistory/index' },
  deliveryOrderHistory: { in: ['stock'], page: 'scm_module/deliveryOrderHistory/deliveryOrderHistory' },
  printerSettiing: { in: ['enterprise', 'keeper'], page: 'scm_module/printSetting/index' },
  printEquipment: { in: ['stock'], page: 'scm_module/printEquipment/index' },
}

/** Everything that decides which entries a merchant sees. */
export interface Viewer {
  /**
   * The empty string is an account without a role; `Number` makes it 0, so it sees what a founder
   * sees.
   */
  role: number | ''
  /**
   * Counts for roles up to 2 only.
   */
  mode: Mode
  /** the permission codes of the account: what none of them names is never shown */
  codes: string[]
  /**
   * Handed in and not read from `isVek`, so the menus of both editions can be worked out in one
   * run.
   */
  vek?: boolean
  /** the inventory service is open */
  stock?: boolean
  /** the shop may sell goods of other shops */
  agency?: boolean
  /** buyers may comment */
  comments?: boolean
}

/**
 * Roles above 2 get a single set, whatever the mode and services: role 4 gives `['keeper']` in the
 * shop and in the enterprise. The others collect sets by mode: role 2 in the enterprise with
 * `stock` gives `['enterprise', 'stock']`, and with `vek` also `'vek enterprise'`.
 */
function setsOf({ role, mode, vek, stock, agency }: Viewer): MenuSet[] {
  // A role without a set, such as 12, gives `[undefined]`. No entry lists that, so only entries
  // with `vek: true` can still show, and only in the second edition.
  if (Number(role) > 2)
    return [setOfRole[Number(role)]]
  // `stock` adds its set in the enterprise only, `agency` in the shop only. Any mode other than
  // the enterprise counts as the shop.
  return mode === Mode.Enterprise
    ? ['enterprise', ...(vek ? ['vek enterprise' as const] : []), ...(stock ? ['stock' as const] : [])]
    : ['shop', 'money', 'office', 'orders', ...(agency ? ['agency' as const] : [])]
}

/** The workbench of one merchant, in the catalogue's order. */
export function visibleMenu(catalogue: WorkbenchMenuGroup[], viewer: Viewer): WorkbenchMenuGroup[] {
  const sets = setsOf(viewer)
  const sees = ({ code }: WorkbenchMenu) => {
    const entry = menuEntries[code]
    // Stands before the edition rule, so `vek: true` overrides the sets but not a missing
    // permission. Codes that the table does not know are dropped here as well.
    if (!entry || !viewer.codes.includes(code))
      return false
    // In the second edition a `vek` of true or false is final, and only undefined falls through to
    // the sets. With `||` in place of `??`, false would fall through too, and a founder would see
    // `payment` in the shop. In the first edition the flag is ignored: `workOrder` then needs the
    // set `orders`.
    return (viewer.vek ? entry.vek : undefined) ?? entry.in.some(set => sets.includes(set))
  }
  // Each group is copied, so the caller's catalogue keeps its full lists. Empty groups are dropped
  // before the comments entry is taken out; in the other order, a group with that entry alone
  // would lose its heading. Only an explicit false hides comments; undefined leaves them.
  return catalogue
    .map(group => ({ ...group, menus: (group.menus ?? []).filter(sees) }))
    .filter(group => group.menus.length)
    // a group of comments alone keeps its heading
    .map(group => viewer.comments === false ? { ...group, menus: group.menus.filter(({ code }) => code !== 'evaluationManagement') } : group)
}

/**
 * With `isVek`, `supplier_management` reads 服务商管理; an entry without a `vekTitle`, or a code not in
 * the table, keeps the catalogue's title.
 */
export const menuTitle = ({ code, title }: WorkbenchMenu) => (isVek && menuEntries[code]?.vekTitle) || title

/** The messages, as a tab or as a page of their own, on the section asked for: 1 notices, 2 questions, 3 chats. */
export function openMessages(section?: number) {
  // A tab is opened without a query, so the section travels through `handOff` and is left before
  // the page opens. Without a section, or with 0, nothing is left.
  if (section)
    handOff('tab').leave(section)
  // Asked on each call, because the tab bar changes with the working mode: the shop has the
  // messages as a tab, the enterprise as a separate page.
  return open(isTab(messagesTab) ? messagesTab : 'workbench_module/customer-service/messages')
}

/** What a service does, and the way to apply for it. `index` is its place in the platform's list. */
export const describeService = ({ function_service_id: id, function_service_status_id: state }: FunctionService, index: number) =>
  open('workbench_module/productDetail', { id, index, state })

/** Into a service that the shop has opened. */
export const enterService = (service: FunctionService, index: number) =>
  isCloudService(service) ? open('mine-module/my_service/list', { id: 2 }) : describeService(service, index)

/** Opens the page behind a menu code, for every menu of the app. An unknown code opens nothing. */
export function openMenu(code: string, query?: Record<string, unknown>) {
  const entry = menuEntries[code]
  // Goes first because the table names only the tab, which is the wrong page in the enterprise. A
  // `query` is not passed on.
  if (code === 'messgae')
    return openMessages()
  // Does not return: the lines below still open the order page, which then finds `'2'`, its
  // refunds. The value has to be left before that page opens.
  if (code === 'staySingleBack')
    handOff('order_index').leave('2')
  // A given `query` replaces the entry's own and is not merged with it: `invoiceHistory` opened
  // with `{ id: 5 }` loses its `typeId`. For an unknown code the function returns undefined, which
  // a caller may await just the same.
  if (entry)
    return open((isVek && entry.vekPage) || entry.page, query ?? entry.query)
}
