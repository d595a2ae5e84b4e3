import { expect, test } from './app'

test('home @both', async ({ app, page }) => {
  await app.signIn()
  await app.open()
  await expect(page.getByText('店铺数据')).toBeVisible()
  await page.waitForTimeout(1500)
  await app.shot('home')
  await page.mouse.wheel(0, 700)
  await page.waitForTimeout(1500)
  await app.shot('home2')
  await page.mouse.wheel(0, 1700)
  await page.waitForTimeout(1500)
  await app.shot('home3')
})
test('enterprise', async ({ app, page }) => {
  await app.signIn('13800000001', 'enterprise')
  await app.open()
  await expect(page.getByText('店铺数据')).toBeVisible()
  await page.waitForTimeout(1500)
  await app.shot('ent')
})
