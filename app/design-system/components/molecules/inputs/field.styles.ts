import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', cursor: 'auto' },
  text: { flex: 1, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
})
