import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    height: undefined,
    paddingVertical: spacing[2] - 2,
    paddingHorizontal: spacing[2] + 2,
  },
  arrow: { marginLeft: spacing[1], transform: [{ rotate: '270deg' }] },
})
