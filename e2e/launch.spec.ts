/*
 * Checks where the app lands when it starts: on a new phone, as a keeper, and with an account that
 * is refused.
 */
import { expect, test } from './app'

test('a new phone starts on the sign-in page with an identity of its own @both', async ({ app, page }) => {
  await app.open()
  await expect(page.getByText('我要开店')).toBeVisible()
  expect(await app.storage('uuid')).toHaveLength(36)
  await app.shot('login')
})

test('a warehouse keeper in enterprise mode has four tabs, and a push message about an order leads to the order tab', async ({ app, page }) => {
  await app.signIn('13800000004', 'enterprise')
  await app.open()
  const tabs = page.locator('.uni-tabbar__item:visible')
  await expect(tabs).toHaveText(['首页', '工作台', '报表', '我的'])

  // The message is an event whose payload is JSON in a string. It also takes the app out of the
  // enterprise's four tabs.
  await page.evaluate(() => window.dispatchEvent(new CustomEvent('push', { detail: { payload: '{"sendType":61}' } })))
  await expect(tabs).toHaveText(['首页', '消息', '工作台', '订单', '我的'])
  await expect(page).toHaveURL(/pages\/newsOrder\/orderNews/)
})

test('an account that the server no longer knows lands on one sign-in page', async ({ app, page }) => {
  await app.signIn()
  app.demo.fail(/seller/, 403, {})
  await app.open()
  await expect(page.getByText('我要开店')).toBeVisible()
  // Gives late redirects time to arrive; without the wait a second sign-in page could be missed.
  await page.waitForTimeout(800)
  await expect(page.locator('uni-page[data-page="pages/login/login"]')).toHaveCount(1)
  expect(await app.storage('accessToken')).toBeNull()
})
