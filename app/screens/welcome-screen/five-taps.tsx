import { useNavigation } from '@react-navigation/native'
import { show } from 'app/navigators/go-to/steps'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'

/** Five quick taps open the hidden sign-in by name and password. */
export function FiveTaps({ children }: { children: ReactNode }) {
  const navigation = useNavigation()
  const taps = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(5)
    .maxDelay(300)
    .onEnd((_, isDone) => {
      if (isDone) show(navigation, 'loginPasswordScreen', undefined)
    })
  return (
    <GestureDetector gesture={taps} touchAction="manipulation">
      <View>{children}</View>
    </GestureDetector>
  )
}
