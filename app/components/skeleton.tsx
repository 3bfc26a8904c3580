import { themePalette } from 'app/theme'
import { usePulse } from 'app/utils/use-pulse'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'

/** A pulsing grey placeholder while content loads. */
export const Skeleton = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <Animated.View aria-hidden style={[{ backgroundColor: themePalette.offWhite }, style, usePulse(0.4, 700)]} />
)
