import { debounce } from 'app/utils/debounce'

/**
 * Debounces the buttons to join and to leave a call. Each replaces the other in the same place: the second tap of a
 * double tap must not undo the first.
 */
export const changeCall = debounce((change: () => void) => change(), { wait: 400 })
