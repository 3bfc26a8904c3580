import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    paddingHorizontal: 4,
    paddingVertical: 0.5,
    borderRadius: moderateScale(10),
    minWidth: moderateScale(18),
    textAlign: 'center',
    overflow: 'hidden',
  },
})
