/** Input rules, tested against a text. */
export const RegExp = {
  mobile: /^1[3-9]\d{9}$/,
  password: /^[\x21-\x7E]{6,20}$/,
  userName: /^[\u4E00-\u9FA5\w·()（）\-&.\s]{2,50}$/,
  integer: /^[1-9]\d*$/,
  money: /^(?:0|[1-9]\d*)(?:\.\d{1,2})?$/,
}

export type Rule = readonly [broken: unknown, message: string]

/** The message of the first broken rule, in the order given. */
export const firstBroken = (rules: Rule[]) => rules.find(([broken]) => broken)?.[1] ?? ''
