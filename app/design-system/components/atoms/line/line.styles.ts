import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const presets = StyleSheet.create({
  horizontalSeperator: { width: '100%', height: 0.5, borderRadius: 0.25, backgroundColor: palette.grey },
  verticalSeperator: { width: 1, height: '100%', borderRadius: 0.5, backgroundColor: palette.grey },
  slider: {},
})
