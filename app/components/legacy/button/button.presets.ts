import { color, spacing, themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import type { TextStyle, ViewStyle } from 'react-native'
import { presets as texts } from '../text'

const centered: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
const capsule: ViewStyle = { ...centered, height: 46, borderRadius: 23 }

export type ButtonPreset = 'primary' | 'basic' | 'transparent' | 'link' | 'round'

export const viewPresets: Record<ButtonPreset, ViewStyle> = {
  primary: capsule,
  basic: capsule,
  transparent: { ...capsule, borderRadius: 7, borderWidth: 1, borderColor: themePalette.silver },
  link: { alignItems: 'flex-start', justifyContent: 'center', padding: 0 },
  round: {
    ...centered,
    ...circle(50),
    padding: spacing[3],
    backgroundColor: themePalette.tolvaBlue,
    boxShadow: '0 5px 5px rgba(0, 0, 0, 0.15)',
  },
}

const caption: TextStyle = {
  fontSize: moderateScale(14),
  lineHeight: moderateScale(25),
  fontWeight: 'bold',
  letterSpacing: 0.29,
  textAlign: 'center',
  color: color.buttonText,
}

export const textPresets: Record<ButtonPreset, TextStyle> = {
  primary: caption,
  basic: caption,
  round: caption,
  transparent: { ...caption, color: themePalette.black },
  link: { fontSize: texts.default.fontSize, color: color.text, padding: 0 },
}
