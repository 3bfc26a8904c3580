import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
})
