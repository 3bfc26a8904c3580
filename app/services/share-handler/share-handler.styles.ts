import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ overlay: { alignItems: 'center', justifyContent: 'center' } })
