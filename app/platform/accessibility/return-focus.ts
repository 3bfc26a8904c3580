import type { PassFocus, ReturnFocus } from './return-focus.types'

/** No-op on phones, which choose the next focus themselves. */
export const returnFocus: ReturnFocus = () => {}
export const passFocus: PassFocus = () => {}
