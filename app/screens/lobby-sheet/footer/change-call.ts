import { debounce } from 'app/utils/debounce'

/**
 * For the buttons that enter the call and leave it. Each appears where the other was: the second half of a double press
 * must not undo the first.
 */
export const changeCall = debounce((change: () => void) => change(), { wait: 400 })
