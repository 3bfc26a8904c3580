import { palette, spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  banner: { zIndex: 10, backgroundColor: palette.voiceIndicatorGreen },
  othersOnly: { backgroundColor: palette.tolvaBlue },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing[4],
    paddingBottom: spacing[2],
  },
  icon: { marginRight: spacing[2] },
  text: { flexShrink: 1 },
})
