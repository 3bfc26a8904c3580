import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { StyleSheet, View } from 'react-native'

/** Dims what lies behind a sheet. A press on it dismisses the sheet; screen readers and keyboards have "back" for that. */
export const BottomSheetBackground = (props: BottomSheetBackdropProps) => (
  <View aria-hidden style={StyleSheet.absoluteFill} pointerEvents="box-none">
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior="close"
      accessible={false}
      accessibilityRole={null} // a button would take the keyboard's focus
    />
  </View>
)
