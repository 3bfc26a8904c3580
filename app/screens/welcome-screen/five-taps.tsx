import { useNavigation } from '@react-navigation/native'
import { show } from 'app/go-to/steps'
import { type ReactNode, useRef } from 'react'
import { type GestureResponderEvent, View, type ViewStyle } from 'react-native'

/** Milliseconds from one tap to the next. */
const LONGEST = 300

/** Five quick taps open the hidden sign-in by name and password. */
export function FiveTaps({ children }: { children: ReactNode }) {
  const navigation = useNavigation()
  const taps = useRef({ count: 0, last: 0 })
  const tap = ({ nativeEvent: { timestamp } }: GestureResponderEvent) => {
    const { count, last } = taps.current
    taps.current = { count: timestamp - last > LONGEST ? 1 : count + 1, last: timestamp }
    if (taps.current.count === 5) show(navigation, 'loginPasswordScreen', undefined)
  }
  return (
    <View onStartShouldSetResponder={() => true} onResponderRelease={tap} style={quick}>
      {children}
    </View>
  )
}

/** Stops browsers from zooming on the second tap. */
const quick = { touchAction: 'manipulation' } as ViewStyle
