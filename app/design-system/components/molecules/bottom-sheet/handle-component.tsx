import { useBottomSheetGestureHandlers } from '@gorhom/bottom-sheet'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'

/** The drag handle above a sheet's edge, over the dimmed screen. */
export function HandleComponent() {
  const { handlePanGestureHandler: sheet } = useBottomSheetGestureHandlers()
  // The sheet's own gesture ends at its edge, below the bar.
  const drag = Gesture.Pan()
    .shouldCancelWhenOutside(false)
    .onStart(sheet.handleOnStart)
    .onChange(sheet.handleOnChange)
    .onEnd(sheet.handleOnEnd)
    .onFinalize(sheet.handleOnFinalize)

  return (
    <View style={styles.slot}>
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

const styles = StyleSheet.create({
  slot: { height: 0 },
  strip: {
    position: 'absolute',
    top: -moderateScale(40),
    alignSelf: 'center',
    width: SCREEN_WIDTH,
    height: moderateScale(40),
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  grip: { height: '100%', paddingTop: moderateScale(22), paddingHorizontal: moderateScale(40) },
  bar: {
    width: moderateScale(48),
    height: moderateScale(6),
    borderRadius: moderateScale(3),
    backgroundColor: palette.white,
  },
})
