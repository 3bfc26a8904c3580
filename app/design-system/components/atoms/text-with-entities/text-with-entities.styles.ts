import { FONT_FAMILIES } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
  user: { fontFamily: FONT_FAMILIES.bold },
})
