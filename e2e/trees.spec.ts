/*
 * Exercises the tree controls of one gallery page: a region picker that goes level by level,
 * checkbox trees for delivery regions, filters, categories and role menus, and a long tree that is
 * drawn while scrolling. `beforeEach` signs in and opens that page, and each test works in a block
 * of its own. Loading is steered with `fail` and `hold` of the demo, and the functions they return
 * let the real answers through again. A branch of which only a part is chosen is recognised by the
 * `indeterminate` state of its checkbox.
 */
import { expect, test } from './app'

test.beforeEach(async ({ app }) => {
  await app.signIn()
  await app.open('gallery/trees')
})

test.describe('region picker', () => {
  test('leads from the province to the town and closes by itself @both', async ({ app, page }) => {
    await page.getByText('请选择').first().click()
    await expect(page.getByText('请选择所在地区')).toBeVisible()
    await app.shot('region-1')
    for (const name of ['云南省', '昆明市', '呈贡区'])
      await page.getByText(name, { exact: true }).click()
    await expect(page.getByText('斗南街道')).toBeVisible()
    await app.shot('region-4')
    await page.getByText('斗南街道').click()
    // There is no 确定 in this picker: tapping the town, its last level, closes it.
    await expect(page.getByText('请选择所在地区')).toBeHidden()
    await expect(page.getByText('云南省 昆明市 呈贡区 斗南街道')).toBeVisible()

    // opened again it shows what was chosen; an earlier level can be changed
    await page.getByText('云南省 昆明市 呈贡区 斗南街道').click()
    await page.getByRole('tab', { name: '昆明市' }).click()
    await page.getByText('曲靖市').click()
    await page.getByText('马龙区').click()
    // The choice is complete after three levels here. The exact match also proves that the town
    // chosen before, 斗南街道, did not stay behind the new district.
    await expect(page.getByText('云南省 曲靖市 马龙区', { exact: true })).toBeVisible()
  })

  test('a level that fails to load can be tried again', async ({ app, page }) => {
    await page.getByText('请选择').first().click()
    // Set once the picker is open, so the provinces are there and only the next level fails.
    const undo = app.demo.fail('regions/530000/children')
    await page.getByText('云南省').click()
    await expect(page.getByText('重新加载')).toBeVisible()
    await app.shot('region-failed')
    undo()
    await page.getByText('重新加载').click()
    await expect(page.getByText('昆明市')).toBeVisible()
  })

  test('the answer to an earlier tap never replaces a later one', async ({ app, page }) => {
    await page.getByText('请选择').first().click()
    // The cities of 云南省 are held until those of 四川省 are on the screen, so the answers arrive in
    // the opposite order of the taps.
    const release = app.demo.hold('regions/530000/children')
    await page.getByText('云南省').click()
    await page.getByText('四川省').click()
    await expect(page.getByText('成都市')).toBeVisible()
    release()
    // Nothing should change, so there is no event to wait for. Without the pause the check could
    // pass before the late answer has even arrived.
    await page.waitForTimeout(300)
    await expect(page.getByText('成都市')).toBeVisible()
  })
})

test('two groups share the regions of a province, and a saved group comes back untouched @both', async ({ app, page }) => {
  const box = (name: string) => page.getByRole('checkbox', { name, exact: true })
  const groups = page.locator('.card')
  await page.getByText('配送区域1').click()
  await page.getByText('云南省').click()
  await page.getByText('昆明市').click()
  // A single district leaves its province half ticked. That is why the summary adds (部分) to 云南省,
  // while 海南省, taken whole, stands there by its name alone.
  await box('五华区').click()
  await expect(box('云南省')).toBeChecked({ indeterminate: true })
  await box('海南省').click()
  await app.shot('regions')
  await page.getByText('确定').click()
  await expect(groups).toContainText('海南省、云南省(部分)')

  await page.getByText('配送区域2').click()
  // What the first group holds is not offered to the second. 海南省 is gone altogether, while 云南省
  // remains with everything but 五华区.
  await expect(box('海南省')).toHaveCount(0)
  // Ticking the province takes only what is still free in it, so the summary says (部分) although
  // each box on offer is ticked.
  await box('云南省').click()
  await page.getByText('云南省', { exact: true }).click()
  await page.getByText('昆明市', { exact: true }).click()
  await expect(box('盘龙区')).toBeChecked()
  await expect(box('五华区')).toHaveCount(0)
  await page.getByText('确定').click()
  await expect(groups).toContainText(/配送区域2\s*云南省\(部分\)/)

  // Opened and confirmed without a change, the group must read as before. A picker that rounded a
  // partly chosen province up or down would be caught here.
  await page.getByText('配送区域1').click()
  await page.getByText('确定').click()
  await expect(groups).toContainText('海南省、云南省(部分)')
})

test('a filter holds the branch or what was chosen in it, and only what was confirmed', async ({ app, page }) => {
  const box = (name: string) => page.getByRole('checkbox', { name, exact: true })
  const card = page.locator('.card')
  await page.getByText('筛选分类').click()
  await page.getByText('新鲜水果').click()
  await page.getByText('浆果').click()
  await box('蓝莓').click()
  await expect(box('新鲜水果')).toBeChecked({ indeterminate: true })
  await app.shot('filter')
  await page.getByText('确定').click()
  // The pattern wants 蓝莓 right behind the label, so the branches 新鲜水果 and 浆果 above it may not be
  // listed.
  await expect(card).toContainText(/筛选分类\s*蓝莓/)

  await page.getByText('筛选分类').click()
  // The whole branch is ticked and then cancelled. Opened again, the filter has to show the last
  // confirmed choice and not this one.
  await box('新鲜水果').click()
  await page.getByText('取消').click()
  await page.getByText('筛选分类').click()
  await expect(box('蓝莓')).toBeChecked()
  await expect(box('新鲜水果')).toBeChecked({ indeterminate: true })
})

test('a tree that did not load says so and loads again', async ({ app, page }) => {
  const undo = app.demo.fail('regions/depth/3')
  // `beforeEach` has already opened the page and may have loaded the tree, so the failure needs a
  // reload to take effect.
  await page.reload()
  await page.getByText('配送区域1').click()
  await expect(page.getByText('重新加载')).toBeVisible()
  undo()
  await page.getByText('重新加载').click()
  await expect(page.getByText('云南省')).toBeVisible()
})

test('a category is found by its name; only the third level can be chosen', async ({ app, page }) => {
  await page.getByText('平台分类', { exact: true }).click()
  await page.locator('.sar-search input:visible').fill('蓝')
  await expect(page.getByText('浆果')).toBeVisible()
  await expect(page.getByText('柑橘')).toBeHidden()
  // The row 浆果 is drawn because it leads to a match, but as a second-level category it has no
  // checkbox.
  await expect(page.getByRole('checkbox', { name: '浆果' })).toHaveCount(0)
  await app.shot('category')
  await page.getByText('蓝莓').click()
  await page.getByText('确定').click()
  await expect(page.locator('.card')).toContainText('蓝莓')
})

test('"全部选中" follows the menus of a role', async ({ page }) => {
  const box = (name: string) => page.getByRole('checkbox', { name })
  await page.getByRole('tab', { name: '权限' }).click()
  await box('全部选中').click()
  await expect(page.getByText('已选 8 项')).toBeVisible()
  // Clearing 发货 lowers the count from 8 to 6, so one more entry goes with it. Tapping its text
  // afterwards must bring back both, or 全部选中 would stay half ticked.
  await box('发货').click()
  await expect(box('全部选中')).toBeChecked({ indeterminate: true })
  await expect(page.getByText('已选 6 项：订单、查看订单、货品')).toBeVisible()
  await page.getByText('发货').click()
  await expect(box('全部选中')).toBeChecked()
})

test('a long tree is drawn as far as it is scrolled, down to its last row', async ({ page }) => {
  await page.getByRole('tab', { name: '分类' }).click()
  await expect(page.getByText('红富士')).toBeVisible()
  // The last row is not in the document at all until the tree is scrolled towards it.
  await expect(page.getByText('保温箱')).toHaveCount(0)
  // More of the tree is drawn as it scrolls, so one turn of the wheel may not reach the end. The
  // short timeout keeps the rounds quick.
  await expect(async () => {
    await page.mouse.wheel(0, 5000)
    await expect(page.getByText('保温箱')).toBeInViewport({ timeout: 100 })
  }).toPass()
})
