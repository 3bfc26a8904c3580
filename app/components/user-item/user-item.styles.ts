import { color, spacing, themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: spacing[4] },
  badge: {
    position: 'absolute',
    zIndex: 1,
    left: -10,
    alignSelf: 'center',
    ...circle(6),
    backgroundColor: themePalette.flatBlue,
  },
  avatar: { marginRight: spacing[3] },
  texts: { flex: 1, marginRight: spacing[3] },
  name: { flexGrow: 0, flexBasis: 'auto' },
  secondary: { opacity: 0.6 },
  button: { minWidth: 110, height: 30, borderWidth: 2, borderColor: color.dim },
  active: { borderColor: themePalette.tolvaBlue },
  disabled: { opacity: 0.5 },
})
