import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  shrinks: { flexShrink: 1 },
  content: { flexGrow: 1 },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
