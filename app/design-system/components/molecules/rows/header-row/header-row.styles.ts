import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ row: { padding: moderateScale(20) }, title: { flexShrink: 1 } })
