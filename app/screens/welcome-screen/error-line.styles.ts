import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ line: { minHeight: moderateScale(15), marginTop: moderateScale(12) } })
