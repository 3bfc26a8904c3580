import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  step: {
    flex: 1,
    alignItems: 'center',
    gap: moderateScale(16),
    paddingHorizontal: moderateScale(20),
    paddingBottom: moderateScale(24),
  },
  /** In small windows the picture gives way to the buttons. */
  artwork: { flex: 1, width: '100%' },
})
