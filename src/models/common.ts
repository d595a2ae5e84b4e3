/** Ids arrive as numbers or, above 2^53, as text: compare them as text. */
export type Id = number | string

/** Yuan, as a number or a decimal text: reckon with `big.js`. */
export type Amount = number | string

/** 1 yes, 0 no */
export type Flag = 0 | 1

/** Asks for a `PageOfList`; every list has filters of its own. */
export interface ListQuery { page: number, limit: number, [filter: string]: unknown }

/** Asks for a `PageOfData` or `PageOfRecords`; every list has filters of its own. */
export interface PageQuery { page_no: number, page_size: number, [filter: string]: unknown }
