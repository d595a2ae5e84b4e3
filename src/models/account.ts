/** Working modes, as stored under `authentication2`. */
export const Mode = { Enterprise: 1, Shop: 2 } as const
export type Mode = typeof Mode[keyof typeof Mode]

/** Role codes that pages branch on; the code also picks the workbench menu. */
export const Role = { Keeper: 4, Founder: 6 } as const

export interface EnterpriseInfo {
  enterprise_id?: number | string
  enterprise_name?: string
  enterprise_logo?: string
  enterprise_business_type_id?: number
  shops?: { shop_id: number | string, shop_name: string }[]
}

/** The signed-in member, as the back end keeps it. */
export interface SellerUser {
  uid?: number | string
  shop_id: number | string
  uname?: string
  nickname?: string
  mobile?: string
  face?: string
  sex?: number
  birthday?: number
}

export interface Tokens { access_token: string, refresh_token: string }

/** What sign-in answers about the member. */
export interface SignedInMember extends Partial<Tokens> {
  uid?: number | string
  mobile?: string
  founder?: number
  last_login?: number | string | null
  shop_id?: number | string | null
  face?: string
  enterprise_info?: EnterpriseInfo | null
  enterprise_list?: EnterpriseInfo[]
  limit_code_list?: string[]
  menu_list?: unknown[]
}

export type SystemInfo = Partial<Record<
  'system_name' | 'system_logo' | 'system_logo_circle' | 'system_seller_home_head_logo' | 'seller_phone' | (string & {}),
  string
>>
