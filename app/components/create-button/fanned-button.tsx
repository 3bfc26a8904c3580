import { Icon, type IconKey } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { SECONDARY_BUTTON_DISTANCE, styles } from './create-button.styles'

/** Radians, from the right towards the top. */
const INITIAL_ANGLE = 1.5
const ANGLE_STEP = 1

interface FannedButtonProps {
  /** Position in the fan, from the right. */
  position: number
  /** From 0, hidden under the main button, to 1. */
  fan: SharedValue<number>
  isOpen: boolean
  icon: IconKey
  onPress: () => void
  accessibilityLabel: string
  testID: string
}

export function FannedButton({ position, fan, isOpen, icon, ...pressable }: FannedButtonProps) {
  const angle = INITIAL_ANGLE + position * ANGLE_STEP
  const x = Math.cos(angle) * SECONDARY_BUTTON_DISTANCE
  const y = -Math.sin(angle) * SECONDARY_BUTTON_DISTANCE
  const fannedOut = useAnimatedStyle(() => ({
    opacity: fan.value,
    transform: [{ translateX: x * fan.value }, { translateY: y * fan.value }],
  }))
  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.fanned, fannedOut]}>
      <PressableOpacity {...pressable} disabled={!isOpen} hitSlop={5} style={styles.secondary}>
        <Icon icon={icon} size={16} color="white" />
      </PressableOpacity>
    </Animated.View>
  )
}
