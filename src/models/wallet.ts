import type { Amount, Flag, Id } from './common'
import { minus, total } from '@/utils/money'

/** `account_type_id`: 8 a person's, 11 an individual business's, 14 an enterprise's. */
export interface WalletAccount {
  account_id: Id
  account_type_id: number
  account_balance: Amount
  freezing_account_balance?: Amount
  is_authentication?: Flag
  is_default?: Flag
}
/** What remains of `micropay_limit` is `account_balance`. */
export interface CreditAccount { account_id?: Id, micropay_limit: Amount, account_balance: Amount }

export interface MyAccountInfo {
  walletList: WalletAccount[]
  shopCreditAccount?: CreditAccount[]
  isHavePayPassword: Flag | boolean
}

/** The sums over all wallets and credit accounts of the shop. */
export function walletTotals({ walletList, shopCreditAccount }: Partial<MyAccountInfo> = {}) {
  const wallets = (walletList ?? []).filter(Boolean)
  const balance = total(wallets, wallet => wallet.account_balance)
  const frozen = total(wallets, wallet => wallet.freezing_account_balance)
  return {
    balance,
    frozen,
    withdrawable: Math.max(0, minus(balance, frozen)),
    owed: total(shopCreditAccount, credit => minus(credit.micropay_limit, credit.account_balance)),
  }
}

export const isVerified = (wallets?: WalletAccount[]) => (wallets ?? []).some(wallet => Number(wallet?.is_authentication) === 1)

/** The wallet of a withdrawal, as its page takes it; none before one of them is verified. */
export function walletToDraw(wallets: WalletAccount[] = []) {
  const wallet = wallets.find(one => Number(one.is_default) === 1) ?? wallets[0]
  return isVerified(wallets)
    ? { money: wallet.account_balance, auth: wallet.is_authentication, account_id: wallet.account_id, accountTypeId: wallet.account_type_id }
    : undefined
}

export interface BankAccount {
  bank_account_id: Id
  bank_name: string
  bank_icon?: string
  bank_background?: string
  bank_account_no: string
  bank_account_name?: string
  account_type_id: number
  is_default?: Flag
  /** 0 marks the card for withdrawals */
  is_activate?: Flag
  sort?: number
}
export interface Bank { bank_id: Id, bank_name: string, icon?: string }

/** The form that binds a card: sent once for the SMS code and once with it. */
export interface BankCardForm {
  bankId: Id
  bankName: string
  bankAccountNo: string
  bankAccountHolderName: string
  idcardNumber: string
  bankReservePhone: string
  bankAccountTypeId?: Id
  isDefault?: number
  sms_code?: string
  creditCardValidity?: string
  bankAccountId?: Id
  accountTypeId?: Id
}

/** One movement of money on an account. */
export interface AccountRecord {
  account_action_id: number
  account_action_name?: string
  /** 1 spent, else received */
  pay_type_id?: number
  payment_method_id?: number
  action_value: Amount
  action_dt?: string
  record_code: string
  third_record_id?: string
  order_sn?: string
  order_status?: string
  object_name?: string
  trade_member_name?: string
  labels?: string[]
  create_dt: string
}

/** An order whose money is not released yet. */
export interface OrderSplitRecord {
  sn?: string
  trade_sn?: string
  service_sn?: string
  member_name?: string
  member_face?: string
  goods_num: number
  split_money: Amount
  need_pay_money: Amount
  /** Unix seconds */
  create_time: number
  un_freeze_prompt?: string
}

/** A customer's credit; `micropay_limit` less `account_balance` is to be repaid. */
export interface CreditPeriod {
  member_id: Id
  member_name: string
  member_face?: string
  micropay_limit: Amount
  account_balance: Amount
  repayment_day: number | string
  /** of customers without credit */
  leve?: string
  cumulativeConsumption?: Amount
}
export interface CreditPeriodForm { member_id: Id, credit_amount: Amount, repayment_day: number | string, billing_day?: number, credit_amounts?: Amount }

export interface AccountRepayment {
  account_repayment_id: Id
  account_bill_id?: Id
  member_id?: Id
  create_dt: string
  money: Amount
  /** picture addresses joined by commas */
  transfer_picture_url: string
  /** 1 waiting, 2 passed, 3 refused */
  approval_state_id: number
}
export interface AccountRepaymentForm {
  account_bill_id: Id
  member_id: Id
  shop_id: Id
  money: Amount
  remainderMoney?: Amount
  month?: string
  transfer_time: string
  /** picture addresses joined by commas */
  transfer_picture_url: string
  is_transfer_picture_required?: number
}

export interface IdentityRecord {
  /** 2 under review, 3 approved, 4 rejected */
  iden_record_state_id: number
  iden_record_desc?: string
  create_dt?: string
  iden_record_state_dt?: string
  /** JSON text of the form as it was sent, its keys in lower camel case */
  iden_record_varchar: string
}
/** A kind that was never sent is missing. */
export interface IdentityRecords { personal?: IdentityRecord, individual?: IdentityRecord, company?: IdentityRecord }

export interface IdentityPictures {
  /** 2 enterprise, 3 individual business */
  type: 2 | 3
  identity_witness_image: string
  identity_national_emblem_image: string
  business_license_image: string
}
/** What the back end reads from the pictures. */
export interface RecognitionResult {
  idCardFront?: { person_name: string, person_id: string }
  idCardBack?: { start_date: string, end_date: string }
  businessLicense?: { enterprise_name: string, register_address: string, uscc: string, valid_date_start: string, valid_date_end: string, establishment_dt: string }
}

export interface PayRequest {
  client_type: string
  payment_plugin_id: string
  /** MD5 digest */
  pay_password?: string
  bank_account_id?: Id
  account_id?: Id
  account_action_id?: Id
  /** empty for the own payment */
  tx_payment_plugin?: 'WEI_XIN' | 'ALI_PAY' | 'YSF' | ''
  tx_pay_param?: { open_id: string }
  pay_account_list?: { account_id: Id, price: Amount }[]
  trade_type?: string
  price?: Amount
  pay_service_list?: { service_type: string, price: Amount }[]
  pay_mode?: string
  uni_app?: string
  openid?: string
}
export interface PayResult {
  /** 1: the request was accepted */
  is_success: number
  /** "SUCCESS": paid already */
  pay_status?: string
  order_sn: string
  tx_sn: string
  /** for the payment plug-in */
  qRAuthCode?: string
}

export interface RevenueTotals {
  salesStatisticsIncomeMoney: Amount
  netIncome: Amount
  accountPeriodNetIncome: Amount
  salesStatisticsReturnMoney: Amount
}
