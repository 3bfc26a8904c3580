import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const space = moderateScale(16)

export const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space,
    minHeight: 62,
    paddingVertical: 8,
    paddingHorizontal: space,
    borderRadius: 13,
    backgroundColor: palette.passiveGrey,
  },
  /** Breaks a long word. */
  name: { flex: 1, minWidth: 0, fontSize: moderateScale(15) },
  menu: { flex: 1 },
  people: { paddingHorizontal: space, paddingBottom: moderateScale(24) },
  join: { width: 200, minHeight: 50 },
})
