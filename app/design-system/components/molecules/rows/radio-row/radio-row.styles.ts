import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: { minHeight: moderateScale(60), backgroundColor: palette.white },
  header: { borderBottomWidth: 1, borderBottomColor: palette.passiveGrey },
})
