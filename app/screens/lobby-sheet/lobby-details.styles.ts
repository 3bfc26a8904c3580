import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ sheet: { flex: 1 } })
