import { createContext } from 'react'

/** Shows what else can be done with a row, as a swipe does: screen readers offer it on each button in the row. */
export const MoreAction = createContext<(() => void) | undefined>(undefined)
