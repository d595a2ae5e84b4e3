/** Ids arrive as numbers or, above 2^53, as text: compare them as text. */
export type Id = number | string
