/*
 * Covers the mine tab, the goods list, the offer of a newer version, and the pages with questions
 * and reports. Each test signs in through the `app` fixture, opens a route, and then checks the
 * screen, the app's storage or the calls that the demo backend recorded. `app.demo.fail` replaces
 * an answer of the backend until the function it returns is called. The replacement has to be in
 * place before the page that asks for it is opened, so it comes first in the tests that need it.
 */
import { expect, test } from './app'

test('the mine tab shows who is signed in and the shop\'s money @both', async ({ app, page, edition }) => {
  await app.signIn()
  await app.open('pages/my/my')
  await expect(page.getByText('138****0001')).toBeVisible()
  await app.shot('mine')
  if (edition === 'zemo') {
    await expect(page.getByText('12.87万')).toBeVisible()
    await expect(page.getByText('已开通')).toBeVisible()
  }
  else {
    await expect(page.getByText('400-000-0000')).toBeVisible()
    await expect(page.getByText('我的服务')).toBeHidden()
  }
  // the cashiers and the account pages read these
  await expect.poll(() => app.storage('memberIdentityList')).toBe(true)
  expect(await app.storage('MyAccountInfo')).toMatchObject({ data: { isHavePayPassword: 1 } })

  await page.getByText('常见问题').click()
  await expect(page).toHaveURL(/customer-service\/message/)
})

test('in the enterprise the wallet\'s state is nobody\'s business', async ({ app, page }) => {
  await app.signIn('13800000001', 'enterprise')
  await app.open('pages/my/my')
  // The amount is awaited first because a page that is still empty would also pass a check for
  // something hidden.
  await expect(page.getByText('12.87万')).toBeVisible()
  await expect(page.getByText('已开通')).toBeHidden()
})

test('goods: stock by hand, a deletion and a refused one', async ({ app, page }) => {
  // An empty list means that the inventory service has not been opened, and only then do the cards
  // offer 库存 for typing in a number. The end of this test shows the other case.
  const undo = app.demo.fail('getOpenFunctionService', 200, { code: 0, data: [] })
  await app.signIn('13800000001', 'enterprise')
  await app.open('pages/goodsManagement/index')
  // The locator looks the card up again on every use, so the same helper can also prove that a
  // card has gone.
  const row = (name: string) => page.locator('.card', { hasText: name })

  await row('元谋小番茄').getByText('库存', { exact: true }).click()
  await page.locator('input[type=number], input[inputmode=decimal]').last().fill('88.5')
  await app.shot('goods-stock')
  await page.getByText('确定', { exact: true }).click()
  await expect(row('元谋小番茄')).toContainText('88.5')

  await row('宾川红提').getByText('删除').click()
  await page.getByText('确定', { exact: true }).click()
  await expect(row('宾川红提')).toHaveCount(0)

  // This item already has documents, so the confirmed deletion is refused: the toast gives the
  // reason and the card has to stay.
  await row('云岭高原').getByText('删除').click()
  await page.getByText('确定', { exact: true }).click()
  await app.toast('该货品已有单据，不能删除')
  await expect(row('云岭高原')).toHaveCount(1)

  // the inventory service has opened meanwhile: documents move the stock now
  undo()
  // Leaving the tab and coming back is enough for the goods page to notice the changed answer; the
  // app is not reloaded.
  await page.locator('uni-tabbar').getByText('我的').click()
  await page.locator('uni-tabbar').getByText('货品').click()
  await expect(row('云岭高原').getByText('库存', { exact: true })).toHaveCount(0)
})

test('goods: search, order and category go into one query', async ({ app, page }) => {
  await app.signIn('13800000001', 'enterprise')
  await app.open('pages/goodsManagement/index')
  await expect(page.getByText('云岭高原')).toBeVisible()
  await page.getByText('筛选').click()
  await page.getByText('由高到低').click()
  await page.getByRole('checkbox', { name: '生鲜果蔬' }).click()
  await app.shot('goods-filter')
  await page.getByText('确定', { exact: true }).click()
  // The first card proves the order, and the missing 云岭高原 proves the category. The search word is
  // then added on top of both.
  await expect(page.locator('.card').first()).toContainText('通海大白菜')
  await expect(page.getByText('云岭高原')).toHaveCount(0)
  await page.locator('input').first().fill('石榴')
  await expect(page.locator('.card')).toHaveCount(1)
})

/**
 * `more` is spread last into repData, so a test can add or override single fields, as with
 * mustUpdate.
 */
const offer = (more = {}) => ({ repCode: '0000', repData: { showUpdate: true, versionCode: '2.3.0', downloadUrl: 'https://update.example.com/app.apk', updateLog: '<p>1. 新增报表</p><script>document.title="hacked"</script>', ...more } })

test('a newer version is offered, and declined until the next start', async ({ app, page }) => {
  app.demo.fail('appVersion', 200, offer())
  await app.signIn()
  await app.open()
  await expect(page.getByText('v2.3.0')).toBeVisible()
  await expect(page.getByText('新增报表')).toBeVisible()
  await app.shot('update')
  await page.getByLabel('关闭').click()
  await expect(page.getByText('发现新版本')).toBeHidden()
  // The stored flag silences the offer only while the app runs. The reload counts as a new start,
  // and the offer must return although the flag was set before it.
  expect(await app.storage('updateAppClose')).toBe(true)
  await page.reload()
  await expect(page.getByText('发现新版本')).toBeVisible()
})

test('a forced update can\'t be closed, and a failed download can be tried again', async ({ app, page }) => {
  app.demo.fail('appVersion', 200, offer({ mustUpdate: true }))
  // The download comes from another origin than the page. Without the allow-origin header the
  // browser would hide the 404 and report a network error instead.
  await page.route('https://update.example.com/**', route => route.fulfill({ status: 404, headers: { 'access-control-allow-origin': '*' } }))
  await app.signIn()
  await app.open()
  await expect(page.getByText('(该版本为强制更新)')).toBeVisible()
  await expect(page.getByLabel('关闭')).toHaveCount(0)
  await expect(page.locator('uni-tabbar')).toBeHidden()
  await page.getByText('立即升级').click()
  await app.toast('更新失败-02')
  await expect(page.getByText('立即升级')).toBeVisible()
})

test('only the first edition asks for a newer version @both', async ({ app, page, edition }) => {
  await app.signIn()
  await app.open()
  await expect(page.locator('uni-tabbar')).toBeVisible()
  // A call that must not happen can't be waited for, so the app gets a moment before the record is
  // read. Comparing with the edition demands the call in zemo and forbids it elsewhere.
  await page.waitForTimeout(1500)
  expect(app.demo.calls.some(call => call.path.includes('appVersion'))).toBe(edition === 'zemo')
})

test('questions open their answers; reports are announced', async ({ app, page }) => {
  await app.signIn('13800000001', 'enterprise')
  await app.open('pages/index/askList')
  await app.shot('questions')
  await page.getByText('商家入驻需要经过哪些步骤').click()
  await expect(page.getByText('完善店铺信息')).toBeVisible()
  await app.shot('question')
  await app.open('pages/statement/statement')
  await page.getByText('流量统计').click()
  await app.toast('暂未开放')
  await app.shot('reports')
})
