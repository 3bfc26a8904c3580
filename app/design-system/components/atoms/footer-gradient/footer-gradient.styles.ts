import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

const FADE = 30

export const styles = StyleSheet.create({
  footer: { paddingTop: spacing[4], paddingBottom: spacing[5] },
  // One more than it fades, or the list would show through where the two meet between pixels.
  fade: { position: 'absolute', top: -FADE, left: 0, right: 0, height: FADE + 1, pointerEvents: 'none' },
})
