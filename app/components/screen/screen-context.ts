import { createContext } from 'react'

/** On which screen of the navigators a component is drawn. */
export const ScreenContext = createContext({ key: '' })
