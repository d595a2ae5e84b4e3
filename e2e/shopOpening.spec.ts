/*
 * Follows people without a shop through opening one: signing in, filling the form, uploading
 * cards, choosing a category and waiting for the review. It also covers a refused application, the
 * map, and the pages about fees and consultation. All uploads use the same picture, so the values
 * that appear in the form come from the demo's answers and not from the image. What was filed is
 * read back from the demo's calls through `filings`. Tests that start beyond the sign-in pages go
 * through `visit`, because a fresh browser is first led to signing in.
 */
import type { DowCenterApplyRecord } from '../src/models/shop'
import type { App, Page } from './app'
import { Buffer } from 'node:buffer'
import { expect, test } from './app'

const picture = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64')

async function upload(page: Page, label: string) {
  // The wait for the chooser starts together with the click. If it began after the click had
  // finished, the event could already be gone.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByLabel(label).click()])
  await chooser.setFiles({ name: 'picture.png', mimeType: 'image/png', buffer: picture })
}

/** The first start leads to the sign-in page, whatever the address. */
async function visit(app: App, page: Page, route: string) {
  // This first opening uses up the redirect to signing in. The route is opened only once that page
  // is visible, or the redirect could still replace it.
  await app.open()
  await expect(page.getByText('我要开店')).toBeVisible()
  await app.open(route)
}

/**
 * The label may be any part of the form item's text, and the first input or textarea inside is
 * taken.
 */
const field = (page: Page, label: string) => page.locator('.sar-form-item', { hasText: label }).locator('input, textarea').first()
/**
 * Bodies of the applications sent, oldest first, so a second submission shows up as a second
 * entry.
 */
const filings = (calls: { path: string, body: unknown }[]) => calls.filter(call => call.path.endsWith('addDowCenterApplyRecord')).map(call => call.body as DowCenterApplyRecord)

test('a member without a shop is led from sign-in to the review @both', async ({ app, page }) => {
  await visit(app, page, 'pages/login/loginIndex/loginIndex')
  await page.locator('uni-input input').first().fill('13800000009')
  await page.locator('uni-input input').last().fill('123456')
  await page.getByText('我已阅读并同意').click()
  await page.getByText('登录', { exact: true }).click()
  await page.getByText('去入驻').click()

  await field(page, '店铺名称').fill('桂芳农资')
  await field(page, '姓名').fill('张桂芳')
  await expect(field(page, '联系电话')).toHaveValue('13800000009')
  await page.getByText('省市区县、乡镇').click()
  for (const region of ['云南省', '昆明市', '呈贡区', '龙城街道'])
    await page.getByText(region, { exact: true }).last().click()
  await expect(page.getByRole('button', { name: '云南省昆明市呈贡区龙城街道' })).toBeVisible()
  await field(page, '详细地址').fill('彩云南路1598号')

  await upload(page, '上传人像面')
  // Nobody types this number: it arrives with the answer to the upload. Waiting for it also keeps
  // the next upload from starting before this one is through.
  await expect(field(page, '证件号码')).toHaveValue('530121199003120045')
  await upload(page, '上传国徽面')
  await expect(page.getByText('2038-03-12')).toBeVisible()
  await upload(page, '上传营业执照')
  await expect(field(page, '统一社会信息代码')).toHaveValue('91530114MA6N00XX0X')
  await app.shot('apply')
  await page.getByText('下一步').click()

  // Submitted too early on purpose. The missing category is reported before the missing consent,
  // and neither attempt may be filed, as the single entry in `filings` shows later.
  await page.getByText('提交', { exact: true }).click()
  await app.toast('请选择店铺分类！')
  await page.getByText('请先选择店铺分类').click()
  // The wheel is confirmed without being turned. Any category will do here, so the one it rests on
  // is taken.
  await page.getByText('确定', { exact: true }).last().click()
  await page.getByText('提交', { exact: true }).click()
  await app.toast('请阅读并同意协议！')
  await page.getByText('我已阅读并同意').last().click()
  await app.shot('apply-end')

  // With the answer held back, the second click of the double click falls into the running
  // request. `toMatchObject` compares the lengths of arrays too, so one expected entry means that
  // exactly one application was sent.
  const answer = app.demo.hold('addDowCenterApplyRecord')
  await page.getByText('提交', { exact: true }).dblclick()
  answer()
  await expect(page.getByText('正在审核！')).toBeVisible()
  await app.shot('apply-status')
  expect(filings(app.demo.calls)).toMatchObject([{ shop_name: '桂芳农资', member_id: 9, town: '龙城街道', address: '彩云南路1598号', longitude: '102.801382' }])
  // All of localStorage is turned into one text, so the card number may not be left under any key.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('530121199003120045')
})

test('a refused applicant finds everything filled in, and files it once more', async ({ app, page }) => {
  // The mobile number in the route is enough to find the refused application; nobody signs in
  // here.
  await visit(app, page, 'pages/apply-server/apply_status?mobile=13800000011')
  await expect(page.getByText('营业执照照片不清晰')).toBeVisible()
  await page.getByText('重新申请').click()
  await expect(field(page, '店铺名称')).toHaveValue('滇池农资经营部')

  // back and forth: one qualification stays one, and a new category stays chosen
  await page.getByText('下一步').click()
  await expect(page.getByText('农资（种子、农药、化肥）').first()).toBeVisible()
  await page.getByText('农资（种子、农药、化肥）').first().click()
  await page.waitForTimeout(600) // the sheet comes to rest
  await page.getByText('生鲜果蔬').last().click()
  await page.waitForTimeout(600) // and the wheel
  await page.getByText('确定', { exact: true }).last().click()
  await page.getByText('上一步').click()
  await page.getByText('下一步').click()
  await expect(page.getByText('生鲜果蔬').first()).toBeVisible()

  await page.getByText('我已阅读并同意').last().click()
  // The toast has to show the server's own message. The form must keep its contents, because the
  // second submission follows without filling in anything.
  const refuse = app.demo.fail('addDowCenterApplyRecord', 403, { code: 403, message: '请稍后再提交' })
  await page.getByText('提交', { exact: true }).click()
  await app.toast('请稍后再提交')
  refuse()
  await page.getByText('提交', { exact: true }).click()
  await expect(page.getByText('正在审核！')).toBeVisible()
  // Takes the latest application, whether or not the refused attempt is in the record as well.
  const filed = filings(app.demo.calls).at(-1)!
  expect(filed).toMatchObject({ member_id: 11, sale_business_type_list: [{ sale_business_type_id: 2 }] })
  // The list must hold exactly these four in this order. Adding a qualification on each pass
  // through the step would make it longer.
  expect(filed.credentials_type_list!.map(({ credentials_type_id }) => credentials_type_id)).toEqual([4, 4, 2, 3])
})

test('an address is picked on the map', async ({ app, page, context }) => {
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ longitude: 102.8, latitude: 24.88 })
  await visit(app, page, 'pages/apply-server/apply')
  // who comes back without a place is offered the regions, and then the map again
  await page.getByText('省市区县、乡镇').click()
  await expect(page.getByText('斗南国际花卉产业园')).toBeVisible()
  await page.goBack()
  await page.getByText('省市区县、乡镇').click()
  await expect(page.getByText('云南省', { exact: true })).toBeVisible()
  await page.getByLabel('关闭').last().click()
  await page.getByText('省市区县、乡镇').click()
  await page.locator('uni-input input').last().fill('花卉')
  await page.keyboard.press('Enter')
  // The position set above, 102.8 and 24.88, is asked for as 102.802000,24.882000: moved by 0.002
  // each way, longitude first, with six decimals.
  await expect.poll(() => app.demo.calls.filter(({ path }) => path.endsWith('place/around')).at(-1)?.input.location).toBe('102.802000,24.882000')
  await app.shot('map')
  await page.getByText('斗南国际花卉产业园').click()
  await expect(page.getByText('云南省昆明市呈贡区')).toBeVisible()
  // The detailed address joins the street address and the name of the place, while the region goes
  // into its own field.
  await expect(field(page, '详细地址')).toHaveValue('彩云南路1614号斗南国际花卉产业园')
})

test('a picture that is no card is not kept', async ({ app, page }) => {
  await visit(app, page, 'pages/apply-server/apply')
  // The answer itself is a success, with status 200, and only `image_status` tells that the
  // picture shows something else. The upload button has to remain, since the picture must not take
  // its place.
  app.demo.fail('checkBaidu', 200, { code: 1, data: { image_status: 'other_type_card', words_result: {} } })
  await upload(page, '上传人像面')
  await app.toast('文件类型不匹配，请重新上传')
  await expect(page.getByLabel('上传人像面')).toBeVisible()
})

test('fees, questions and a consultation before any sign-in', async ({ app, page }) => {
  await app.open('pages/login/login')
  await page.getByText('我要开店').click()
  await expect(page.getByText('入驻六步骤')).toBeVisible()
  await app.shot('opening')
  const undo = app.demo.fail('querySaleBusinessTypeList', 500)
  await page.getByText('资费明细').click()
  await expect(page.getByText('重新加载').first()).toBeVisible()
  undo()
  await page.getByText('重新加载').first().click()
  await expect(page.getByText('100元/月 x12个月 = 1200元')).toBeVisible()
  await page.getByText('常见问题').last().click()
  await expect(page.getByText('店铺入驻：需要准备哪些资料？')).toBeVisible()

  await page.getByText('我要咨询').last().click()
  await field(page, '姓名').fill('王女士')
  // Eleven digits, yet refused, so a right length alone is not enough for a phone number.
  await field(page, '联系电话').fill('12345678901')
  await page.getByText('提交', { exact: true }).click()
  await app.toast('手机号码不正确')
  await field(page, '联系电话').fill('13900000000')
  await page.getByText('提交', { exact: true }).click()
  await app.toast('提交成功')
  await expect(page.getByText('店铺入驻：需要准备哪些资料？')).toBeVisible()
})
