import type { Area } from '../demo'
import type { Member } from '../members'
import { ok, Refusal, refuse } from '../demo'
import { isExpired, memberOf, members, shops, smsCode, tokenFor, tokensFor } from '../members'
import { codesOf } from '../menus'

const enterpriseOf = ({ enterprise }: Member) => enterprise && { ...enterprise, enterprise_logo: '', shops }
const userOf = ({ password: _, enterprise: __, ...member }: Member) => member

export const account: Area = ({ get, post, demo }) => {
  post('/passport/token', ({ input }) => {
    const member = memberOf(demo, input.refresh_token)
    if (!member || isExpired(input.refresh_token))
      throw new Refusal(401, '登录已过期')
    return { accessToken: tokenFor(member, 'access') }
  }, { open: true })

  const sendCode = ({ params, input }: { params: Record<string, string>, input: Record<string, string> }) =>
    /^1\d{10}$/.test(params.mobile ?? input.mobile) ? ok() : refuse('手机号码格式错误')
  post('/seller/login/v2/smscode/32', sendCode, { open: true })
  post('/seller/login/smsCodeByVek/{mobile}', sendCode, { open: true })

  get('/passport/mobileShop/{mobile}', () => ok(), { open: true })

  post('/seller/login', ({ input }) => {
    if (input.sms_code !== smsCode)
      return refuse('短信验证码错误')
    const member = members(demo).find(one => one.mobile === input.mobile)
    if (!member)
      return refuse('账号不存在')
    return {
      ...ok({ ...userOf(member), enterprise_info: enterpriseOf(member) ?? null, limit_code_list: codesOf(member), menu_list: [] }),
      ...tokensFor(member),
    }
  }, { open: true })

  get('/seller/members', ({ member }) => userOf(member))
  get('/seller/members/enterprises', ({ member, input }) => {
    const found = enterpriseOf(member)
    return ok(found && { ...found, shops: found.shops.filter(shop => shop.shop_name.includes(input.shop_name ?? '')) })
  })
  post('/seller/members/switch-shop/{id}', ({ member, params }) => {
    const shop = shops.find(one => String(one.shop_id) === params.id)
    return shop ? ok(tokensFor({ ...member, shop_id: shop.shop_id })) : refuse('店铺不存在')
  })
  post('/seller/members/enterprise-infos/saveEnterpriseAppEquipmentNo/{cid}', () => ok())
  post('/seller/members/enterprise-infos/loginOutEnterprise', () => ok())
}
