import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    padding: moderateScale(16),
    backgroundColor: makeAlpha(palette.black, 0.75),
  },
  box: {
    width: '100%',
    maxWidth: 420,
    maxHeight: '100%',
    alignSelf: 'center',
    borderRadius: moderateScale(10),
    backgroundColor: palette.white,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', padding: moderateScale(20) },
  close: { position: 'absolute', top: moderateScale(9), right: moderateScale(9) },
})
