import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ dimmed: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.75)' } })
