import { Circle, Svg } from 'app/platform/views/svg'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useEndless } from 'app/utils/use-endless'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'

const round = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } }

export type LoaderProps = {
  color?: string
  size?: number
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
}

export function Loader({ color = palette.tolvaBlue, size = 20, style, containerStyle }: LoaderProps) {
  const turning = useEndless(round, 1000)
  const side = moderateScale(size)

  return (
    <View style={containerStyle}>
      <Animated.View style={[{ width: side, height: side }, turning, style]}>
        <Svg viewBox="0 0 24 24" width="100%" height="100%" fill="none" stroke={color} strokeWidth={3}>
          <Circle cx={12} cy={12} r={10} opacity={0.2} />
          <Circle cx={12} cy={12} r={10} strokeLinecap="round" strokeDasharray="20 43" />
        </Svg>
      </Animated.View>
    </View>
  )
}
