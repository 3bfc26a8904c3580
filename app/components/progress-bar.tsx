import { translate } from 'app/i18n/translate'
import { themePalette } from 'app/theme'
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface ProgressBarProps {
  current?: number
  max?: number
  testID?: string
}

/** Progress through `max` steps. The design system's `ProgressBar` shows any coloured sections. */
export function ProgressBar({ current = 1, max = 5, testID }: ProgressBarProps) {
  const percent = useSharedValue((current * 100) / max)
  const length = useAnimatedStyle(() => ({ width: `${percent.value}%` }))

  useEffect(() => {
    percent.value = withTiming(Math.floor((current * 100) / max))
  }, [current, max, percent])

  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={translate('common.progress')}
      testID={testID}
      accessibilityValue={{ min: 0, max, now: current }}
      style={styles.track}
    >
      <Animated.View style={length}>
        <LinearGradient
          colors={[themePalette.blue4, themePalette.blue5]}
          start={[0, 0]}
          end={[1, 0]}
          style={styles.bar}
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({ track: { height: 6, width: '100%', overflow: 'hidden' }, bar: { height: 6 } })
