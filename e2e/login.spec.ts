/*
 * Walks through signing in, registering, binding a number and settling a shop, with the agreements
 * and the web viewer beside them. The helpers build on each other: `visit` gets past the redirect
 * at launch, `fill` enters number and code, and `signIn` adds the agreement and submits. Most
 * tests try a refusal first and then go on in the same form, so they also show that a failure
 * leaves it usable. What a step has left behind is read from storage.
 */
import type { Page } from '@playwright/test'
import type { App } from './app'
import { expect, test } from './app'

/**
 * The code that the demo server takes; the tests use 000000 for a wrong one.
 */
const code = '123456'

/** A page that is open to everybody; the launch leads to the sign-in page first. */
async function visit(app: App, page: Page, route: string) {
  // Waiting for the sign-in page matters: the redirect at launch could otherwise replace the route
  // opened next. That second `open` only changes the hash, so the app isn't started again.
  await app.open()
  await expect(page.getByText('我要开店')).toBeVisible()
  await app.open(route)
}

async function fill(page: Page, mobile: string, sms = code) {
  await page.locator('uni-input input').first().fill(mobile)
  await page.locator('uni-input input').last().fill(sms)
}

async function signIn(page: Page, mobile: string, sms = code) {
  await fill(page, mobile, sms)
  // A click toggles the box, so this helper fits a fresh form only. A second try in the same form
  // uses `fill` and the button instead.
  await page.getByText('我已阅读并同意').click()
  await page.getByText('登录', { exact: true }).click()
}

/**
 * Fits an empty route as well as the full path of the start page, but nothing after it.
 */
const home = /#\/(?:pages\/index\/index)?$/
const register = /pages\/login\/register\?step=3/

// `roles` holds the expected `userRoleCode` for zemo and then for vek: the enterprise owner gets 1
// in the one and 2 in the other.
for (const [who, mobile, roles, page_] of [
  ['an enterprise owner', '13800000001', [1, 2], home],
  ['a shop manager', '13800000002', [2, 2], home],
  ['a store keeper', '13800000004', [4, 2], home],
  ['the owner of a single shop', '13800000006', [6, 6], home],
  ['a member without a shop', '13800000009', [6, 6], register],
] as const) {
  test(`${who} signs in with a number and a code @both`, async ({ app, page }) => {
    await app.open()
    // This click leads from the first page to the form; the one inside `signIn` submits it.
    await page.getByText('登录', { exact: true }).click()
    await expect(page.getByText('《用户隐私政策》')).toBeVisible()
    await fill(page, mobile, '')
    await page.getByText('获取验证码').click()
    await app.toast('验证码已发送')
    await signIn(page, mobile)
    await expect(page).toHaveURL(page_)
    expect(await app.storage('userRoleCode')).toBe(roles[app.edition === 'vek' ? 1 : 0])
    // A member without a shop is sent on to register, and no user record may be stored on the way.
    expect(Boolean(await app.storage('user'))).toBe(page_ === home)
  })
}

test('a wrong code, a lost user record and a slow answer leave the form as it was @both', async ({ app, page }) => {
  await visit(app, page, 'pages/login/loginIndex/loginIndex')
  await app.shot('signin-empty')
  await signIn(page, '13800000001', '000000')
  await app.toast('短信验证码错误')
  await app.shot('signin-refused')

  // The code is right this time, but the member's record can't be fetched. The sign-in then counts
  // as failed, and no token may stay behind.
  const undo = app.demo.fail(/^seller\/members$/, 403)
  await fill(page, '13800000001')
  await page.getByText('登录', { exact: true }).click()
  await app.toast('获取用户信息失败')
  expect(await app.storage('accessToken')).toBeNull()
  await expect(page).toHaveURL(/loginIndex/)
  undo()

  const release = app.demo.hold(/^seller\/login$/)
  // Earlier tries have already called the login, so only the difference from `before` counts.
  const sent = () => app.demo.calls.filter(call => call.path === 'seller/login').length
  const before = sent()
  await page.getByText('登录', { exact: true }).click()
  // `force` skips Playwright's own wait for a clickable button, so the second click really falls
  // into the busy time. It must not send a second call.
  await page.getByText('登录', { exact: true }).click({ force: true })
  await app.shot('signin-busy')
  release()
  await expect(page).toHaveURL(home)
  expect(sent() - before).toBe(1)
})

test('a code can be asked for once a minute, and a refusal is no success @both', async ({ app, page }) => {
  await visit(app, page, 'pages/login/register?data=YL2024')
  await expect(page.getByText('YL2024(邀请码)')).toBeVisible()
  await expect(page.getByText('《商家注册协议》')).toBeVisible()
  await app.shot('register')
  await page.getByText('《用户隐私政策》').click()
  await expect(page.getByText('账号与安全')).toBeVisible()
  await page.goBack()
  // The label may change once a code was asked for; the pattern fits both wordings, so `ask` keeps
  // finding the button.
  const ask = page.getByText(/获取验证码|重新获取/)
  await ask.click()
  await app.toast('请输入手机号')
  await fill(page, '13900000001')
  const undo = app.demo.fail('register/v2/sms', 200, { code: 1, msg: '发送过于频繁' })
  await ask.click()
  await app.toast('发送过于频繁')
  undo()
  // Works straight after the refusal, which shows that only a code really sent starts the
  // countdown.
  await ask.click()
  await app.toast('验证码已发送')
  await ask.click()
  await app.toast('倒计时结束后再发送')
  await app.shot('register-counting')
})

test('a new merchant registers with an invitation and is led to the application @both', async ({ app, page }) => {
  await visit(app, page, 'pages/login/register?data=YL2024')
  // The code is wrong from the start, yet the missing agreement is reported first.
  await fill(page, '13900000001', '000000')
  await page.getByText('确定提交').click()
  await app.toast('请先同意注册协议')
  await page.getByText('我已阅读并同意').click()
  await page.getByText('确定提交').click()
  await app.toast('短信验证码错误')
  expect(await app.storage('accessToken')).toBeNull()

  await fill(page, '13900000001')
  await page.getByText('确定提交').click()
  // The middle four digits are masked: 13900000001 shows as 139****0001.
  await expect(page.getByText('恭喜您，您的手机号139****0001已成功注册')).toBeVisible()
  await expect(page.getByText('你的邀请业务员：陈业务')).toBeVisible()
  await app.shot('registered')
  // `storage` parses what it reads, so the phone number is compared as a number.
  expect(await app.storage('applyBusinPhone')).toBe(13900000001)
  expect(await app.storage('shop_invite_code')).toBe('YL2024')
  expect(await app.storage('registerMemberId')).toBeTruthy()
})

test('a number that is known goes on from where it stands @both', async ({ app, page }) => {
  await visit(app, page, 'pages/login/register')
  await page.getByText('我已阅读并同意').click()
  // This member has no shop yet and may go on; the number used further down already has one and is
  // turned away.
  await fill(page, '13800000009')
  await page.getByText('确定提交').click()
  await expect(page.getByText('您的手机号13800000009已成功注册')).toBeVisible()

  await visit(app, page, 'pages/login/register')
  // `visit` has loaded the app afresh, so the agreement has to be ticked once more.
  await page.getByText('我已阅读并同意').click()
  await fill(page, '13800000001')
  await page.getByText('确定提交').click()
  await expect(page.getByText('该手机号已经是Tovra商家的商家')).toBeVisible()
  await app.shot('taken')
  await page.getByText('去登录', { exact: true }).click()
  await expect(page.getByText('我要开店')).toBeVisible()
})

test('a number is bound, or stays unbound with its reason @both', async ({ app, page }) => {
  await visit(app, page, 'pages/login/bind-phone')
  await fill(page, '13800000006', '000000')
  await page.getByText('确认绑定').click()
  await app.toast('短信验证码错误')
  // A refused code must not leave a token behind, or the app would count as signed in without a
  // bound number.
  expect(await app.storage('accessToken')).toBeNull()
  await app.shot('bind')
  await fill(page, '13800000006')
  await page.getByText('确认绑定').click()
  await expect(page.getByText('恭喜您，已成功绑定手机号')).toBeVisible()
  await app.shot('bound')
  await page.getByText('立即使用').click()
  await expect(page).toHaveURL(home)
  expect(await app.storage('user')).toMatchObject({ nickname: '小店老板' })
})

test('a registered member settles a shop with its name and logo @both', async ({ app, page }) => {
  await app.signIn('13800000009')
  // Phone and member number come in with the address and have to turn up in the request at the
  // end, as strings.
  await app.open('pages/login/settledShop?tel=13800000009&member_id=9')
  await expect(page.getByText('1000-50000元收取0.6%手续费；')).toBeVisible()
  await page.getByText('下一步').click()
  await app.toast('请输入企业名称')
  const name = page.locator('uni-input input')
  // Two names are refused on the way, the empty one and one already in use, and the form stays
  // open for the third.
  await name.fill('云岭农资旗舰店')
  await page.getByText('下一步').click()
  await app.toast('该企业名称已被使用')
  await app.shot('settle')
  await name.fill('新店农资经营部')
  await page.getByText('下一步').click()
  await expect(page.getByText('恭喜您成功入驻Tovra商家平台')).toBeVisible()
  expect(app.demo.calls.findLast(call => call.path.endsWith('first-step'))?.body).toMatchObject({ shop_name: '新店农资经营部', link_phone: '13800000009', member_id: '9', shopDowCenterTypeId: 1 })
  await page.getByText('激活账号').click()
  await expect(page).toHaveURL(home)
  expect(await app.storage('shop_id')).toBe(103)
})

test('agreements show their article; a failed one can be asked for again @both', async ({ app, page }) => {
  // The failure is set before the page opens, so the article is missing at first; it is lifted
  // before the retry.
  const undo = app.demo.fail('SELLER_EXIT')
  await visit(app, page, 'pages/login/sysAgree?type=SELLER_EXIT')
  await expect(page.getByText('重新加载')).toBeVisible()
  undo()
  await page.getByText('重新加载').click()
  await expect(page.getByText('店铺退出规则')).toBeVisible()
  await app.shot('agreement')
  // The app is already running, so these routes need no `visit`.
  for (const route of ['userAgree', 'onekeyAgree']) {
    await app.open(`pages/login/${route}`)
    await expect(page.getByText('账号与安全')).toBeVisible()
  }
  await app.shot('agreement-plain')
})

test('the web page viewer opens web addresses only', async ({ app, page }) => {
  // The address holds an & and an encoded percent sign. Losing a layer of encoding would cut it at
  // the & or turn %25 into %, and the frame's `src` would no longer match.
  const address = 'http://127.0.0.1:1/a?b=1&c=50%25'
  app.demo.fail('advert/queryAdvertByCode', 200, { code: 0, data: [{ file_url: '/static/img/logo.png', picture_url: address }] })
  await app.open()
  await page.getByText('我要开店').click()
  await page.locator('uni-swiper uni-image').first().click()
  await expect(page.locator('iframe')).toHaveAttribute('src', address)
  await app.open()
  await page.reload()
  await expect(page.getByText('我要开店')).toBeVisible()
  // Encoded, the script address reaches the viewer whole as one parameter. The viewer has to show
  // its notice and create no frame.
  await app.open(`pages/apply-server/web_url?url=${encodeURIComponent('javascript:alert(1)')}`)
  await expect(page.getByText('此链接无法打开')).toBeVisible()
  await expect(page.locator('iframe')).toHaveCount(0)
})
