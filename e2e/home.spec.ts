/*
 * Runs the start page through its states: waiting, partly failed, reloaded, switched between shop
 * and enterprise, and new. Tests set the demo server's answers before the step that needs them,
 * then sign in and open the page. Some results show on the page itself; others are read from
 * storage or from the last matching call the server has noted. The member's number given to
 * `signIn` decides which tabs, menus and questions appear.
 */
import { expect, test } from './app'

test('works before its figures arrive, and one that fails leaves the others standing @both', async ({ app, page }) => {
  // Two answers are held and a third one fails, so the name, the labels and the menu have to stand
  // without them.
  const release = [app.demo.hold('seller/trade'), app.demo.hold('seller/account')]
  app.demo.fail('marketing-brief-reports')
  await app.signIn()
  await app.open()
  await expect(page.getByText('云岭农资旗舰店')).toBeVisible()
  await expect(page.getByText('总销售额(元)')).toBeVisible()
  await app.shot('home-waiting')
  await page.getByText('订单列表').click()
  await expect(page).toHaveURL(/orderNews/)
  // The page is left and entered again before the answers are let go, so they must still find
  // their place in it.
  await page.locator('.uni-tabbar__item', { hasText: '首页' }).click()

  release.forEach(end => end())
  const figure = (label: string) => page.locator('.cell', { hasText: label }).locator('.value')
  await expect(figure('总销售额')).toHaveText(/^\d+\.\d\d$/)
  // The failed call shows as a dash here, while the figures around it are filled in.
  await expect(figure('订单总数')).toHaveText('–')
  await expect(figure('待付款')).toHaveText(/^\d+$/)
  await expect(figure('可提金额')).toHaveText('12.55万')
  await app.shot('home')
})

test('a menu once seen is there before any answer @both', async ({ app, page }) => {
  await app.signIn()
  await app.open()
  await expect(page.getByText('订单列表')).toBeVisible()
  const release = app.demo.hold('')
  // `commit` returns as soon as the new document begins to load, so the click below falls into the
  // start of the page instead of after it.
  await page.reload({ waitUntil: 'commit' })
  await page.getByText('订单列表').click()
  await expect(page).toHaveURL(/orderNews/)
  release()
})

test('a keeper reaches the goods, whose tab is hidden', async ({ app, page }) => {
  await app.signIn('13800000004', 'enterprise')
  await app.open()
  await expect(page.locator('.uni-tabbar__item', { hasText: '货品' })).toBeHidden()
  // With the tab hidden, the menu entry is the way to a page that others reach from the tab bar.
  await page.getByText('货品档案').click()
  await expect(page).toHaveURL(/goodsManagement/)
  await app.shot('keeper-goods')
})

test('a counter opens the list that it counts, on its tab', async ({ app, page }) => {
  await app.signIn()
  await app.open()
  await page.getByText('待发货', { exact: true }).click()
  await expect(page).toHaveURL(/orderNews/)
  // Calls with a `page_size` of 1 are passed over; the last of the others has to ask for the
  // status of the counter that was clicked.
  await expect.poll(() => app.demo.calls.findLast(call => call.path.endsWith('trade/orders') && call.input.page_size !== '1')?.input.order_status).toBe('WAIT_SHIP')
})

test('charts come with the scroll and keep their period @both', async ({ app, page, edition }) => {
  const trend = page.locator('.card', { hasText: '营收趋势' })
  // One turn of the wheel may not be enough while the page still grows. Each attempt scrolls 3000
  // pixels and waits half a second for the text, until it shows.
  const scrollTo = (text: string) => expect(async () => {
    await page.mouse.wheel(0, 3000)
    await expect(trend.getByText(text).first()).toBeVisible({ timeout: 500 })
  }).toPass()

  await app.signIn()
  await app.open()
  await expect(page.getByText('资产中心')).toBeVisible()
  // In zemo this call must not go out before the scroll; vek is left out of the check.
  if (edition === 'zemo')
    expect(app.demo.calls.filter(call => call.path.endsWith('sale-goods'))).toEqual([])
  await scrollTo('今天')
  await expect(page.locator('canvas')).toHaveCount(3)
  await trend.getByText('今天').click()
  await page.locator('.sar-action-sheet').getByText('本周').click()
  await expect(trend.getByText('本周')).toBeVisible()
  // The choice has to reach the server too, not just the label.
  await expect.poll(() => app.demo.calls.findLast(call => call.path.endsWith('income-trend'))?.input.stat_time).toBe('THIS_WEEK')
  await app.shot('home-charts')

  // The period outlives the reload, as the chart comes up with 本周 without being asked.
  await page.reload()
  await scrollTo('本周')
})

test('a switch of the shop moves everything that belongs to it, a refused one nothing', async ({ app, page }) => {
  await app.signIn()
  await app.open()
  await page.getByLabel('切换店铺/企业').click()
  await app.shot('switch')

  // A refusal with status 200: the page has to go by `code` and leave shop 101 in storage.
  const undo = app.demo.fail('switch-shop', 200, { code: 1, msg: '店铺已停用' })
  const tea = page.getByText('云岭茶业专营店')
  await tea.click()
  await app.toast('店铺已停用')
  expect(await app.storage('shop_id')).toBe(101)
  // Has to come before the next click, or the second switch would be refused as well.
  undo()

  await tea.click()
  await expect(page.locator('.head .name')).toHaveText('云岭茶业专营店')
  // The shop's number is kept in three places, on its own and inside `user` and `loginUid`. All
  // three have to move to 103 together, or later pages would read different shops.
  expect(await app.storage('shop_id')).toBe(103)
  expect(await app.storage('user')).toMatchObject({ shop_id: 103 })
  expect(await app.storage('loginUid')).toMatchObject({ shop_id: 103 })

  await page.getByLabel('切换店铺/企业').click()
  // A second click on the same entry must not disturb the switch that the first one began.
  await page.getByText('云岭供应链管理有限公司').dblclick()
  await expect(page.getByText('销售待发货')).toBeVisible()
})

test('the enterprise has tabs, counters and menus of its own, and a way back', async ({ app, page }) => {
  const tab = (text: string) => page.locator('.uni-tabbar__item', { hasText: text })
  await app.signIn()
  await app.open()
  await expect(tab('消息')).toContainText('3')
  await page.getByText('进销存', { exact: true }).click()

  await expect(page.getByText('销售待出库').first()).toBeVisible()
  await expect(page.getByText('营收趋势')).toBeHidden()
  // The 3 belongs to 消息 and must not land on another tab when the tabs change.
  await expect(tab('货品')).not.toContainText('3')
  await app.shot('enterprise')
  await tab('报表').click()
  await expect(page).toHaveURL(/statement/)
  await tab('首页').click()
  await page.getByLabel('切换店铺/企业').click()
  await page.getByText('云岭农资旗舰店').click()
  await expect(page.getByText('待付款')).toBeVisible()
  await tab('消息').click()
  await expect(page).toHaveURL(/customer-service\/message/)
})

test('a new shop is guided, and asked for its deposit at every show', async ({ app, page }) => {
  await app.signIn('13800000007')
  // Sets `last_login` to 2 where `signIn` leaves 1, in the wrapped form that storage uses. The
  // flag limits this to the first load, so a later value isn't overwritten.
  await page.addInitScript(() => {
    if (!sessionStorage.getItem('first'))
      localStorage.setItem('last_login', JSON.stringify({ type: 'number', data: 2 }))
    sessionStorage.setItem('first', '1')
  })
  await app.open()
  await expect(page.getByText('店铺经营，一手掌握')).toBeVisible()
  await app.shot('guide')
  for (const title of ['订单发货', '进销存，', '资金账目']) {
    // A swipe to the left over 260 pixels. The six steps send moves in between, as a finger would,
    // instead of one jump.
    await page.mouse.move(300, 400)
    await page.mouse.down()
    await page.mouse.move(40, 400, { steps: 6 })
    await page.mouse.up()
    await expect(page.getByText(title)).toBeInViewport()
  }
  await page.getByText('立即进入').click()

  const question = page.getByText('尊敬的商家您好')
  await expect(question).toBeVisible()
  await app.shot('deposit')
  // Paying isn't possible before the agreement is accepted.
  await page.locator('.dialog').getByText('缴纳费用').click()
  await app.toast('请先同意协议')
  await page.getByText('《Tovra卖家保证金管理规定》').click()
  await expect(page).toHaveURL(/sysAgree/)
  // Coming back from the agreement shows the page anew, and the question has to be there again.
  await page.goBack()
  await expect(question).toBeVisible()
  await page.getByText('以后再说').click()
  await expect(question).toBeHidden()
  // Putting the deposit off ends at 我要开店 here; the vek test below expects the counters of the
  // start page instead.
  await expect(page.getByText('我要开店')).toBeVisible()
  await app.shot('opening')
})

test('a shop that owes its deposit works on in the second edition @vek', async ({ app, page, edition }) => {
  // Ends the test here in the other edition; the tag in the title skips nothing by itself.
  test.skip(edition !== 'vek')
  await app.signIn('13800000007')
  await app.open()
  await page.getByText('以后再说').click()
  await expect(page.getByText('评价待回复')).toBeVisible()
})

test('the way of a new shop, step by step', async ({ app, page }) => {
  await app.signIn('13800000007')
  await app.open('pages/index/authJudg')
  // The question comes up on this page too and has to be put off before the steps can be checked.
  await page.getByText('以后再说').click()
  await expect(page.getByText('马上认证入驻Tovra商家')).toBeVisible()
  await app.shot('steps')
})
