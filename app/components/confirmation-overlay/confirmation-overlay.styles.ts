import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 200,
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[3],
    padding: spacing[4],
    borderRadius: 8,
    backgroundColor: '#00000033',
  },
})
