import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const DOT_COLUMN = moderateScale(20)
export const PICTURE = moderateScale(26)
const GAP = moderateScale(10)
const SIDE = moderateScale(16)
/** Where the texts begin. */
const INDENT = DOT_COLUMN + PICTURE + GAP

export const styles = StyleSheet.create({
  row: { paddingBottom: moderateScale(14), paddingRight: SIDE, backgroundColor: palette.white },
  line: {
    height: StyleSheet.hairlineWidth,
    marginLeft: INDENT,
    marginRight: -SIDE,
    marginBottom: moderateScale(12),
    backgroundColor: palette.lightGrey,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: INDENT, marginBottom: moderateScale(4) },
  category: { flexShrink: 1 },
  time: { flexShrink: 0, marginLeft: 'auto' },
  main: { flexDirection: 'row' },
  dotColumn: { width: DOT_COLUMN, height: PICTURE, alignItems: 'center', justifyContent: 'center' },
  picture: { width: PICTURE, height: PICTURE, marginRight: GAP, alignItems: 'center', justifyContent: 'center' },
  image: { position: 'absolute', width: PICTURE, height: PICTURE },
  round: { borderRadius: PICTURE / 2 },
  profile: {
    position: 'absolute',
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.grey,
  },
  title: { flex: 1, minWidth: 0, minHeight: PICTURE },
  media: { height: 37, aspectRatio: 1.6666, borderRadius: 3, marginLeft: INDENT, marginTop: moderateScale(6) },
  bottom: { marginLeft: INDENT, marginTop: moderateScale(10) },
})
