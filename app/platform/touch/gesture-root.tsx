import type { ComponentProps } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { reportUse } from '../lifecycle/last-use'
import { followWindow } from '../window/follow-window'

/** Around the whole app. */
export const GestureRoot = (props: ComponentProps<typeof GestureHandlerRootView>) => (
  <GestureHandlerRootView {...props} onTouchStart={reportUse} onLayout={followWindow} />
)
