import type { CostRule, SaleBusinessOffer, SaleBusinessType } from './shop'
import dayjs from 'dayjs'
import { minus, times, yuan } from '@/utils/money'

interface Range { min: number | string, max: number | string, percentage: number | string }

/** What `rule_param` holds; which fields depends on the fee. */
interface FeeRule {
  type?: number
  money?: number | string
  month?: number
  startTime?: string
  endTime?: string | number
  intervalCharge?: Range[]
}

const ServiceFee = { Free: 1, Charged: 2 } as const
const Deposit = { Waived: 1 } as const
const Commission = { Free: 1 } as const

/** A fee as it is shown; a waived one is crossed out. */
export interface Fee { text: string, waived: boolean }

function ruleOf<T = FeeRule>(cost?: CostRule): T | undefined {
  try {
    return cost?.rule_param ? JSON.parse(cost.rule_param) : undefined
  }
  catch {
    return undefined
  }
}

export function serviceFee(offer?: SaleBusinessOffer): Fee | undefined {
  const rule = ruleOf(offer?.service)
  return rule && {
    text: `${rule.money}元/月 x${rule.month}个月 = ${times(rule.money, rule.month)}元`,
    waived: Number(rule.type) !== ServiceFee.Charged,
  }
}

/** `at`: the moment that a waiver must still last to; without it any waiver counts. */
export function deposit(offer?: SaleBusinessOffer, at?: Date): Fee | undefined {
  const rule = ruleOf(offer?.earnest)
  return rule && {
    text: `${rule.money}元`,
    waived: Number(rule.type) === Deposit.Waived && !(at && rule.endTime && dayjs(at).isAfter(rule.endTime)),
  }
}

/** What the platform takes of a category's sales: one line for each range of turnover. */
export function commission(category?: SaleBusinessType): string[] {
  const rule = ruleOf(category?.sale_business_type_cost_set_vos?.[0])
  if (Number(rule?.type) === Commission.Free)
    return ['免费']
  return rule ? (rule.intervalCharge ?? []).map(({ min, max, percentage }) => `${min}-${max}，收费比例${percentage}%`) : ['0%']
}

/** What a shop that has just opened still owes, in sentences; `free` when that is nothing. */
export function openingNotice(earnest?: CostRule, service?: CostRule) {
  const bond = ruleOf(earnest) ?? {}
  const fee = ruleOf(service) ?? {}
  const waived = Number(bond.type) === Deposit.Waived
  const charged = Number(fee.type) !== ServiceFee.Free
  const paid = earnest?.money_total ?? undefined
  const rest = paid === undefined ? 0 : minus(bond.money, paid)
  return {
    free: waived && !charged,
    lines: [
      waived
        ? `因平台鼓励商家入驻平台，${bond.startTime}至${bond.endTime}入驻免保证金${bond.month}月，开始时间为入驻完成时间`
        : rest > 0 ? `您已缴纳保证金${paid}元，还需缴纳${yuan(rest)}元` : `缴纳保证金：${bond.money}元`,
      charged ? `服务费：每月${fee.money}元 x 每${fee.month}个月缴纳1次 = ${times(fee.money, fee.month)}元` : '服务费：当前免费',
    ],
  }
}

/** What the platform usually takes of an order, as the middle of a sentence. */
export const usualRates = (cost?: CostRule) =>
  (ruleOf<Range[]>(cost) ?? []).map(({ min, max, percentage }, index, { length }) => `${min}-${max}元收取${percentage}%手续费${index < length - 1 ? ',' : '；'}`).join('')
