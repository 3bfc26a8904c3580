import { color } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  header: { minHeight: 36, justifyContent: 'center', backgroundColor: color.background },
  empty: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
})
