import { enableFreeze } from 'react-native-screens'
import type { CoveredScreens } from './covered-screens.types'

/** The native navigators do it themselves. */
export const { setFreezing, freezeCovered }: CoveredScreens = {
  setFreezing: enableFreeze,
  freezeCovered: ({ children }) => children,
}
