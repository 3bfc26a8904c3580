import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const space = moderateScale(8)

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(60),
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(9),
    backgroundColor: palette.white,
  },
  picture: { marginRight: moderateScale(15) },
  texts: { flexGrow: 1, flexShrink: 1, marginRight: space },
  /** Usually short, so the title makes room for it. */
  rightText: { flexShrink: 0, maxWidth: '50%', marginRight: space },
})
