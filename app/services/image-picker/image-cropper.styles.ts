import { spacing } from 'app/theme'
import { makeAlpha, palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

/** The dimmed area is the frame's own border, wide enough for any screen. */
const AROUND = 2000

export const createStyles = (frame: { width: number; height: number }, isRound: boolean, insets: { bottom: number }) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: palette.black },
    stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
    frame: {
      position: 'absolute',
      width: frame.width + 2 * AROUND,
      height: frame.height + 2 * AROUND,
      borderWidth: AROUND,
      borderColor: makeAlpha(palette.black, 0.6),
      borderRadius: isRound ? AROUND + frame.width / 2 : 0,
    },
    buttons: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingHorizontal: spacing[5],
      paddingTop: spacing[4],
      paddingBottom: insets.bottom + spacing[4],
    },
  })
