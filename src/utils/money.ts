import Big from 'big.js'

export type Amount = number | string | null | undefined

/** Anything that is no number counts as 0: a missing price must not break a total. */
function big(value: Amount) {
  try {
    return new Big(value || 0)
  }
  catch {
    return new Big(0)
  }
}

export const sum = (...values: Amount[]) => Number(values.reduce<Big>((total, value) => total.plus(big(value)), new Big(0)))
export const minus = (from: Amount, ...values: Amount[]) => Number(big(from).minus(sum(...values)))
export const times = (price: Amount, count: Amount) => Number(big(price).times(big(count)))
/** Compares money: below 0, 0 or above 0. */
export const compare = (one: Amount, other: Amount) => big(one).cmp(big(other))
/** The total of what every row costs, to the cent. */
export const total = <T>(rows: T[] | undefined, cost: (row: T) => Amount) => sum(...(rows ?? []).map(cost))

/** Money text with two decimals: "1234.50". */
export const yuan = (value: Amount) => big(value).toFixed(2)
/** Sums above ten thousand are shown in 万: "12.35万". */
export const inWan = (value: Amount) => big(value).abs().gt(10000) ? `${big(value).div(10000).toFixed(2)}万` : yuan(value)
