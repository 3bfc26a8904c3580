import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    zIndex: 1,
    padding: moderateScale(8),
    borderRadius: moderateScale(4),
    backgroundColor: palette.tolvaBlue,
    opacity: 0.9,
  },
})
