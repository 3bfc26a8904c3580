import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const AVATAR_SIZE = 96

/** Shared with the placeholder, so that the name and picture stay in place while the rest loads. */
export const styles = StyleSheet.create({
  details: {
    gap: moderateScale(14),
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScale(6),
    paddingBottom: moderateScale(10),
    backgroundColor: palette.white,
  },
  person: { flexDirection: 'row', alignItems: 'flex-start', gap: moderateScale(16) },
  info: { flex: 1, paddingTop: moderateScale(6) },
})
