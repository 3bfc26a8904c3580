import { enableFreeze } from 'react-native-screens'
import type { CoveredScreens } from './covered-screens.types'

/** The native navigators freeze covered screens themselves. */
export const { setFreezing, freezeCovered }: CoveredScreens = {
  setFreezing: enableFreeze,
  freezeCovered: ({ children }) => children,
}
