import { themePalette } from 'app/theme'
import { usePulse } from 'app/utils/use-pulse'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'

/** A grey shape that glows in the place of what is on its way. */
export const Skeleton = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <Animated.View aria-hidden style={[{ backgroundColor: themePalette.offWhite }, style, usePulse(0.4, 700)]} />
)
