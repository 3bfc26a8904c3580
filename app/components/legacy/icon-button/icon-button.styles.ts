import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[2],
    minHeight: 40,
    paddingHorizontal: spacing[3],
    borderWidth: 1,
    borderRadius: 7,
    borderColor: themePalette.silver,
  },
  icon: { width: moderateScale(16), height: moderateScale(48) },
  disabled: { opacity: 0.3 },
})
