import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { StyleSheet, View } from 'react-native'

/** The backdrop of a sheet. Pressing it dismisses the sheet; screen readers and keyboards use "back". */
export const BottomSheetBackground = (props: BottomSheetBackdropProps) => (
  <View aria-hidden style={StyleSheet.absoluteFill} pointerEvents="box-none">
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior="close"
      accessible={false}
      accessibilityRole={null} // a button would take the focus
    />
  </View>
)
