import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  marks: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  invited: { opacity: 0.6 },
})
