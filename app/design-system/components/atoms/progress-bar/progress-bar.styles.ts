import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: '100%', height: moderateScale(6), overflow: 'hidden' },
  section: { height: '100%', flexShrink: 0 },
})
