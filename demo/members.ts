/*
 * Holds the demo's accounts and the tokens that stand for them. A token carries the uid, the shop,
 * the kind and the expiry; the routes read it back to find the member and to see whether the
 * sign-in still holds. The accounts are made once for each demo and can be changed in place, while
 * a request gets a copy. This module and demo.ts import each other, which works because `part` is
 * a function declaration and exists before either module has run.
 */
import { part } from './demo'

export interface Member {
  uid: number
  mobile: string
  nickname: string
  uname: string
  founder: number
  /**
   * Null for an account made by `newMember`, which has no shop yet.
   */
  shop_id: number | null
  last_login: number | null
  face: string
  sex: number
  birthday: number
  password: string
  /**
   * Missing for a single shop; the workbench then reports its services as not opened.
   */
  enterprise?: { enterprise_id: number, enterprise_name: string, enterprise_business_type_id: number }
}

/** One code signs everybody in. */
export const smsCode = '123456'

export const shops = [
  { shop_id: 101, shop_name: '云岭农资旗舰店' },
  { shop_id: 102, shop_name: '云岭果蔬批发部（昆明呈贡龙城农产品经营中心二号仓直营店）' },
  { shop_id: 103, shop_name: '云岭茶业专营店' },
]

/**
 * Members that don't override it share this one object, even across demos, so copy it before
 * changing a field, as the list below does.
 */
const enterprise = { enterprise_id: 501, enterprise_name: '云岭供应链管理有限公司', enterprise_business_type_id: 1 }

/**
 * `more` comes last, so a field given there wins even when it is undefined: that is how
 * `enterprise` is taken away.
 */
const member = (uid: number, mobile: string, nickname: string, founder: number, more: Partial<Member> = {}): Member => ({
  uid,
  mobile,
  nickname,
  uname: `m_${mobile}`,
  founder,
  shop_id: 101,
  last_login: 1,
  face: '',
  sex: 1,
  birthday: 631152000,
  password: 'Demo123456',
  enterprise,
  ...more,
})

/**
 * The default nickname ends in the last four digits, so 13800000009 gives 用户0009.
 */
export const newMember = (uid: number, mobile: string, nickname = `用户${mobile.slice(-4)}`) =>
  member(uid, mobile, nickname, 0, { enterprise: undefined, shop_id: null, last_login: null })

/** An account for each role. */
export const members = part(() => [
  member(1, '13800000001', '林晓云', 1),
  member(2, '13800000002', '周店长', 2, { enterprise: { ...enterprise, enterprise_business_type_id: 4 } }),
  member(3, '13800000003', '陈业务', 3, { enterprise: { ...enterprise, enterprise_business_type_id: 2 } }),
  member(4, '13800000004', '王仓管', 4, { enterprise: { ...enterprise, enterprise_business_type_id: 2 } }),
  member(5, '13800000005', '赵财务', 5, { enterprise: { ...enterprise, enterprise_business_type_id: 2 } }),
  member(6, '13800000006', '小店老板', 0, { enterprise: undefined, shop_id: 103 }),
  member(7, '13800000007', '新开店', 1, { last_login: null }),
  newMember(9, '13800000009', '还没开店'),
  newMember(10, '13800000010', '审核中'),
  newMember(11, '13800000011', '审核未通过'),
])

/* Tokens look like the real ones: a JSON web token whose `exp` the app reads. */

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')

/**
 * Only the middle part is decoded. A missing or garbled token gives an empty object, which then
 * counts as expired and matches no member.
 */
function read(token: string): { uid?: number, shop?: number, kind?: string, exp?: number } {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1], 'base64url').toString())
  }
  catch {
    return {}
  }
}

/**
 * An access token lasts 30 minutes and a refresh token 30 days, unless `seconds` says otherwise; a
 * negative value makes one that has already expired.
 */
export const tokenFor = ({ uid, shop_id }: Pick<Member, 'uid' | 'shop_id'>, kind: 'access' | 'refresh', seconds = kind === 'access' ? 1800 : 30 * 86400) =>
  `${encode({ alg: 'none' })}.${encode({ uid, shop: shop_id, kind, exp: Math.floor(Date.now() / 1000) + seconds })}.demo`

export const tokensFor = (who: Pick<Member, 'uid' | 'shop_id'>) => ({ access_token: tokenFor(who, 'access'), refresh_token: tokenFor(who, 'refresh') })

export const isExpired = (token: string) => (read(token).exp ?? 0) < Date.now() / 1000

/** The member as the token knows it: the shop is the one that the token was made for. */
export function memberOf(demo: object, token: string): Member | undefined {
  // A token made for shop 102 keeps showing 102 whatever the account holds. One made without a
  // shop falls back to the account's current shop. The spread keeps changes to `shop_id` out of
  // the stored account.
  const { uid, shop } = read(token)
  const found = members(demo).find(one => one.uid === uid)
  return found && { ...found, shop_id: shop ?? found.shop_id }
}
