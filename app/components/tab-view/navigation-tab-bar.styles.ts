import { spacing } from 'app/theme'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginHorizontal: spacing[4],
    marginBottom: spacing[4],
    padding: 2,
    borderRadius: 12,
    backgroundColor: palette.navBG,
  },
  tab: { flex: 1, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 4, borderRadius: 12 },
  focused: {
    ...DROP_SHADOW_STYLE,
    shadowOffset: { width: 1, height: 1 },
    shadowRadius: 1,
    backgroundColor: palette.white,
  },
  line: { position: 'absolute', top: 0, bottom: 0, width: 0.5, backgroundColor: palette.grey, opacity: 0.3 },
})
