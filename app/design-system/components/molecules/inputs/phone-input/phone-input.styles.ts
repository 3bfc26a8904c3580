import { spacing } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { FONT_FAMILIES } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: spacing[3],
    borderWidth: 0.5,
    borderRadius: 7,
  },
  country: { flexDirection: 'row', alignItems: 'center', gap: spacing[1], paddingRight: spacing[3] },
  flag: { fontSize: 20, lineHeight: 26 },
  number: {
    flex: 1,
    minWidth: 0,
    height: 40,
    fontFamily: FONT_FAMILIES.book,
    fontSize: 16,
    paddingLeft: spacing[3],
    borderLeftWidth: 0.5,
    borderLeftColor: palette.grey,
  },
})
