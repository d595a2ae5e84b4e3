/*
 * Orders goods on the gallery's cart page and follows them to where they end up. Each test starts
 * signed in on that page and finds goods and their SKU rows by the text they show. With a user
 * record the orders are checked in the calls the demo server has noted; without one they lie in
 * `noLoginCart` in storage until a sign-in sends them on. The last test leaves the cart and checks
 * the sums of a document.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './app'

const goods = (page: Page, name: string) => page.locator('.cell').filter({ hasText: name })
/**
 * The last button of a stepper is the one that adds. If the text fits several rows, the last of
 * them is used.
 */
const plus = (page: Page, row: string) => page.locator('.offer').filter({ hasText: row }).locator('.sar-stepper__button').last()

/** A merchant without a user record orders into the cart on the phone. */
async function signOut(page: Page) {
  // The tokens stay; only the user record goes. The `seeded` flag keeps the script of `signIn`
  // from putting it back at the reload.
  await page.evaluate(() => localStorage.removeItem('user'))
  await page.reload()
}

test.beforeEach(async ({ app }) => {
  await app.signIn()
  await app.open('gallery/cart')
})

test('several SKUs go into the cart at once; what it holds already is raised @both', async ({ app, page }) => {
  await goods(page, '雨靴').getByLabel('选择规格').click()
  await page.getByText('加入购物车', { exact: true }).click()
  await app.toast('请先选择加入购物车的商品')

  await plus(page, '黑色 / 39').click()
  await plus(page, '黑色 / 41').click()
  await plus(page, '黑色 / 41').click()
  // The tab counts SKUs, not pairs: one of size 39 and two of size 41 make 2, not 3.
  await expect(page.getByRole('tab', { name: '黑色' })).toContainText('2')
  await page.getByLabel('切换规格').click()
  await expect(page.getByRole('tab', { name: '41' })).toContainText('1')
  await app.shot('specs')
  await page.getByText('加入购物车', { exact: true }).click()
  await app.toast('已加入购物车')
  await expect(page.getByText('加入购物车', { exact: true })).toBeHidden()

  // What is new and what is held already take different paths: the held SKU is set to its new
  // total, 2 + 1 = 3, and the new one is added with its 2. `toEqual` also checks the order and
  // that no further call was made.
  const sent = app.demo.calls.filter(call => call.method === 'PUT' && call.path.startsWith('trade/carts'))
    .map(({ path, body }) => [path, (body as { cart_sku_list: { sku_id: number, num: number }[] }).cart_sku_list.map(line => [line.sku_id, line.num])])
  // the cart held two pairs of the first one
  expect(sent).toEqual([['trade/carts/sku', [[71000, 3]]], ['trade/carts', [[71020, 2]]]])
  expect(await app.storage('updateCartList')).toBe(true)
})

test('a refused line leaves the sheet open with its quantities', async ({ app, page }) => {
  // The refusal comes with status 200, so only `code: 1` in the body tells it from a success.
  app.demo.fail('trade/carts', 200, { code: 1, msg: '库存不足' }, 'PUT')
  await goods(page, '山泉水').getByLabel('选择规格').click()
  await plus(page, '/ 箱').click()
  await page.getByText('加入购物车', { exact: true }).click()
  await app.toast('库存不足')
  await expect(page.locator('.offer').filter({ hasText: '/ 箱' }).locator('input')).toHaveValue('1')
})

test('boxes and bottles stay apart on the phone, and move to the server with the sign-in', async ({ app, page }) => {
  // Triples the time limit, as two orders, several reloads and a whole sign-in run in one test.
  test.slow()
  await signOut(page)
  for (const unit of ['/ 箱', '/ 瓶']) {
    await goods(page, '山泉水').getByLabel('选择规格').click()
    await plus(page, unit).click()
    await page.getByText('加入购物车', { exact: true }).click()
    await expect(page.getByText('加入购物车', { exact: true })).toBeHidden()
  }
  // Two lines of one piece each, not one line of two: SKU and unit keep them apart.
  expect(await app.storage('noLoginCart')).toMatchObject([{ sku_id: 72002, unit_id: 3, num: 1 }, { sku_id: 72000, unit_id: 1, num: 1 }])

  // Without the tokens the reload leads to signing in, while the cart on the phone stays in
  // storage.
  await page.evaluate(() => ['accessToken', 'refreshToken'].forEach(key => localStorage.removeItem(key)))
  await page.reload()
  await page.getByText('登录', { exact: true }).click()
  await page.locator('uni-input input').first().fill('13800000001')
  await page.locator('uni-input input').last().fill('123456')
  await page.getByText('我已阅读并同意').click()
  await page.getByText('登录', { exact: true }).click()
  // The upload follows the sign-in in its own time, so both the call and the emptied cart are
  // polled for.
  await expect.poll(() => app.demo.calls.some(call => call.method === 'POST' && call.path === 'trade/carts')).toBe(true)
  await expect.poll(() => app.storage('noLoginCart')).toEqual([])
})

test('a stepper counts quick taps at once and takes back what the server refuses', async ({ app, page }) => {
  const apple = goods(page, '红富士')
  // With the answer held back, the 3 can only come from the taps themselves.
  const release = app.demo.hold('trade/carts', 'POST')
  for (let tap = 0; tap < 3; tap++)
    await apple.getByLabel('增加').click()
  await expect(apple.locator('.num')).toHaveText('3')
  release()
  await app.toast('已加入购物车')
  // However many calls the taps led to, the last one that writes has to carry the final count. The
  // values of `input` are strings, hence '3'.
  await expect.poll(() => app.demo.calls.filter(call => /^trade\/carts(?:\/sku.*)?$/.test(call.path) && call.method !== 'GET').at(-1)?.input).toMatchObject({ num: '3' })

  app.demo.fail('trade/carts/sku', 500)
  // The failed call has to bring the count back from 2 to 3.
  await apple.getByLabel('减少').click()
  await expect(apple.locator('.num')).toHaveText('3')
})

test('a document adds up as it is written', async ({ app, page }) => {
  await page.getByRole('tab', { name: '单据' }).click()
  const line = page.locator('.card').nth(1)
  await line.locator('.price-box input').fill('2.5')
  // One more piece makes two: 2.5 × 2 = 5.00. The total of 659.00 leaves 654.00 for the rest of
  // the document.
  await line.locator('.sar-stepper__button').last().click()
  await expect(line).toContainText('5.00')
  await expect(page.getByText('￥659.00')).toBeVisible()
  await line.getByText('单位').click()
  await page.getByText('件', { exact: true }).click()
  await expect(line).toContainText('484.00')
  // With the first line gone, the total equals the 484.00 of the line changed above.
  await page.getByLabel('删除').first().click()
  await expect(page.getByText('￥484.00')).toBeVisible()
  await app.shot('document')
})
