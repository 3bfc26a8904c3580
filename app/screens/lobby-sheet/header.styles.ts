import { spacing } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(24),
    paddingHorizontal: spacing[5],
    paddingBottom: spacing[4],
  },
  names: { flex: 1 },
})
