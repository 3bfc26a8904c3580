import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: '-40%',
    right: '-50%',
    zIndex: 2,
    minWidth: moderateScale(16),
    paddingHorizontal: moderateScale(3),
    borderRadius: moderateScale(8),
    backgroundColor: palette.alertRed,
  },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
  dimmed: { opacity: 0.3 },
})
