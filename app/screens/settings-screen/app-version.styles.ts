import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({ text: { opacity: 0.3, padding: moderateScale(20) } })
