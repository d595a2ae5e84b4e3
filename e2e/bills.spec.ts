/*
 * Exercises the bill cards, the goods check and the printer list of one gallery page. Each test
 * starts there, signed in to the enterprise, and reads the outcome from toasts, states and counts
 * on the page. The demo server is used directly only to hold back a printer's answer.
 */
import { expect, test } from './app'

test.beforeEach(async ({ app }) => {
  await app.signIn('13800000001', 'enterprise')
  await app.open('gallery/bills')
})

test('a card opens its document, its button acts on it @both', async ({ app, page }) => {
  await page.getByRole('button', { name: '入库' }).first().click()
  await app.toast('处理 CGDD20240203001')
  // Away from its button the card answers with 查看 instead of 处理, so the two clicks have to stay
  // apart.
  await page.getByText('云岭化肥厂').first().click()
  await app.toast('查看 CGDD20240203002')
  await app.shot('bills-waiting')
  await page.getByText('调拨', { exact: true }).click()
  await app.shot('bills-transfer')
  await page.getByText('历史').click()
  await app.shot('bills-past')
})

test('goods are received up to what is open, and the button is free again after a "no"', async ({ app, page }) => {
  await page.getByText('核对货品').click()
  const card = page.locator('.card')
  await expect(page.getByText('已选2件')).toBeVisible()
  await expect(card.nth(2).getByRole('checkbox')).toHaveAttribute('aria-disabled', 'true')
  await app.shot('goods-check')

  const ok = page.getByText('确定入库', { exact: true })
  // This first try is called off; the same button has to work again below.
  await ok.click()
  await page.getByText('取消').click()
  // 9 is more than is open, so the line that is sent reads 5.
  await card.nth(0).locator('input').fill('9')
  await card.nth(0).locator('input').blur()
  await card.nth(1).getByRole('checkbox').click()
  await expect(page.getByRole('checkbox', { name: '全选' })).toHaveAttribute('aria-checked', 'false')
  await ok.click()
  await page.getByText('确定', { exact: true }).click()
  await expect(page.locator('.sent')).toHaveText('云岭高 5')

  // The first click ticks everything, the second clears it, which leaves nothing to receive.
  await page.getByText('全选').click()
  await page.getByText('全选').click()
  await ok.click()
  await app.toast('请选择入库商品！')
})

test('a printer is connected, and deleted after a question', async ({ app, page }) => {
  await page.getByText('打印机', { exact: true }).click()
  const printers = page.locator('.printer')
  await expect(printers).toHaveCount(3)
  await app.shot('printers')
  // While the answer is held, the connecting notice stays long enough to be seen.
  const release = app.demo.hold('LinkState')
  await printers.nth(1).getByText('连接', { exact: true }).click()
  await expect(page.getByText('连接中~~~~')).toBeVisible()
  release()
  await expect(printers.nth(1)).toContainText('已连接')
  await printers.nth(2).getByText('连接', { exact: true }).click()
  await app.toast('设备不在线')

  await printers.nth(0).getByLabel('删除').click()
  await page.getByText('取消').click()
  await printers.nth(0).getByLabel('删除').click()
  await page.getByText('确定', { exact: true }).click()
  // The cancelled try removes nothing: two tries take the list from 3 to 2.
  await expect(printers).toHaveCount(2)
  await expect(page.getByText('呈贡一号仓前台')).toHaveCount(0)
})
