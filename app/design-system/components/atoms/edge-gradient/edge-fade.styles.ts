import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ fade: { position: 'absolute', bottom: 0, right: 0, pointerEvents: 'none' } })
