import { Text as PlainText, type TextProps as PlainTextProps } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { StyleSheet, type TextStyle } from 'react-native'
import { getFontFromWeight } from './font-from-weight'
import { presets, type TextPreset } from './text.presets'

/** Each overrides the preset and the style; 0 and an empty text count as not given. */
interface Overrides {
  /** Determines the font family. */
  weight?: TextStyle['fontWeight']
  size?: number
  color?: string
  align?: TextStyle['textAlign']
  lineHeight?: number
  letterSpacing?: number
  underline?: boolean
}

export type TextProps = Omit<PlainTextProps, keyof Overrides | 'fontPreset' | 'fontFamily' | 'fontSize' | 'textAlign'> &
  Overrides & {
    preset?: TextPreset
    /** Appended to the translation of `tx`, never to a literal `text`. */
    appendText?: string
  }

export function Text({
  preset = 'default',
  tx,
  txOptions,
  appendText = '',
  text,
  weight,
  size,
  color,
  align,
  lineHeight,
  letterSpacing,
  underline,
  style,
  ...props
}: TextProps) {
  const translation = translate(tx, txOptions)
  const { fontWeight, ...look }: TextStyle = {
    ...(presets[preset] ?? presets.default),
    ...StyleSheet.flatten(style),
    ...(weight && { fontWeight: weight }),
    ...(size && { fontSize: moderateScale(size) }),
    ...(color && { color }),
    ...(align && { textAlign: align }),
    ...(lineHeight && { lineHeight: moderateScale(lineHeight) }),
    ...(letterSpacing && { letterSpacing: moderateScale(letterSpacing) }),
    ...(underline && { textDecorationLine: 'underline' }),
  }
  // A larger text must not keep the preset's line height.
  if (look.lineHeight && look.fontSize && look.lineHeight < look.fontSize) look.lineHeight = undefined
  return (
    <PlainText
      {...props}
      text={translation ? translation + appendText : text}
      style={sharedStyle({ ...look, fontFamily: getFontFromWeight(fontWeight) })}
    />
  )
}
