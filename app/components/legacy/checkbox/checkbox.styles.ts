import { color, spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

const SIZE = 16

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: spacing[1],
  },
  outline: {
    width: SIZE,
    height: SIZE,
    marginTop: 2,
    borderWidth: 1,
    borderRadius: 1,
    borderColor: color.primaryDarker,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { width: SIZE - 4, height: SIZE - 4, backgroundColor: color.primary },
  label: { flexShrink: 1, paddingLeft: spacing[2] },
})
