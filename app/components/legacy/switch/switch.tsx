import { Pressable } from 'app/platform/touch/pressable'
import { memo, useEffect } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { styles } from './switch.styles'

const THUMB_OFFSET = { off: -0.5, on: 24 }
const SLIDE = { duration: 250, easing: Easing.out(Easing.circle) }

export interface SwitchProps {
  value?: boolean
  /** Controlled: the switch moves when `value` changes. */
  onToggle?: (value: boolean) => void
  disabled?: boolean
  /** Style of the box around the track. */
  style?: StyleProp<ViewStyle>
  trackOnStyle?: StyleProp<ViewStyle>
  trackOffStyle?: StyleProp<ViewStyle>
  thumbOnStyle?: StyleProp<ViewStyle>
  thumbOffStyle?: StyleProp<ViewStyle>
  accessibilityLabel?: string
}

export const Switch = memo(function Switch({
  value = false,
  onToggle,
  disabled = false,
  style,
  trackOnStyle,
  trackOffStyle,
  thumbOnStyle,
  thumbOffStyle,
  accessibilityLabel,
}: SwitchProps) {
  const position = useSharedValue(value ? 1 : 0)
  const slid = useAnimatedStyle(() => ({
    transform: [{ translateX: THUMB_OFFSET.off + (THUMB_OFFSET.on - THUMB_OFFSET.off) * position.value }],
  }))
  useEffect(() => {
    position.value = withTiming(value ? 1 : 0, SLIDE)
  }, [value, position])

  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled || !onToggle}
      onPress={() => onToggle?.(!value)}
      style={style}
    >
      <View style={[styles.track, value ? [styles.trackOn, trackOnStyle] : [styles.trackOff, trackOffStyle]]}>
        <Animated.View style={[styles.thumb, value ? thumbOnStyle : thumbOffStyle, slid]} />
      </View>
    </Pressable>
  )
})
