import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' }, content: { flexDirection: 'row' } })
