import { useBottomSheetGestureHandlers } from '@gorhom/bottom-sheet'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { styles } from './handle-component.styles'

/** The drag handle above a sheet's edge, over the dimmed screen. */
export function HandleComponent() {
  const { handlePanGestureHandler: sheet } = useBottomSheetGestureHandlers()
  // The sheet's own gesture area ends at its edge, below the handle.
  const drag = Gesture.Pan()
    .shouldCancelWhenOutside(false)
    .onStart(sheet.handleOnStart)
    .onChange(sheet.handleOnChange)
    .onEnd(sheet.handleOnEnd)
    .onFinalize(sheet.handleOnFinalize)

  return (
    <View aria-hidden style={styles.slot}>
      <View style={styles.strip}>
        <GestureDetector gesture={drag}>
          <View style={styles.grip} testID="sheet-handle">
            <View style={styles.bar} />
          </View>
        </GestureDetector>
      </View>
    </View>
  )
}
