import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  resend: { alignSelf: 'center', marginVertical: moderateScale(12) },
  sending: { alignSelf: 'center' },
})
