import { spacing } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing[4], paddingHorizontal: spacing[5], paddingTop: moderateScale(100) },
  mascot: { width: moderateScale(80) },
})
