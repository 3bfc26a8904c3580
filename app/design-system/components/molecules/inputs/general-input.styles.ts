import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type FontPreset, getStyleForFontPreset } from 'app/theme/typography'
import type { ViewStyle } from 'react-native'

export const placeholderColor = palette.grey

const borderRadius = moderateScale(7)
const container = {
  paddingHorizontal: moderateScale(11),
  paddingVertical: moderateScale(10),
  borderRadius,
}
const text = { flexGrow: 1, padding: 0 }
const leftIconStyle = { tintColor: palette.grey, marginRight: moderateScale(10) }

const looks = {
  default: {
    regularBorderColor: palette.grey,
    regularBorderWidth: 1,
    errorBorderColor: palette.alertRed,
    errorBorderWidth: 2,
    focusedBorderColor: palette.tolvaBlue,
    focusedBorderWidth: 2,
    containerStyle: { ...container, backgroundColor: palette.white },
    leftIconStyle,
    textStyle: text,
  },
  grey: {
    regularBorderColor: palette.transparent,
    regularBorderWidth: 0,
    errorBorderColor: palette.alertRed,
    errorBorderWidth: 2,
    focusedBorderColor: palette.transparent,
    focusedBorderWidth: 0,
    containerStyle: { ...container, backgroundColor: '#EEEEEF' },
    leftIconStyle,
    textStyle: { ...text, color: palette.darkGrey },
  },
}

export type GeneralInputPreset = keyof typeof looks

export function getStyles(isFocused: boolean, isError: boolean, fontPreset: FontPreset, preset: GeneralInputPreset) {
  const look = looks[preset]
  const state = isError ? 'error' : isFocused ? 'focused' : 'regular'
  const borderStyle: ViewStyle = {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    pointerEvents: 'none',
    borderRadius,
    borderColor: look[`${state}BorderColor`],
    borderWidth: look[`${state}BorderWidth`],
  }
  return {
    containerStyle: look.containerStyle,
    textStyle: { ...getStyleForFontPreset(fontPreset), ...look.textStyle },
    borderStyle,
    leftIconStyle: look.leftIconStyle,
  }
}
