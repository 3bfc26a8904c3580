import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

/** Width of the column for places. */
export const PLACE_WIDTH = moderateScale(55)
export const AVATAR_SIZE = 26
export const ARROW_SIZE = 12

const line = { borderColor: palette.lightGrey, left: moderateScale(16) }

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(48),
    paddingLeft: moderateScale(15),
    paddingRight: moderateScale(15),
  },
  separated: { borderBottomWidth: 1, borderBottomColor: palette.navBG },
  header: { minHeight: moderateScale(32) },
  /** Marks the user's own row. */
  ownBar: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 5, backgroundColor: palette.tolvaBlue },
  place: { width: PLACE_WIDTH },
  /** No wider than its icon, so that it rotates in place. */
  arrow: { marginRight: moderateScale(20 - ARROW_SIZE) },
  placeAfterArrow: { width: PLACE_WIDTH - moderateScale(20) },
  fill: { flex: 1 },
  player: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: moderateScale(8), paddingVertical: 6 },
  names: { flexShrink: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(5) },
  nameText: { flexShrink: 1 },
  value: { minWidth: moderateScale(55), marginLeft: moderateScale(10) },
  end: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6), marginLeft: moderateScale(10) },
  members: { flex: 1, paddingBottom: moderateScale(8) },
  viewAll: { alignSelf: 'center', paddingVertical: moderateScale(10) },
  tree: { width: PLACE_WIDTH, alignSelf: 'stretch' },
  trunk: { ...line, position: 'absolute', top: 0, bottom: 0, borderLeftWidth: 1 },
  branch: {
    ...line,
    position: 'absolute',
    top: 0,
    height: '50%',
    width: moderateScale(24),
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderBottomLeftRadius: 8,
  },
})
