/*
 * Fixes who sees which workbench entry and where each entry leads. The first part runs
 * `visibleMenu` over a catalogue of all known codes, once for each edition, and compares the
 * result with the word lists below. The second part opens entries and services and reads the calls
 * that `shell` has recorded.
 */
import type { Viewer } from './workbench'
import { beforeEach, describe, expect, it } from 'vitest'
import { session } from '@/store/session'
import { getItem } from '@/utils/cache'
import { changeAppBottomMenu } from '@/utils/tabBar'
import { shell } from '../../test/shell'
import { Mode } from './account'
import { describeService, enterService, menuEntries, openMenu, visibleMenu } from './workbench'

/* What each kind of merchant may see, as agreed with the back end. */
const enterprise = 'storeMangement goodsManagement goodsType logistics staffManage printerSettiing role_management commodityUnit reservationHosue returnOrderHosue'
/**
 * The enterprise menu gains these in the second edition only; the shop has them in both.
 */
const customers = 'levelManagement labelManagement client'
const stock = 'supplier_management stock_pending returnWarehouse inAllocatingStorage warehouseEntryHistory market_outbound allotDelivery deliveryOrderHistory invoiceHistory transferringOrder purchase salesOrder sellReplacement salesReturn sendGoods printEquipment'
const money = 'client clientConfer customerCreditReview withdraw myaccount bill myinvitation'
const office = 'staffManage commodityUnit salesArea systemLog loginLog'
const orders = 'orderNews orderAfter orderReturn workOrder marketOverview'
const agency = 'agencyManage agencyAppr'
const keeper = 'logistics goodsInventory cloudStoreManagement stockPendingOrder warehouseWarrantHistory waitDeliverOrder deliverGoodsHistory printerSettiing customerAddressManage role_management staffManage'
/**
 * Repeats some words of the lists joined to it below, such as `client`; `words` removes the
 * duplicates.
 */
const shopOnly = 'goods brandManagement productDisplaySettings agyncApprv staySingleBack levelManagement labelManagement client customerinvitation customeraccountperiod customerCreditReview salesmanIndex salesmanGradeIndex shareSalesManage preferential_card full_reduction Invoicemanagement withdraw myaccount bill Automatictransfermanagement clientConfer logistics evaluationManagement mobileStoreSlide storeGroup orderComplaint payment role_management customerAddressManage customerService messgae myinvitation autoRefundSetting platformClass cut_active'
const shop = `${shopOnly} ${money} ${office} ${orders}`

/**
 * The `vek: true` entries: they appear for each role, even one that has no set at all.
 */
const vekAlways = 'supplier_management goodsManagement workOrder'
/**
 * The `vek: false` entries: they vanish for each role, even where a set contains them.
 */
const vekNever = 'productDisplaySettings customerinvitation myinvitation myaccount payment salesmanIndex salesmanGradeIndex shareSalesManage'.split(' ')

/**
 * Sorted and free of duplicates, to match the sorted codes that `seen` returns.
 */
const words = (text: string) => [...new Set(text.split(' ').filter(Boolean))].sort()
/**
 * Turns a list of sets into the second edition's menu: first add what is always there, then drop
 * what never is.
 */
const inVek = (text: string) => words(`${text} ${vekAlways}`).filter(code => !vekNever.includes(code))

/**
 * `paymentSetup` has no entry in `menuEntries`. It stands in the catalogue and among the
 * permissions, so a menu that let unknown codes through would fail each row.
 */
const codes = [...Object.keys(menuEntries), 'paymentSetup']
/**
 * Passed to `map`, it takes the index as `id`, so the ids in a group run 0, 1, 2.
 */
const menu = (code: string, id = 1) => ({ id, code, title: code })
const catalogue = [{ menu_type_id: 1, menu_type_name: '全部', menus: codes.map(menu) }]
/**
 * The defaults grant every code, so the role, the mode and the services alone decide. A viewer's
 * own fields come last and override them.
 */
const seen = (viewer: Partial<Viewer>, groups = catalogue) =>
  visibleMenu(groups, { role: 1, mode: Mode.Shop, codes, ...viewer }).flatMap(group => group.menus.map(one => one.code)).sort()

const { Shop, Enterprise } = Mode

describe('the menu of', () => {
  // `zemo` and `vek` are the lists expected in the two editions. Several rows switch on a service
  // that must change nothing: `stock` in the shop, `agency` in the enterprise, and either of them
  // for a storekeeper.
  it.each<[string, Partial<Viewer>, zemo: string, vek: string]>([
    ['a founder in the shop', { role: 1, mode: Shop }, shop, shop],
    ['a founder in the shop with the inventory service', { role: 2, mode: Shop, stock: true }, shop, shop],
    ['a founder whose shop sells for others', { role: 2, mode: Shop, agency: true }, `${shop} ${agency}`, `${shop} ${agency}`],
    ['an account without a role', { role: '', mode: Shop }, shop, shop],
    ['a founder in the enterprise', { role: 1, mode: Enterprise, agency: true }, enterprise, `${enterprise} ${customers}`],
    ['a founder in the enterprise with the inventory service', { role: 2, mode: Enterprise, stock: true }, `${enterprise} ${stock}`, `${enterprise} ${customers} ${stock}`],
    ['an agency clerk', { role: 3, mode: Shop }, agency, agency],
    ['a storekeeper in the shop', { role: 4, mode: Shop, agency: true }, keeper, keeper],
    ['a storekeeper in the enterprise', { role: 4, mode: Enterprise, stock: true }, keeper, keeper],
    ['a stock clerk', { role: 5, mode: Enterprise }, stock, stock],
    ['an owner without an enterprise', { role: 6, mode: Shop }, money, money],
    ['an office clerk', { role: 7, mode: Shop }, office, office],
    ['an order clerk', { role: 8, mode: Enterprise }, orders, orders],
    ['an unknown role', { role: 12, mode: Shop }, '', ''],
  ])('%s', (_, viewer, zemo, vek) => {
    // Compares whole lists, so an entry too many fails as surely as a missing one.
    expect(seen(viewer)).toEqual(words(zemo))
    expect(seen({ ...viewer, vek: true })).toEqual(inVek(vek))
  })

  it('an account holds no more than its permission codes, in the catalogue\'s order', () => {
    // `storeGroup` stands before `goods` here and after it in the viewer's codes, which shows
    // whose order wins.
    const groups = [
      { menu_type_id: 1, menu_type_name: '商品', menus: ['storeGroup', 'goods', 'payment'].map(menu) },
      { menu_type_id: 2, menu_type_name: '资金', menus: ['bill'].map(menu) },
      { menu_type_id: 3, menu_type_name: '评价', menus: ['evaluationManagement'].map(menu) },
    ]
    // `payment` and `bill` are not permitted, and `purchase` is permitted but not in the
    // catalogue; none of the three may show.
    const viewer = { role: 1, mode: Shop, codes: ['goods', 'storeGroup', 'evaluationManagement', 'purchase'] }
    const shown = (more: Partial<Viewer>) => visibleMenu(groups, { ...viewer, ...more }).map(group => [group.menu_type_name, ...group.menus.map(one => one.code)])
    // The second group loses its only entry, `bill`, and disappears with its heading.
    expect(shown({})).toEqual([['商品', 'storeGroup', 'goods'], ['评价', 'evaluationManagement']])
    // With comments off the last group is empty too, yet its heading stays.
    expect(shown({ comments: false })).toEqual([['商品', 'storeGroup', 'goods'], ['评价']])
    expect(shown({ codes: [] })).toEqual([])
  })
})

describe('opening an entry', () => {
  beforeEach(() => session.read())

  // These addresses hold while `isVek` is false; otherwise `goodsManagement` would lead to
  // `pages/machinery/index`.
  it.each([
    [Shop, 'orderNews', 'switchTab', '/pages/newsOrder/orderNews'],
    [Shop, 'messgae', 'switchTab', '/workbench_module/customer-service/message'],
    [Enterprise, 'messgae', 'navigateTo', '/workbench_module/customer-service/messages'],
    [Enterprise, 'goodsManagement', 'switchTab', '/pages/goodsManagement/index'],
    [Enterprise, 'invoiceHistory', 'navigateTo', '/scm_module/InvoiceHistory/InvoiceHistory?typeId=2'],
  ])('in mode %s: %s', async (mode, code, how, address) => {
    // The tab bar depends on the mode and has to be set before opening: `messgae` is a tab in the
    // shop and an ordinary page in the enterprise.
    changeAppBottomMenu(mode)
    await openMenu(code)
    expect(shell.opened).toEqual([[how, address]])
  })

  it('leads to the refunds of the order page', async () => {
    await openMenu('staySingleBack')
    // The section is left in the cache under this key, not in the address.
    expect(getItem('order_index')).toBe('2')
  })

  it('leads into an opened service: the cloud\'s warehouses, or what the service does', async () => {
    // State 2 is `ServiceState.Opened`; it comes back as `state=2` in the addresses below.
    const service = (function_service_id: number) => ({ function_service_id, function_service_name: '', function_service_status_id: 2, function_service_status_name: '' })
    await enterService(service(1), 0)
    await enterService(service(2), 1)
    // The same service as in the call before, but described instead of entered, so its product
    // page opens and not the warehouse list.
    await describeService(service(2), 1)
    expect(shell.opened.map(([, address]) => address)).toEqual([
      '/workbench_module/productDetail?id=1&index=0&state=2',
      '/mine-module/my_service/list?id=2',
      '/workbench_module/productDetail?id=2&index=1&state=2',
    ])
  })

  it('does nothing for a code without a page', async () => {
    await openMenu('paymentSetup')
    expect(shell.opened).toEqual([])
  })
})
