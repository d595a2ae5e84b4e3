/*
 * Answers sign-in, registration and membership requests from in-memory member and shop data.
 * Registration appends to the shared member list, and sign-in, number binding and shop creation
 * look members up in that same list, so a new account can be used at once. Successful sign-ins
 * hand out tokens made from a member record, and switching shops works by issuing tokens for a
 * changed copy of it. Handlers that read the calling member are not marked open. A rejected
 * request gets a refuse answer, except for token renewal, which throws a 401.
 */
import type { Area } from '../demo'
import type { Member } from '../members'
import { ok, Refusal, refuse } from '../demo'
import { isExpired, memberOf, members, newMember, shops, smsCode, tokenFor, tokensFor } from '../members'
import { codesOf } from '../menus'
import { applications } from './shopOpening'

/**
 * Gives a falsy result for a member without an enterprise, so callers must handle that case.
 * Otherwise it returns a copy with a blank logo and the common shop list, leaving the member's own
 * record as it is.
 */
const enterpriseOf = ({ enterprise }: Member) => enterprise && { ...enterprise, enterprise_logo: '', shops }
/**
 * Drops the password and the enterprise, so a member has to pass through here before being sent to
 * the client.
 */
const userOf = ({ password: _, enterprise: __, ...member }: Member) => member

/**
 * Keys must be upper case, because register upper-cases the typed code before looking it up:
 * yl2024 finds YL2024.
 */
const inviters: Record<string, object | undefined> = {
  YL2024: { object_type_id: 3, invite_member_name: '陈业务' },
  YLNZ: { object_type_id: 2, invite_shop_name: '云岭农资旗舰店' },
}

export const account: Area = ({ get, post, demo }) => {
  post('/passport/token', ({ input }) => {
    const member = memberOf(demo, input.refresh_token)
    if (!member || isExpired(input.refresh_token))
      throw new Refusal(401, '登录已过期')
    // Renewal returns a new access token alone; the client goes on using the refresh token it
    // sent.
    return { accessToken: tokenFor(member, 'access') }
  }, { open: true })

  // The number comes from the path if the route has it there, else from the input. It must be a 1
  // followed by ten digits, so 13800000001 passes, while a missing number is refused. No code is
  // produced here; later steps compare with the fixed smsCode.
  const sendCode = ({ params, input }: { params: Record<string, string>, input: Record<string, string> }) =>
    /^1\d{10}$/.test(params.mobile ?? input.mobile) ? ok() : refuse('手机号码格式错误')
  post('/seller/login/v2/smscode/32', sendCode, { open: true })
  post('/seller/login/smsCodeByVek/{mobile}', sendCode, { open: true })

  get('/captchas/{uuid}/{scene}', () => new Response(
    '<svg xmlns="http://www.w3.org/2000/svg" width="150" height="70"><rect width="150" height="70" fill="#eef0f3"/><path d="M5 50 Q60 5 145 45" stroke="#c0c4cc" stroke-width="3" fill="none"/><text x="75" y="48" font-size="38" font-family="serif" letter-spacing="6" text-anchor="middle" fill="#4e5969">8K3D</text></svg>',
    { headers: { 'content-type': 'image/svg+xml' } },
  ), { open: true })

  get('/passport/mobile/{mobile}', ({ params }) => ({ exist: members(demo).some(one => one.mobile === params.mobile) }), { open: true })
  get('/passport/mobileShop/{mobile}', ({ params }) => {
    const member = members(demo).find(one => one.mobile === params.mobile)
    const application = applications(demo).find(one => one.mobile === params.mobile)
    // An unknown number answers ok without data. The flag is 0 for a member who has a shop and
    // whose founder is not 0, and 1 otherwise. An application is spread last, so its fields win
    // over have_shop and member_id; without one the spread adds nothing.
    return ok(member && {
      is_clerk: member.shop_id && member.founder !== 0 ? 0 : 1,
      dow_center_apply_record_by_phone_vo: { have_shop: member.shop_id ? 1 : 0, member_id: member.uid, ...application },
    })
  }, { open: true })

  post('/seller/register/v2/smscode/{mobile}', sendCode, { open: true })
  post('/seller/register/v2/smsCodeByVek/{mobile}', sendCode, { open: true })

  /** The new member, with whoever invited them. */
  function register(mobile: string, invitation = '') {
    if (members(demo).some(one => one.mobile === mobile))
      return refuse('该手机号已注册')
    // No invitation yields an empty object, which passes the check below and adds no fields,
    // whereas an unknown code yields undefined and is refused.
    const inviter = invitation ? inviters[invitation.toUpperCase()] : {}
    if (!inviter)
      return refuse('邀请码不存在，请核对后重新输入')
    // One above the highest uid keeps uids unique. The member list must not be empty, since
    // Math.max of nothing is -Infinity.
    const member = newMember(Math.max(...members(demo).map(one => one.uid)) + 1, mobile)
    members(demo).push(member)
    return ok({ member_id: member.uid, shop_id: null, ...inviter, ...tokensFor(member) })
  }
  post('/seller/register/members', ({ input }) => input.smscode === smsCode ? register(input.mobile, input.invite_code) : refuse('短信验证码错误'), { open: true })
  post('/passport/mobiles/seller/v2/oneclick-login', ({ input }) => register(input.mobile), { open: true })

  // The brackets travel as a JSON string inside the payload, so the client has to parse rule_param
  // separately.
  get('/seller/shops/getShopDefaultServiceMoney', () => ok({ rule_param: JSON.stringify([{ min: 0, max: 1000, percentage: 1 }, { min: 1000, max: 50000, percentage: 0.6 }]) }))
  post('/seller/register/settlements/first-step', ({ member, body }) => {
    const { shop_name } = body as { shop_name: string }
    if (shops.some(shop => shop.shop_name === shop_name))
      return refuse('该企业名称已被使用')
    // The stored record is changed, not the member of the call, so later look-ups see the new
    // shop. The assignment must precede tokensFor, which should receive the updated record.
    const owner = members(demo).find(one => one.uid === member.uid)!
    Object.assign(owner, { shop_id: 103, founder: 2 })
    return ok({ ...tokensFor(owner), founder: 2 })
  })

  post('/passport/wechat/app/sms-code', sendCode, { open: true })
  post('/passport/wechat/app/bind-mobile', ({ input }) => {
    if (input.sms_code !== smsCode)
      return refuse('短信验证码错误')
    const member = members(demo).find(one => one.mobile === input.mobile)
    return member ? ok({ ...tokensFor(member), shop_id: member.shop_id }) : refuse('该手机号未注册')
  }, { open: true })

  post('/seller/login', ({ input }) => {
    if (input.sms_code !== smsCode)
      return refuse('短信验证码错误')
    const member = members(demo).find(one => one.mobile === input.mobile)
    if (!member)
      return refuse('账号不存在')
    // Read before it is overwritten, and placed after the member's fields in the answer, so the
    // client gets the value from before this sign-in.
    const { last_login } = member
    member.last_login = 1
    return ok({ ...userOf(member), last_login, ...tokensFor(member), enterprise_info: enterpriseOf(member) ?? null, limit_code_list: codesOf(member), menu_list: [] })
  }, { open: true })

  get('/seller/members', ({ member }) => userOf(member))
  get('/seller/members/enterprises', ({ member, input }) => {
    const found = enterpriseOf(member)
    // The filter builds a new array and leaves the common shop list alone. Without a shop_name the
    // empty string matches every shop.
    return ok(found && { ...found, shops: found.shops.filter(shop => shop.shop_name.includes(input.shop_name ?? '')) })
  })
  post('/seller/members/switch-shop/{id}', ({ member, params }) => {
    const shop = shops.find(one => String(one.shop_id) === params.id)
    // The stored member keeps its shop; the choice lives in the tokens made from this copy.
    return shop ? ok(tokensFor({ ...member, shop_id: shop.shop_id })) : refuse('店铺不存在')
  })
  post('/seller/members/enterprise-infos/saveEnterpriseAppEquipmentNo/{cid}', () => ok())
  post('/seller/members/enterprise-infos/loginOutEnterprise', () => ok())
}
