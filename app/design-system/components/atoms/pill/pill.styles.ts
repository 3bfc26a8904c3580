import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  pill: { borderRadius: 200, backgroundColor: palette.white, ...DROP_SHADOW_STYLE },
  activePill: { backgroundColor: palette.black },
  press: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(8),
  },
  icon: { marginLeft: moderateScale(10) },
})
