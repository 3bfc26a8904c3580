import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const placeholderColor = 'rgba(255, 255, 255, 0.65)'

export const styles = StyleSheet.create({
  field: {
    height: moderateScale(42),
    paddingVertical: 0,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.5)',
    backgroundColor: 'transparent',
  },
  text: { height: '100%', fontSize: moderateScale(18), letterSpacing: 0.6, color: 'white' },
  icon: { tintColor: 'white' },
})
