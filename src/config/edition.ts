/* What the app and the scripts that build it both know of an edition. */

export type Edition = 'zemo' | 'vek'

export const brands: Record<Edition, string> = { zemo: 'Tovra', vek: 'Norvik' }

/** What the phone calls the app. */
export const appNameOf = (edition: Edition) => `${brands[edition]}商家`
