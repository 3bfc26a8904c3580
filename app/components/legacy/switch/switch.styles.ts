import { color, themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { StyleSheet } from 'react-native'

const BORDER = 'rgba(0, 0, 0, 0.1)'

export const styles = StyleSheet.create({
  track: { width: 56, height: 32, borderRadius: 22.5, borderWidth: 1 },
  trackOn: { borderColor: color.switch, backgroundColor: color.switch },
  trackOff: { borderColor: BORDER, backgroundColor: themePalette.offWhite },
  thumb: {
    ...circle(30),
    position: 'absolute',
    borderWidth: 1,
    borderColor: BORDER,
    backgroundColor: color.background,
    boxShadow: '1px 2px 2px rgba(0, 0, 0, 0.1)',
  },
})
