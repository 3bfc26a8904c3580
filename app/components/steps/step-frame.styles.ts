import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const column = { width: '100%', maxWidth: 420 } as const

export const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(16),
    paddingHorizontal: moderateScale(24),
    paddingVertical: moderateScale(20),
  },
  content: column,
  footer: { ...column, gap: moderateScale(12) },
  text: {
    alignSelf: 'center',
    maxWidth: moderateScale(310),
    marginTop: moderateScale(8),
    marginBottom: moderateScale(24),
  },
})
