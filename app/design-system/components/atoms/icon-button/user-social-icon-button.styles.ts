import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  box: { width: moderateScale(34), height: moderateScale(30), alignItems: 'center', justifyContent: 'center' },
  framed: { borderWidth: 1, borderColor: palette.grey, borderRadius: 7 },
  dark: { backgroundColor: palette.lightGrey },
})
