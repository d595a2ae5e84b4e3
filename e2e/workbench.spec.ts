import { expect, test } from './app'

const services = 'getOpenFunctionService'
/**
 * A successful answer that lists a single service, so only its status varies. With status 3 the
 * tests expect the service to count as not opened: its menus are hidden and it is offered under
 * 开通服务.
 */
const service = (function_service_status_id: number) => ({ code: 0, data: [{ function_service_id: 1, function_service_name: '进销存', function_service_status_id }] })

test('a founder finds the shop\'s features and opens them @both', async ({ app, page, edition }) => {
  await app.signIn()
  await app.open('pages/workbench/workbench')
  await expect(page.getByText('您有一笔新的订单')).toBeVisible()
  await expect(page.getByRole('button', { name: '代销商品' })).toBeVisible()
  await expect(page.getByRole('button', { name: '我的账户' })).toHaveCount(edition === 'vek' ? 0 : 1)
  await expect(page.getByText('服务', { exact: true })).toHaveCount(edition === 'vek' ? 0 : 1)
  await app.shot('workbench')
  await page.getByRole('button', { name: '订单列表' }).click()
  await expect(page).toHaveURL(/newsOrder\/orderNews/)
  await expect(page.locator('uni-tabbar')).toBeVisible()
})

test('the enterprise\'s menu grows with the inventory service @both', async ({ app, page, edition }) => {
  const undo = app.demo.fail(services, 200, service(3))
  await app.signIn('13800000001', 'enterprise')
  await app.open('pages/workbench/workbench')
  const goods = page.getByRole('button', { name: edition === 'vek' ? '农机管理' : '货品管理' })
  // Waiting for this button proves that the menu has arrived. `toBeHidden` also passes on a page
  // that is still empty, so the two checks below would prove nothing if they came first.
  await expect(goods).toBeVisible()
  await expect(page.getByRole('button', { name: '采购订单' })).toBeHidden()
  await expect(page.getByText('您有一笔新的订单')).toBeHidden()

  // From here the demo gives its own answer again. Leaving the tab and coming back must be enough
  // to show the new menu, without another sign-in.
  undo()
  await page.locator('uni-tabbar').getByText('货品').click()
  await expect(page.getByText('云岭高原硫酸钾复合肥')).toBeVisible()
  await page.locator('uni-tabbar').getByText('工作台').click()
  await expect(page.getByRole('button', { name: '采购订单' })).toBeVisible()
})

test('a failed menu can be asked for again; a failed question about services hides none of it', async ({ app, page }) => {
  // This failure stays for the whole test, while the one for the menus is lifted halfway. The menu
  // must therefore appear although this question is still unanswered.
  app.demo.fail('checkLoginApplyStatus')
  const undo = app.demo.fail('workbench/menus')
  await app.signIn()
  await app.open('pages/workbench/workbench')
  await expect(page.getByText('重新加载')).toBeVisible()
  undo()
  await page.getByText('重新加载').click()
  await expect(page.getByRole('button', { name: '订单列表' })).toBeVisible()
})

test('a withdrawal needs a verified wallet', async ({ app, page }) => {
  // The request itself succeeds: the wallet holds a balance of 5, so `is_authentication: 0` is
  // what the page has to stop at.
  app.demo.fail('getMyAccountInfo', 200, { code: 0, data: { walletList: [{ account_id: 1, account_type_id: 8, account_balance: 5, is_authentication: 0 }] } })
  await app.signIn()
  await app.open('pages/workbench/workbench')
  await page.getByRole('button', { name: '提现' }).click()
  await expect(page.getByText('您未认证，请先认证！')).toBeVisible()
})

test('the merchant\'s choice of menus is saved, and a refused one stays on screen', async ({ app, page }) => {
  await app.signIn()
  await app.open('pages/workbench/isCompile')
  await page.getByRole('checkbox', { name: '订单列表' }).click()
  await page.getByRole('checkbox', { name: '打印设备' }).click()
  await app.shot('workbench-editor')

  // Limited to POST, because the same path also loads the menus. The refusal comes as HTTP 200
  // with `code: 1`, so the page has to read the body to notice it.
  const undo = app.demo.fail('workbench/menus', 200, { code: 1, msg: '最多选择八项' }, 'POST')
  await page.getByText('保存').click()
  await app.toast('最多选择八项')
  await expect(page).toHaveURL(/isCompile/)

  undo()
  await page.getByText('保存').click()
  await expect(page).toHaveURL(/workbench\/workbench/)
  // Two saves were sent, and the refused one may be on record too, so the search runs from the
  // end.
  const saved = app.demo.calls.findLast(call => call.method === 'POST' && call.path.endsWith('workbench/menus'))
  // Needs 102 first, a number last and at least one more comma between them: `102,7,31` matches,
  // `102,31` does not.
  expect(saved?.input.menu_ids).toMatch(/^102,.*,\d+$/)
})

test('services: all of them, and those that the shop has opened', async ({ app, page }) => {
  await app.signIn()
  await app.open('pages/workbench/applicationService')
  await expect(page.getByText('云仓')).toBeVisible()
  await app.shot('services')
  // Set only after the full list was checked, so the second half sees a shop without the opened
  // service.
  app.demo.fail(services, 200, service(3))
  await app.open('pages/my/my')
  await page.getByText('我的服务').click()
  await expect(page.getByText('云仓')).toBeHidden()
  await page.getByText('开通服务', { exact: true }).click()
  await expect(page.getByText('进销存')).toBeVisible()
})
