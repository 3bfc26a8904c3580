import { palette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  tabs: { zIndex: 2, backgroundColor: palette.white },
  header: { zIndex: 1 },
  top: { backgroundColor: palette.white },
})
