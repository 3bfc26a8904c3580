import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  above: { zIndex: 1 },
  column: { flex: 1 },
  input: { width: '100%', padding: 0, textAlignVertical: 'top' },
})
