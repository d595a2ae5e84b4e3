import { expect, test } from './app'

test.describe('region picker', () => {
  test.beforeEach(async ({ app }) => {
    await app.signIn()
    await app.open('gallery/trees')
  })

  test('leads from the province to the town and closes by itself @both', async ({ app, page }) => {
    await page.getByText('请选择').first().click()
    await expect(page.getByText('请选择所在地区')).toBeVisible()
    await app.shot('region-1')
    for (const name of ['云南省', '昆明市', '呈贡区'])
      await page.getByText(name, { exact: true }).click()
    await expect(page.getByText('斗南街道')).toBeVisible()
    await app.shot('region-4')
    await page.getByText('斗南街道').click()
    await expect(page.getByText('请选择所在地区')).toBeHidden()
    await expect(page.getByText('云南省 昆明市 呈贡区 斗南街道')).toBeVisible()

    // opened again it shows what was chosen; an earlier level can be changed
    await page.getByText('云南省 昆明市 呈贡区 斗南街道').click()
    await page.getByRole('tab', { name: '昆明市' }).click()
    await page.getByText('曲靖市').click()
    await page.getByText('马龙区').click()
    await expect(page.getByText('云南省 曲靖市 马龙区', { exact: true })).toBeVisible()
  })

  test('a level that fails to load can be tried again', async ({ app, page }) => {
    await page.getByText('请选择').first().click()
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
    const release = app.demo.hold('regions/530000/children')
    await page.getByText('云南省').click()
    await page.getByText('四川省').click()
    await expect(page.getByText('成都市')).toBeVisible()
    release()
    await page.waitForTimeout(300)
    await expect(page.getByText('成都市')).toBeVisible()
  })
})
