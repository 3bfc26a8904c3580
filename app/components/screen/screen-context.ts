import { createContext } from 'react'

/** The route key of the screen that a component is in. */
export const ScreenContext = createContext({ key: '' })
