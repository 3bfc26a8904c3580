import { palette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  voice: {
    position: 'absolute',
    right: -5,
    bottom: -3,
    padding: 2,
    borderRadius: 11,
    backgroundColor: palette.white,
  },
})
