import type { EnterpriseInfo, SellerUser, SignedInMember, SystemInfo, Tokens } from '@/models/account'
import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { shallowReactive } from 'vue'
import { isVek } from '@/config/env'
import { Mode, Role } from '@/models/account'
import { getItem, Keys, removeItem, setItem } from '@/utils/cache'

/** What sign-in stores. Several of these keys are older than this module and are read on upgraded phones. */
interface State {
  accessToken: string | null
  refreshToken: string | null
  user: SellerUser | ''
  /** the sign-in answer: member fields on top and, as answered, under `data` */
  loginUid: SignedInMember & { data?: SignedInMember } | ''
  shop_id: number | string
  /** the role of the account (`founder`), adjusted by the enterprise's type */
  authentication: number | ''
  /** the working mode */
  authentication2: Mode | ''
  /** the working mode once more: 1 shop, 2 enterprise */
  loginState: 1 | 2 | ''
  userRoleCode: number | ''
  limit_code_list: string[] | ''
  menu_list: unknown[] | ''
  enterprise_info: EnterpriseInfo | null | ''
  /** 2 at the first sign-in of an account */
  last_login: 1 | 2 | ''
  sale_business_type_list: unknown[] | ''
  registerMemberId: number | string
  applyBusinPhone: string
  systemInfo: SystemInfo | ''
}

const keys: (keyof State)[] = [
  'accessToken',
  'refreshToken',
  'user',
  'loginUid',
  'shop_id',
  'authentication',
  'authentication2',
  'loginState',
  'userRoleCode',
  'limit_code_list',
  'menu_list',
  'enterprise_info',
  'last_login',
  'sale_business_type_list',
  'registerMemberId',
  'applyBusinPhone',
  'systemInfo',
]

/** What belongs to one member; `systemInfo` belongs to the edition and stays. */
const memberKeys = keys.filter(key => key !== 'systemInfo')

const state = shallowReactive({} as State)

function read() {
  for (const key of keys)
    Object.assign(state, { [key]: getItem(key) })
}

function write(values: Partial<State>) {
  for (const [key, value] of Object.entries(values)) {
    if (value === undefined || value === '')
      removeItem(key)
    else setItem(key, value)
    Object.assign(state, { [key]: value ?? '' })
  }
}

const pick = (from: readonly (keyof State)[]) => Object.fromEntries(from.map(key => [key, state[key]])) as Partial<State>
const forget = (list: readonly (keyof State)[]) => write(Object.fromEntries(list.map(key => [key, ''])))

const modeKeys = (mode: Mode) => ({ authentication2: mode, loginState: mode === Mode.Shop ? 1 : 2 }) as const

function founderOf({ founder, enterprise_info }: SignedInMember) {
  const type = Number(enterprise_info?.enterprise_business_type_id)
  return type === 1 ? 1 : type === 4 ? 2 : founder ?? undefined
}

/** Picks the workbench menu. */
function roleOf(founder?: number) {
  if (founder !== undefined && Number(founder) === 0)
    return Role.Founder
  return isVek ? 2 : founder
}

/** `loginUid` without the tokens: a copy of them would outlive the sign-out. */
function loginOf(answer: ApiResult<SignedInMember>, founder?: number) {
  const { access_token, refresh_token, ...data } = answer.data
  return { ...answer, ...data, founder, data }
}

/** Everything that one sign-in answer decides. */
function stateOf(answer: ApiResult<SignedInMember>): Partial<State> {
  const member = answer.data
  const founder = founderOf(member)
  return {
    accessToken: member.access_token,
    refreshToken: member.refresh_token,
    last_login: isVek || member.last_login ? 1 : 2,
    authentication: isVek ? 2 : founder,
    userRoleCode: roleOf(founder),
    authentication2: Mode.Shop,
    limit_code_list: member.limit_code_list ?? '',
    menu_list: member.menu_list ?? '',
    enterprise_info: member.enterprise_info ?? '',
    loginUid: loginOf(answer, founder),
  }
}

/**
 * The user record that belongs to new tokens. Storage learns of them when the record is there:
 * until then, and after a failure, the account before is the one that is signed in.
 */
async function readWith(tokens: Partial<Tokens>, readUser: () => Promise<SellerUser>) {
  const before = pick(memberKeys)
  Object.assign(state, { accessToken: tokens.access_token ?? '', refreshToken: tokens.refresh_token ?? '' })
  setItem('isGoLogin', true) // a refused token must not open the sign-in page over the page that handles it
  try {
    return await readUser()
  }
  catch (error) {
    write(before)
    throw error
  }
  finally {
    removeItem('isGoLogin')
  }
}

/**
 * The one reader and writer of the sign-in state. Signing in, switching shop and signing
 * out each change everything that belongs together, or nothing.
 */
export const session = {
  get accessToken() { return state.accessToken || '' },
  get refreshToken() { return state.refreshToken || '' },
  get signedIn() { return Boolean(state.accessToken && state.refreshToken) },
  get user() { return state.user || undefined },
  get login() { return state.loginUid || undefined },
  get shopId() { return state.shop_id },
  get founder() { return state.authentication },
  get mode(): Mode { return Number(state.authentication2 || state.authentication) === Mode.Enterprise ? Mode.Enterprise : Mode.Shop },
  get inShop() { return this.mode === Mode.Shop },
  get role() { return state.userRoleCode },
  get firstSignIn() { return state.last_login === 2 },
  get enterprise() { return state.enterprise_info || undefined },
  get menus() { return state.menu_list || [] },
  get codes() { return state.limit_code_list || [] },
  get saleTypes() { return state.sale_business_type_list || [] },
  get applicant() { return { memberId: state.registerMemberId, mobile: state.applyBusinPhone } },
  get system(): SystemInfo { return state.systemInfo || {} },
  can(code: string) { return this.codes.includes(code) },

  /** Reads storage again: after the wipe of an update. */
  read,

  /**
   * Takes over from the account before as a whole, or, when the user record can't be read, not
   * at all. A member without a shop has no such record; `false` tells the caller to lead on to
   * registration.
   */
  async signIn(answer: ApiResult<SignedInMember>, readUser: () => Promise<SellerUser>): Promise<boolean> {
    const { shop_id, uid, mobile, ...tokens } = answer.data
    if (!tokens.access_token)
      throw new Error('a sign-in without a token')
    const user = shop_id ? await readWith(tokens, readUser) : undefined
    forget(memberKeys)
    write({ ...stateOf(answer), ...(user ? { user, shop_id: user.shop_id, ...modeKeys(Mode.Shop) } : { registerMemberId: uid, applyBusinPhone: mobile }) })
    removeItem('isGoLogin')
    return Boolean(user)
  },

  /** Moves everything that belongs to the shop, or, when the member can't be read, nothing. */
  async switchShop(tokens: Tokens, readUser: () => Promise<SellerUser>) {
    const user = await readWith(tokens, readUser)
    const login = state.loginUid && { ...state.loginUid, shop_id: user.shop_id, data: { ...state.loginUid.data, shop_id: user.shop_id } }
    write({ accessToken: tokens.access_token, refreshToken: tokens.refresh_token, user, shop_id: user.shop_id, loginUid: login, sale_business_type_list: '', ...modeKeys(Mode.Shop) })
  },

  /** A member without a shop is about to apply for one; nothing of somebody else's sign-in goes with the application. */
  applyAs(memberId: Id | undefined, mobile: string, tokens?: Partial<Tokens>) {
    if (tokens || String(memberId) !== String(state.registerMemberId))
      forget(memberKeys)
    write({ registerMemberId: memberId, applyBusinPhone: mobile, ...(tokens && { accessToken: tokens.access_token, refreshToken: tokens.refresh_token }) })
  },

  /** The social account's member is now the merchant of this number. */
  bindMobile(tokens: Tokens, mobile: string) {
    if (String(state.applyBusinPhone) !== mobile) // an application must not be filed in the name of who applied here before
      write({ registerMemberId: '', applyBusinPhone: mobile })
    write({ accessToken: tokens.access_token, refreshToken: tokens.refresh_token, user: { ...state.user as SellerUser, mobile } })
  },

  /** The first settlement step makes the member a merchant. */
  settle({ access_token, refresh_token, founder }: Tokens & { founder: number }) {
    write({ accessToken: access_token, refreshToken: refresh_token, authentication: founder, authentication2: founder as Mode })
  },

  /** The shop of a member who got one while signed in. */
  enterShop(user: SellerUser) { write({ user, shop_id: user.shop_id }) },
  setMode(mode: Mode) { write(modeKeys(mode)) },
  setUser(user: SellerUser) { write({ user }) },
  setSaleTypes(list: unknown[]) { write({ sale_business_type_list: list }) },
  setSystem(systemInfo: SystemInfo) { write({ systemInfo }) },
  renewAccess(accessToken: string) { write({ accessToken }) },
  doneApplying() { forget(['registerMemberId']) },
  doneFirstSignIn() { write({ last_login: 1 }) },

  /** The mode, role and menus of the last account stay until the next sign-in writes its own. */
  signOut() {
    forget(['user', 'accessToken', 'refreshToken', 'authentication', 'authentication2'])
    removeItem(Keys.wxauth)
    removeItem(Keys.loginResult)
  },
}
