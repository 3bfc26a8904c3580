import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  // Fills the room there is, and is no taller than its rows where there is none to fill.
  list: { flex: undefined, flexGrow: 1, flexShrink: 1 },
})
