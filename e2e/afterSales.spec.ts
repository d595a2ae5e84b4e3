/*
 * Follows returned goods through audit, stock-in and refund in a browser, with the demo as back
 * end. The tests work on both sides: they change the demo's records directly, act on the page,
 * then compare what it shows with the calls that the demo recorded. Requests are taken by their
 * index in the demo's list, so the order of that list and its numbers matter here.
 */
import type { Page } from '@playwright/test'
import type { Demo } from '../demo/demo'
import { afterSales } from '../demo/areas/afterSales'
import { services } from '../demo/areas/workbench'
import { expect, test } from './app'

const tab = (page: Page, name: string) => page.getByRole('tab', { name })
/**
 * Looks only inside the dialog, since the page may hold the same word.
 */
const confirm = (page: Page) => page.locator('uni-modal').getByText('确定', { exact: true }).click()
const card = (page: Page, sn: string) => page.locator('.card', { hasText: sn })
/** Shops with the inventory service take returns at their warehouses. */
const inventory = (demo: object, open: boolean) => services(demo)[0].function_service_status_id = open ? 2 : 3
/**
 * A call is recorded before a `fail` or `hold` takes effect, so refused and waiting audits count
 * too.
 */
const audits = ({ calls }: Demo) => calls.filter(({ path }) => path.includes('after-sales/audit'))

test('a return is answered with an address, put in stock and refunded, and the list follows @both', async ({ app, page }) => {
  test.slow()
  await app.signIn()
  // Decides where the goods go back to: without the service the audit below names address type 1,
  // with it the next test expects type 2.
  inventory(app.demo, false)
  const request = afterSales(app.demo)[0]
  await app.open('pages/newsOrder/orderAfter')
  await expect(tab(page, '待审核')).toHaveText('待审核4')
  // Only the digits of the label are kept, and later counts are compared with this number instead
  // of a fixed one.
  const underWay = Number((await tab(page, '售后中').textContent())!.replace(/\D/g, ''))
  await app.shot('after-sales')

  await card(page, request.sn).click()
  await expect(page.getByText('物流园二号仓').first()).toBeVisible()
  await page.locator('textarea').fill('请寄到二号仓')
  await app.shot('after-sales-audit')
  await page.getByText('通过', { exact: true }).click()
  await confirm(page)

  // The passed request moves from one tab to the other: 4 becomes 3 here, and the other tab gains
  // one.
  await expect(tab(page, '待审核')).toHaveText('待审核3')
  await expect(card(page, request.sn)).toHaveCount(0)
  await expect(tab(page, '售后中')).toHaveText(`售后中${underWay + 1}`)
  expect(audits(app.demo)[0].input).toMatchObject({ audit_status: 'PASS', audit_remark: '请寄到二号仓', addr_type: '1', addr_id: '301' })

  await tab(page, '售后中').click()
  await card(page, request.sn).click()
  await page.getByText('入库', { exact: true }).click()
  await page.getByText('退款', { exact: true }).click()
  await expect(page.getByText('退款已原路退回买家')).toBeVisible()
  await app.shot('after-sales-refunded')

  await page.locator('.sar-navbar').last().locator('[class*=back], [class*=icon]').first().click()
  // The refund takes the request out again, so the count is back where it began.
  await expect(tab(page, '售后中')).toHaveText(`售后中${underWay}`)
  await expect(tab(page, '售后中')).toHaveAttribute('aria-selected', 'true')
  await tab(page, '已完成').click()
  await expect(card(page, request.sn)).toBeVisible()
})

test('an audit can\'t be sent twice, and a refused one stays on the page', async ({ app, page }) => {
  await app.signIn()
  inventory(app.demo, true)
  await app.open(`order-module/order-details/order_details_return?sn=${afterSales(app.demo)[0].sn}`)
  await expect(page.getByText('大渔街道').first()).toBeVisible()
  // The refusal comes with HTTP status 200 and a code of 1 in the body. The demo's own handler
  // doesn't run, so the request is still open for the second audit.
  const undo = app.demo.fail('after-sales/audit', 200, { code: 1, msg: '买家已撤销申请' })
  await page.getByText('拒绝', { exact: true }).click()
  await confirm(page)
  await app.toast('买家已撤销申请')
  await expect(page.getByText('拒绝', { exact: true })).toBeVisible()
  undo()

  // Keeps the answer back, so that the page can be tapped while its audit is still on the way.
  const release = app.demo.hold('after-sales/audit')
  await page.getByText('通过', { exact: true }).click()
  await confirm(page)
  // The refused audit and the waiting one.
  await expect.poll(() => audits(app.demo)).toHaveLength(2)
  await expect(page.locator('uni-modal')).toBeHidden()
  // `force` skips Playwright's checks, so the tap is made even if something covers the button.
  await page.getByText('拒绝', { exact: true }).click({ force: true })
  await app.toast('请不要连续点击')
  release()
  await expect(page.getByText('通过', { exact: true })).toHaveCount(0)
  // Still two after the release: the tap in between sent nothing.
  expect(audits(app.demo)).toHaveLength(2)
  expect(audits(app.demo)[1].input).toMatchObject({ audit_status: 'PASS', addr_type: '2', addr_id: '41' })
})

test('a return without a refund amount can be refused, not passed', async ({ app, page }) => {
  await app.signIn()
  const request = afterSales(app.demo)[0]
  // Changes the demo's own record, and must come before the page loads it.
  request.refund_info!.refund_price = 0
  await app.open(`order-module/order-details/order_details_return?sn=${request.sn}`)
  await page.getByText('通过', { exact: true }).click()
  await app.toast('请填写退款金额')
  await page.getByText('拒绝', { exact: true }).click()
  await confirm(page)
  // Reads the record in the demo, not the page, and polls because the call ends some time after
  // the tap.
  await expect.poll(() => request.service_status).toBe('REFUSE')
})

test('counted goods survive a refused stock-in, and impatient taps put in stock and refund once', async ({ app, page }) => {
  await app.signIn()
  inventory(app.demo, false)
  const request = afterSales(app.demo)[4]
  const sent = (path: string) => app.demo.calls.filter(call => call.path.includes(path))
  await app.open(`order-module/order-details/order_details_return?sn=${request.sn}`)
  // Counts one piece less on the first line, which shows below as 2 returned and 1 stored.
  await page.locator('[class*=stepper][class*=decrease]').first().click()
  await page.locator('textarea').fill('少一件')
  const undo = app.demo.fail('put-in/warehouse', 500, { code: 500, message: '仓库正在盘点' })
  const put = page.getByText('入库', { exact: true })
  await put.click()
  await app.toast('仓库正在盘点')
  // The first detail call opened the page and the second follows the refusal. Waiting for it
  // proves that the count and the remark outlive the reload.
  await expect.poll(() => sent('after-sales/detail')).toHaveLength(2)
  undo()

  await put.dblclick()
  const refund = page.getByText('退款', { exact: true })
  await refund.dblclick()
  await expect(page.getByText('退款已原路退回买家')).toBeVisible()
  // The refused call and one more: the double tap added a single call.
  expect(sent('put-in/warehouse')).toHaveLength(2)
  // Empty objects accept any line, but the list must have exactly three.
  expect(sent('put-in/warehouse')[1].body).toMatchObject({ remark: '少一件', storage_list: [{ return_num: 2, storage_num: 1 }, {}, {}] })
  expect(sent('after-sales/refund')).toHaveLength(1)
})
