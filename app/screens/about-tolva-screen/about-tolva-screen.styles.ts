import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ content: { padding: spacing[5], gap: spacing[3] } })
