import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ track: { height: 6, width: '100%', overflow: 'hidden' }, bar: { height: 6 } })
