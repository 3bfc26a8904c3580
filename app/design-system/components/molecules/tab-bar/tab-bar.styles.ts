import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const borderRadius = moderateScale(9)

export const styles = StyleSheet.create({
  container: { flex: 1 },
  row: { width: '100%', alignItems: 'center', marginBottom: moderateScale(23) },
  bar: {
    flexDirection: 'row',
    width: '100%',
    height: moderateScale(32),
    borderRadius,
    backgroundColor: palette.navBG,
  },
  indicator: {
    position: 'absolute',
    height: '100%',
    borderRadius,
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: 1, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 2,
  },
  tab: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  label: { width: moderateScale(100), maxWidth: '100%' },
  pages: { flex: 1 },
})
