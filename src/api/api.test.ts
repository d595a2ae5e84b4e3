/*
 * Checks what the API functions really send, by letting them call a small HTTP server on this
 * machine. The server writes each request down as one line of text: method, URL, token, body type
 * and body. Each test makes its calls and compares those lines with the expected ones. The server
 * must be running and the host variables set before the API modules load, which is why this
 * happens in a hoisted block. The list of lines is shared by all tests and emptied before each.
 */
import type { AddressInfo } from 'node:net'
import { createHash } from 'node:crypto'
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { session } from '@/store/session'
import { activeDelete, activeGetShop } from './activityApi'
import { getRegion } from './addressApi'
import { appVersion } from './appUpdateApi'
import { getArticlesByPosition } from './articleApi'
import { addToCart2, deleteSkuItem, getCarts } from './cartApi'
import { changeClientsList } from './customerApi'
import { getBalancePay } from './depositApi'
import { editorGoods, getCategories, getGoodsSkuListSku, shopTagList } from './goodsApi'
import { login, loginSmscode } from './loginApi'
import { getAreaList } from './logisticsApi'
import { deliverGoods, getAfterSale, getOrderDetails, handleCollectMoney, updatePaymentStatus } from './order'
import { checkMemberPassword, updateMemberPassword } from './passwordApi'
import { submitExpressInfo } from './receiptApi'
import { getRegionInfo } from './scmExchangeBillApi'
import { delSkuCategory } from './scmPurchaseApi'
import { getStockInBillInfo } from './scmStockInOutApi'
import { delShopSlide, saveShopSlide } from './shopSlideApi'
import { getDelWarehouse } from './workbenchApi'

/**
 * `vi.hoisted` runs before the imports of this file, so modules that read the host addresses while
 * loading already find the stubs. For the same reason `node:http` is imported inside the block:
 * the file's own imports are not available yet.
 */
const { server, seen } = await vi.hoisted(async () => {
  const { createServer } = await import('node:http')
  const seen: string[] = []
  const server = createServer(async (request, answer) => {
    let body = ''
    // The body arrives in parts, and the line is written only once it is complete.
    for await (const part of request)
      body += part
    const { 'authorization': token, 'content-type': type } = request.headers
    // A request without a token is noted as `open`, and any content type other than JSON, even a
    // missing one, as `form`. `trim` removes the space that an empty body leaves, so such a line
    // ends in `token form`.
    seen.push(`${request.method} ${request.url} ${token || 'open'} ${type?.includes('json') ? 'json' : 'form'} ${body}`.trim())
    answer.end('{}')
  })
  // Port 0 lets the system pick a free port, so parallel runs do not collide.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  const { port } = server.address() as AddressInfo
  // Each host gets the same server with its own first path segment: `BUYER` becomes `/buyer`. The
  // recorded URL thus shows which host a function chose.
  for (const host of ['BASE', 'BUYER', 'ACTIVE', 'UPDATE'])
    vi.stubEnv(`VITE_API_${host}`, `http://127.0.0.1:${port}/${host.toLowerCase()}`)
  return { server, seen }
})

/**
 * The expected digest of the password used below, computed here independently of the app's own
 * code.
 */
const digest = createHash('md5').update('123456').digest('hex')
/**
 * This id is 2^53 + 1, which a JavaScript number cannot hold exactly. As a string it must reach
 * the server with its last digit unchanged.
 */
const line = { sku_id: '9007199254740993', num: 2 }
const slide = { silde_id: 0, silde_name: 'a', silde_url: '', img: '', client_type: 'MOBILE', operation_type: 'URLGoods' }

beforeAll(() => {
  // The token has to be in storage before `session.read()` takes it over; otherwise the expected
  // lines would say `open`.
  uni.setStorageSync('accessToken', 'token')
  session.read()
})
// Empties the array in place, because the server keeps pushing to this same array.
beforeEach(() => void seen.splice(0))
afterAll(() => {
  vi.unstubAllEnvs()
  server.close()
})

// Each row holds a title, a call and the one line it must produce. The calls are wrapped in
// functions so that they run inside the test, after the token is set, and not while the table is
// built.
it.each<[string, () => Promise<unknown>, string]>([
  ['a bare path', () => getOrderDetails('S/1'), 'GET /buyer/seller/trade/orders/S%2F1 token form'],
  ['a form body', () => deliverGoods('S1', { ship_no: 'A&1', logi_name: '顺丰', delivery_json_str: '[{}]' }), 'POST /buyer/seller/trade/orders/S1/delivery token form ship_no=A%261&logi_name=%E9%A1%BA%E4%B8%B0&delivery_json_str=%5B%7B%7D%5D'],
  ['a JSON body', () => editorGoods({ goods_id: 7 }), 'PUT /buyer/seller/goods/7 token json {"goods_id":7}'],
  ['a JSON list', () => saveShopSlide([slide]), `PUT /buyer/seller/shops/sildes token json ${JSON.stringify([slide])}`],
  ['a query, its codes joined by commas', () => getAfterSale({ page_no: 1, page_size: 10, service_status: 'PASS,STOCK_IN' }), 'GET /buyer/seller/after-sales?page_no=1&page_size=10&service_status=PASS,STOCK_IN token form'],
  ['a query that travels in the body too', () => updatePaymentStatus({ order_id: 5, payment: 'ONLINE', money: '' }), 'POST /buyer/seller/trade/payment/updatePaymentStatus?order_id=5&payment=ONLINE&money= token json {"order_id":5,"payment":"ONLINE","money":""}'],
  ['a query inside the path', () => handleCollectMoney('S1', 12.5), 'POST /buyer/seller/trade/orders/S1/pay?pay_price=12.5 token form'],
  ['the same with an empty JSON body', () => activeDelete(12), 'POST /buyer/seller/activity/delete?activityId=12 token json {}'],
  ['a query of every field and no body', () => submitExpressInfo({ history_id: 7, logi_code: 'S F' }), 'POST /buyer/seller/members/receipts/7/logi?history_id=7&logi_code=S%20F token form'],
  ['a DELETE', () => delShopSlide(3, {}), 'DELETE /buyer/seller/shops/sildes/3 token form'],
  ['the base host', () => getAreaList(2), 'GET /base/regions/depth/2 token form'],
  ['the base host without a token', () => getArticlesByPosition('SALESMAN_REBATE '), 'GET /base/seller/pages/SALESMAN_REBATE%20/article open form'],
  ['a form before sign-in', () => loginSmscode('138'), 'POST /buyer/seller/login/v2/smscode/32?mobile=138 open form mobile=138'],
  ['the activity host', () => activeGetShop({ page_no: 1, page_size: 10 }), 'GET /active/seller/activity/goodsList?page_no=1&page_size=10 token form'],
  ['the update host', () => appVersion({ data: {}, sign: 's' }), 'POST /update/sp/phone/appVersion open json {"data":{},"sign":"s"}'],
  ['an address text', () => getRegion('上海/1#'), 'GET /buyer/regions/getRegion/%E4%B8%8A%E6%B5%B7%2F1%23 token form'],
  ['the same endpoint without a token', () => getRegionInfo('a b'), 'GET /buyer/regions/getRegion/a%20b open json'],
  ['several ids in the path', () => delSkuCategory([12, 15]), 'POST /buyer/seller/scm/base/skuCategory/delSkuCategory/12,15 token json {}'],
  ['one id or several', () => deleteSkuItem(12), 'DELETE /buyer/trade/carts/sku/12 token form'],
  ['path values of a record', () => getStockInBillInfo({ billId: 7, isShow: 1 }), 'GET /buyer/seller/scm/purchase/purchaseBill/getPurchaseDetailInfo/7/1 token form'],
  ['one field of a record', () => changeClientsList({ member_grade_id: 3, member_grade_name: 'VIP' }), 'PUT /buyer/seller/members/gradles/3 token json {"member_grade_name":"VIP"}'],
  ['an id in path and body', () => getDelWarehouse(17), 'POST /buyer/seller/scm/base/warehouse/delWarehouse/17 token json {"warehouse_id":17}'],
  ['an id in path and query', () => getGoodsSkuListSku(17), 'GET /buyer/seller/goods/agencySaleShop/agencySaleGoods/getGoodsSkuList/17?shop_params_id=17 token form'],
  ['an ignored argument', () => shopTagList('', { page_no: 1, page_size: 9 }), 'GET /buyer/seller/goods/tags?page_no=1&page_size=9 token form'],
  ['a default', () => getCategories(), 'GET /buyer/seller/goods/categories/0/children token form'],
  ['a default beside arguments left out', () => addToCart2([line]), `PUT /buyer/trade/carts token json ${JSON.stringify({ cart_sku_list: [line], num: 1 })}`],
  ['no query for a filter left out', () => getCarts(), 'GET /buyer/trade/carts token form'],
  ['a password digest in a JSON body', () => updateMemberPassword({ member_password_type_id: 1, password: '123456' }), `POST /buyer/seller/members/updateMemberPassword token json {"member_password_type_id":1,"password":"${digest}"}`],
  ['a password digest, never in the query', () => checkMemberPassword('123456', 1), `POST /buyer/seller/members/checkMemberPassword token json {"member_password_type_id":1,"password":"${digest}"}`],
  ['a payment password digest', () => getBalancePay('ORDER', 'S1', { sn: 'S1', trade_type: 'ORDER', password: '123456' }), `POST /buyer/seller/account/balance/pay/ORDER/S1 token form sn=S1&trade_type=ORDER&password=${digest}`],
])('sends %s', async (_, call, request) => {
  await call()
  // Comparing the whole list also fails when a call sends a second request or none.
  expect(seen).toEqual([request])
})

// The expected lines stand in the order of the calls below. With the arguments `(0, 4)`, for
// example, `getCategories` ignores the 4 in `zemo` but puts it into the path in `vek`, giving
// `0/children/4/4`.
it.each([
  ['zemo', [
    'POST /buyer/seller/login/v2/smscode/32?mobile=138',
    'POST /buyer/seller/register/v2/smscode/138',
    'GET /buyer/seller/goods/addGoodsCategory/0/children',
    'GET /buyer/seller/goods/categories/0/children',
    'GET /buyer/seller/goods/category/5/7/params',
    'GET /buyer/seller/goods/category/5/7/params',
    'POST /buyer/feedback/addFeedback',
  ]],
  ['vek', [
    'POST /buyer/seller/login/smsCodeByVek/138',
    'POST /buyer/seller/register/v2/smsCodeByVek/138',
    'GET /buyer/seller/goods/0/children/4/0',
    'GET /buyer/seller/goods/0/children/4/4',
    'GET /buyer/seller/goods/category/5/params?goods_params_type=1',
    'GET /buyer/seller/goods/category/5/params?goods_params_type=2',
    'POST /buyer/seller/feedback/addFeedback',
  ]],
])('takes the paths of edition %s', async (edition, requests) => {
  // Clears the module cache so that the imports below load afresh and see the stubbed edition. The
  // functions imported at the top of the file still belong to the modules loaded earlier, so they
  // cannot be used here.
  vi.resetModules()
  vi.stubEnv('VITE_EDITION', edition)
  const { loginSmscode } = await import('./loginApi')
  const { registerSmscode } = await import('./shopAccountApi')
  const goods = await import('./goodsApi')
  const { addfeedback } = await import('./feedbackApi')
  await loginSmscode('138')
  await registerSmscode('138')
  await goods.addGoodsCategory(0, 4)
  await goods.getCategories(0, 4)
  await goods.getCategoryParamsShop(5, 7)
  await goods.getCategoryParamsShopType2(5, 7)
  await addfeedback({ feedback_type_id: 1, feedback_content: 'a' })
  // Only the first two words, method and URL, are compared: `POST /x open form a=1` becomes `POST
  // /x`. Token and body are left to the table above.
  expect(seen.map(request => request.split(' ', 2).join(' '))).toEqual(requests)
})

// `login` must hash a copy: if it changed the form itself, a second attempt would hash the digest
// again.
it('signs in with the digest and leaves the form as typed', async () => {
  const form = { username: 'a', password: '123456', captcha: '', uuid: 'u', scene: 'LOGIN', business_client_type: 'SHOP' }
  await login(form)
  expect(form.password).toBe('123456')
  // The closing `&` makes sure that the digest ends there; the fields after it are not checked.
  expect(seen[0]).toContain(`GET /buyer/seller/login?username=a&password=${digest}&`)
})
