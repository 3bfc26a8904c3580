import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    borderRadius: 13.5,
    borderWidth: 0.5,
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[1],
  },
  text: { letterSpacing: -0.81 },
})
