import { color, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { FONT_FAMILIES } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

const height = moderateScale(50)

export const containers = StyleSheet.create({
  default: {},
  round: { height, padding: moderateScale(10), borderRadius: 8, backgroundColor: themePalette.inactiveGray },
})

export const inputs = StyleSheet.create({
  default: { backgroundColor: color.background },
  round: { backgroundColor: color.transparent },
})

export const styles = StyleSheet.create({
  input: { flex: 1, height, fontFamily: FONT_FAMILIES.book, fontSize: moderateScale(18), color: color.inputTextColor },
  icon: { width: moderateScale(20), height: moderateScale(20), marginHorizontal: moderateScale(4) },
})
