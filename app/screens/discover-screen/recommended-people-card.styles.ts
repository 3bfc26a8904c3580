import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    alignItems: 'center',
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScale(14),
    borderWidth: 1,
    borderRadius: 10,
    borderColor: palette.lightGreyV2,
    backgroundColor: palette.white,
  },
  name: { flexGrow: 0, flexBasis: 'auto', maxWidth: '100%' },
  /** As high as two lines, even if the bio is shorter. */
  bio: { minHeight: moderateScale(38), justifyContent: 'center' },
  /** Has room for exactly four badges. */
  badges: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(7),
    width: '100%',
    aspectRatio: 5,
  },
  badge: { height: '100%', aspectRatio: 1 },
  hide: { position: 'absolute', top: moderateScale(9), right: moderateScale(9) },
  cover: {
    position: 'absolute',
    inset: -1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
})
