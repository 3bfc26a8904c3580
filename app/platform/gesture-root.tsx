import type { ComponentProps } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { followWindow } from './follow-window'
import { reportUse } from './last-use'

/** Around the whole app. */
export const GestureRoot = (props: ComponentProps<typeof GestureHandlerRootView>) => (
  <GestureHandlerRootView {...props} onTouchStart={reportUse} onLayout={followWindow} />
)
