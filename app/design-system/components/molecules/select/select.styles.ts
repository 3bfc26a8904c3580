import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  content: { paddingTop: moderateScale(16.5), paddingBottom: moderateScale(11) },
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(16),
    marginRight: moderateScale(10),
    borderRadius: 20,
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: 1, height: 1 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
  },
  chosen: { backgroundColor: palette.black },
})
