import type { PassFocus, ReturnFocus } from './return-focus.types'

/** Phones choose what comes next by themselves. */
export const returnFocus: ReturnFocus = () => {}
export const passFocus: PassFocus = () => {}
