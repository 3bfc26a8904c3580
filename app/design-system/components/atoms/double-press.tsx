import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'

interface DoublePressProps {
  /** The longest pause between the taps of a double press, in milliseconds. A single press is reported after it. */
  delayTime?: number
  onPress?: () => void
  onDoublePress?: () => void
  children?: ReactNode
}

export function DoublePress({ delayTime = 300, onPress, onDoublePress, children }: DoublePressProps) {
  const double = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .maxDelay(delayTime)
    .onEnd((_, isDone) => {
      if (isDone) onDoublePress?.()
    })
  const single = Gesture.Tap()
    .runOnJS(true)
    .onEnd((_, isDone) => {
      if (isDone) onPress?.()
    })

  return (
    <GestureDetector gesture={Gesture.Exclusive(double, single)} touchAction="manipulation">
      <View>{children}</View>
    </GestureDetector>
  )
}
