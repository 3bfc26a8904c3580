import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    padding: moderateScale(20),
    backgroundColor: palette.navBG,
  },
  text: { flexShrink: 1 },
})
