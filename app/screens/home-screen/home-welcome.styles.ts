import { circle } from 'app/theme/circle'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const space = moderateScale(16)
const raised = { ...DROP_SHADOW_STYLE, backgroundColor: palette.white, borderRadius: moderateScale(18) }

export const styles = StyleSheet.create({
  scroll: { backgroundColor: palette.navBG },
  page: {
    flexGrow: 1,
    padding: space,
    paddingBottom: moderateScale(150), // keeps the end scrollable above the floating buttons
    gap: space,
  },
  card: { ...raised, alignItems: 'center', paddingVertical: moderateScale(24), paddingHorizontal: space, gap: 8 },
  picture: { width: '100%', maxWidth: 420, marginBottom: 8 },
  button: { marginTop: space },
  lobbies: { gap: moderateScale(12) },
  tiles: { flexDirection: 'row', gap: space },
  tile: { ...raised, flex: 1, padding: space, gap: 4 },
  badge: {
    ...circle(moderateScale(40)),
    marginBottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lightBlue: { backgroundColor: palette.lightBlue },
  notifyOrange: { backgroundColor: palette.notifyOrange },
})
