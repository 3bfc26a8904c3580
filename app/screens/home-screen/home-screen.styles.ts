import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  logo: { height: moderateScale(22) },
})
