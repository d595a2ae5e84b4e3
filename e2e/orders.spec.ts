/*
 * Drives a shop's order list and what can be done from it: shipping in parts, paging, filtering,
 * changing freight, price and consignee, and accepting or refusing insurance orders. The tests
 * pick their orders from the demo's own data, act in the page, and then look at the same objects
 * again, because the demo changes them in place. Expected counts are mostly computed with
 * `waiting` and not written down, so they follow the demo data. The sign-in in `beforeEach` has to
 * fit the shop number used for these lookups.
 */
import type { Demo } from '../demo/demo'
import type { DeliveryItem } from '../src/models/order'
import type { Page } from './app'
import { findOrders, orderBySn, orders } from '../demo/areas/orders'
import { expect, test } from './app'

/**
 * Orders are looked up in the demo for this shop. It must be the one the signed-in account works
 * for, or the counts would not match the list.
 */
const shop = 103
const list = 'pages/newsOrder/orderNews'
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const card = (page: Page, sn: string) => page.locator('.card', { hasText: sn })
/**
 * Takes the last match in the document, so the same words further up do not make the locator
 * ambiguous.
 */
const button = (page: Page, name: string) => page.getByText(name, { exact: true }).last()
/**
 * Pages lower in the stack stay in the document while hidden, so only the visible navigation bar
 * is meant.
 */
const back = (page: Page) => page.locator('.sar-navbar__left >> visible=true')
const sheet = (page: Page, title: string) => page.locator('.sar-popout', { hasText: title }).first()
/**
 * Inputs of the list queries in the order they were made, so `.at(-1)` is the latest. Queries with
 * a page size of 1 are left out, and the values are compared as strings.
 */
const asked = (demo: Demo) => demo.calls.filter(call => call.path === 'seller/trade/orders' && call.input.page_size !== '1').map(call => call.input)
const waiting = (demo: Demo, order_status: string) => findOrders(demo, shop, { order_status })

test.beforeEach(async ({ app }) => {
  // shops of an enterprise ship through the inventory service
  await app.signIn('13800000006')
})

test('an order goes out in two parcels, and every list and count follows', async ({ app, page }) => {
  test.slow()
  // The first line has to be for 5 pieces, since the test splits it into 2 and 3. If the demo held
  // no such order, the destructuring would throw here.
  const { sn, order_sku_list: [first, second] } = orders(app.demo).find(one => one.shop_id === shop && one.order_status === 'PAID_OFF' && one.order_sku_list[0].num === 5)!
  const before = waiting(app.demo, 'WAIT_SHIP').length
  // Reads the parcels anew on each call. The lines of a parcel are kept as JSON text in
  // `item_json` and are reduced to pairs of sku and number.
  const shipped = () => orderBySn(app.demo, sn)!.order_delivery_list!.map(({ item_json }) => (JSON.parse(item_json) as DeliveryItem[]).map(({ sku_id, num }) => [sku_id, num]))
  const send = async (number: string) => {
    // Both halves of `or` may match, hence the closing `first`.
    await page.getByPlaceholder('请输入物流公司').or(page.locator('input').first()).first().fill('顺丰速运')
    await page.locator('input').nth(1).fill(number)
    await button(page, '确认发货').click()
  }

  await app.open(list)
  await tab(page, '待发货').click()
  await expect(tab(page, '待发货')).toContainText(String(before))
  await card(page, sn).getByText('发货', { exact: true }).click()

  // 2 of the first line today
  await page.getByRole('checkbox').nth(1).click()
  await page.locator('input').first().click()
  // End and one Backspace remove the single digit 5 before the 2 is typed. Otherwise the new digit
  // would be added to the old number.
  await page.keyboard.press('End')
  await page.keyboard.press('Backspace')
  await page.waitForTimeout(200) // no thumb is faster
  await page.keyboard.type('2')
  await button(page, '确认出库').click()
  // Holding the answer keeps the first request under way, so the tap on the mask surely comes too
  // early. The single parcel checked below proves that nothing was sent twice.
  const release = app.demo.hold('/delivery', 'POST')
  await send('SF 123-456 顺')
  await page.locator('.mask').click()
  await app.toast('请不要连续点击')
  release()
  // Typed as 'SF 123-456 顺', the number comes out without the blanks, the hyphen and the Chinese
  // character.
  await expect(page.getByText('SF123456')).toBeVisible()
  expect(shipped()).toEqual([[[first.sku_id, 2]]])

  await back(page).click()
  await expect(tab(page, '待发货')).toHaveAttribute('aria-selected', 'true')
  await expect(card(page, sn)).toContainText('部分发货')
  // A partly shipped order still waits for shipping, so the count stays at `before`. Only the
  // second parcel lowers it to `before - 1`.
  await expect(tab(page, '待发货')).toContainText(String(before))

  // the rest tomorrow
  await card(page, sn).getByText('发货', { exact: true }).click()
  await expect(page.getByText('待发货3袋')).toBeVisible()
  await expect(page.getByText('待发货3瓶')).toBeVisible()
  await button(page, '确认出库').click()
  await send('SF2')
  await expect(page.getByText('SF2', { exact: true })).toBeVisible()
  expect(shipped()[1]).toEqual([[first.sku_id, 3], [second.sku_id, 3]])

  await back(page).click()
  await expect(card(page, sn)).toHaveCount(0)
  await expect(tab(page, '待发货')).toContainText(String(before - 1))
})

test('a late page of another tab is dropped, and a failed page can be asked for again', async ({ app, page }) => {
  await app.open(list)
  await expect(page.getByText('点击加载更多')).toBeVisible()
  // The next page of the first tab is held until another tab is chosen, so its answer comes late.
  // Any row of it that slipped in would push the number of cards above that of the cancelled
  // orders.
  const release = app.demo.hold('seller/trade/orders')
  await page.getByText('点击加载更多').click()
  await tab(page, '已取消').click()
  release()
  await expect(page.getByText('没有更多了')).toBeVisible()
  await expect(page.locator('.card')).toHaveCount(waiting(app.demo, 'CANCELLED').length)

  await tab(page, '已发货').click()
  await expect(page.locator('.card')).toHaveCount(10)
  // The failure is set after the first 10 rows are there. They have to survive it, and the retry
  // has to add the missing rows without repeating any.
  const mend = app.demo.fail('seller/trade/orders')
  await page.getByText('点击加载更多').click()
  await expect(page.getByText('点击重试')).toBeVisible()
  await expect(page.locator('.card')).toHaveCount(10)
  mend()
  await page.getByText('点击重试').click()
  await expect(page.locator('.card')).toHaveCount(waiting(app.demo, 'WAIT_ROG').length)
})

test('a filter counts once confirmed, belongs to its tab and outlives a look at the details', async ({ app, page }) => {
  // the day that the date sheets open on
  const { create_time } = waiting(app.demo, 'COMPLETE')[3]
  // The order's time is in seconds, while the clock takes milliseconds. It is installed before the
  // page opens, so that the page never sees the real time.
  await page.clock.install({ time: create_time * 1000 })
  await app.open(list)
  await page.getByText('筛选').click()
  await page.getByRole('option', { name: '已完成' }).click()
  // A click beside the sheet closes it without 确定. The choice of 已完成 must then be forgotten, so
  // both the first page and the next one ask for WAIT_PAY.
  await page.mouse.click(20, 400)
  await page.getByText('点击加载更多').click()
  await expect(page.getByText('没有更多了')).toBeVisible()
  expect(asked(app.demo).map(query => query.order_status)).toEqual(['WAIT_PAY', 'WAIT_PAY'])

  // a state with a tab of its own leads there
  await page.getByText('筛选').click()
  await page.getByRole('option', { name: '已完成' }).click()
  await page.getByText('开始时间').locator('visible=true').first().click()
  await sheet(page, '开始时间').getByText('确定').click()
  await sheet(page, '结束时间').getByText('确定').click()
  await app.shot('orders-filter')
  await page.getByText('确定', { exact: true }).locator('visible=true').last().click()
  await expect(tab(page, '已完成')).toHaveAttribute('aria-selected', 'true')
  // Adding 8 hours before taking the remainder gives the seconds since midnight at UTC+8. For
  // 100000 that is 128800 % 86400 = 42400, so midnight is 57600, which is 16:00 UTC. The end of
  // the range, 86399 later, is the last second of the same day.
  const midnight = create_time - (create_time + 8 * 3600) % 86400 // in Shanghai
  const filtered = { order_status: 'COMPLETE', start_time: String(midnight), end_time: String(midnight + 86399) }
  await expect.poll(() => asked(app.demo).at(-1)).toMatchObject(filtered)
  const rows = await page.locator('.card').count()

  await page.getByText('详情').first().click()
  await expect(page.getByText('收货信息')).toBeVisible()
  await back(page).click()
  await expect(tab(page, '已完成')).toHaveAttribute('aria-selected', 'true')
  await expect(page.locator('.card >> visible=true')).toHaveCount(rows)
  // Whether or not the list was fetched again on the way back, the latest query must carry the
  // same state and dates.
  expect(asked(app.demo).at(-1)).toMatchObject(filtered)

  await tab(page, '待付款').click()
  await expect.poll(() => asked(app.demo).at(-1)?.order_status).toBe('WAIT_PAY')
  expect(asked(app.demo).at(-1)).not.toHaveProperty('start_time')
})

test('freight and price: a refusal stays open, a good answer shows in the row', async ({ app, page }) => {
  // WAIT_PAY is a filter and not the state kept in the order: what it finds may itself be NEW, and
  // such an order is needed here.
  const order = waiting(app.demo, 'WAIT_PAY').find(one => one.order_status === 'NEW')!
  await app.open(list)
  await card(page, order.sn).getByText('设置运费').click()
  const dialog = page.locator('.dialog')
  await dialog.locator('input').fill('')
  await dialog.getByText('确定').click()
  await app.toast('请输入金额')

  // The refusal comes with HTTP status 200 and can be told only by the code in the body. The
  // dialog has to stay open with its 25.5, because the next attempt confirms without typing again.
  const agree = app.demo.fail('updateOrderStatus', 200, { code: 5, msg: '订单已被取消' })
  await dialog.locator('input').fill('25.5')
  await dialog.getByText('确定').click()
  await app.toast('订单已被取消')
  await expect(dialog).toBeVisible()
  agree()
  await dialog.getByText('确定').click()
  await app.toast('操作成功')
  await expect(card(page, order.sn)).toContainText('待付款')
  expect(order.shipping_price).toBe(25.5)

  await card(page, order.sn).getByText('订单优惠').click()
  await dialog.locator('input').fill('100')
  await dialog.getByText('确定').click()
  await expect(card(page, order.sn)).toContainText('￥100')
})

test('a new consignee is in the details at once', async ({ app, page }) => {
  // WAIT_SHIP also covers partly shipped orders, so one without a parcel is picked.
  const order = waiting(app.demo, 'WAIT_SHIP').find(one => !one.order_delivery_list!.length)!
  await app.open(`order-module/order-details/order-details?data=${order.sn}`)
  await page.getByText('修改收货人信息').click()
  await page.locator('input').first().fill('段')
  await button(page, '确认').click()
  await app.toast('姓名不能少于2个字')
  await page.locator('input').first().fill('段正明')
  // Slashes, blanks and percent signs have a meaning of their own in addresses. The demo must end
  // up with exactly this text, which shows that encoding on the way neither loses nor doubles
  // anything.
  await page.locator('textarea').first().fill('古城路 3/5 号 100% 果园')
  await button(page, '确认').click()
  await expect(page.getByText('段正明')).toBeVisible()
  expect(order.ship_addr).toBe('古城路 3/5 号 100% 果园')
})

test('an insurance shop accepts one order, and refuses another with a reason @vek', async ({ app, page }) => {
  test.skip(app.edition === 'zemo')
  const [first, second] = findOrders(app.demo, shop, { order_status: 'WAIT_ACCEPT', order_kind: 'INSURANCE', order_type: 'SERVICE' })
  // Runs before the page's own scripts, so the app finds the business type at its start. The
  // wrapper with `type` and `data` is how uni-app keeps objects in localStorage on the web.
  await page.addInitScript(() => localStorage.setItem('sale_business_type_list', JSON.stringify({ type: 'object', data: [{ sale_business_type_id: 4 }] })))
  await app.open(list)

  await card(page, second.sn).getByText('拒绝受理').click()
  await button(page, '确定').click()
  await app.toast('请输入拒绝原因')
  await page.locator('textarea').fill('材料不全')
  await button(page, '确定').click()
  await expect(card(page, second.sn)).toHaveCount(0)

  await card(page, first.sn).getByText('确认受理').click()
  await button(page, '确定').click()
  await expect(card(page, first.sn)).toHaveCount(0)
  await tab(page, '受理中').click()
  await card(page, first.sn).getByText('受理成功').click()
  await page.locator('input').first().fill('20000')
  await button(page, '保存').click()
  await app.toast('请选择还款方式')
  // the wheel takes a moment to stop on its row
  await expect(async () => {
    await page.getByText('请选择', { exact: true }).locator('visible=true').first().click()
    await sheet(page, '还款方式').getByText('等额本息').click()
    await sheet(page, '还款方式').getByText('确定').click()
    // The short timeout lets a round fail quickly, and `toPass` then repeats the whole choice from
    // opening the sheet.
    await expect(page.getByRole('button', { name: '等额本息' })).toBeVisible({ timeout: 1000 })
  }).toPass()
  await button(page, '保存').click()
  await expect(tab(page, '受理中')).toHaveAttribute('aria-selected', 'true')
  await expect(card(page, first.sn)).toHaveCount(0)
  expect(first.credit_order_dto).toMatchObject({ money: '20000', credit_repayment_mode_name: '等额本息', credit_data_json: '[]' })
})
