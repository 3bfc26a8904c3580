import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  circle: { backgroundColor: palette.grey, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  initials: { position: 'absolute' },
  wide: { transform: [{ scale: 0.8 }] },
})
