import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  top: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: palette.white },
})
