import { part } from './world'

/** Remote feature flags; every value is a text. */
export const flags = part((): Record<string, string> => ({ shouldEnableFreeze: 'true' }))
