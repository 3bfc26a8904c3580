import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ slider: { width: '90%', height: 40, alignSelf: 'center' } })
