import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  side: { flex: 1, alignItems: 'flex-start' },
  next: { width: 200, height: 50, borderRadius: 25 },
})
