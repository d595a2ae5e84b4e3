import type { CostRule, SaleBusinessOffer, SaleBusinessType } from './shop'
import dayjs from 'dayjs'
import { times } from '@/utils/money'

interface Range { min: number | string, max: number | string, percentage: number | string }

/** What `rule_param` holds; which fields depends on the fee. */
interface FeeRule {
  type?: number
  money?: number | string
  month?: number
  endTime?: string | number
  intervalCharge?: Range[]
}

const ServiceFee = { Charged: 2 } as const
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

/** What the platform usually takes of an order, as the middle of a sentence. */
export const usualRates = (cost?: CostRule) =>
  (ruleOf<Range[]>(cost) ?? []).map(({ min, max, percentage }, index, { length }) => `${min}-${max}元收取${percentage}%手续费${index < length - 1 ? ',' : '；'}`).join('')
