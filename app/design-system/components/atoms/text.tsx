import { type TextOrTx, txOrTextToText } from 'app/i18n/translate'
import { PlainText } from 'app/platform/plain-text'
import { followTextSize } from 'app/platform/text-scale'
import { type ColorKeyOrValue, colorFromKeyOrValue, palette } from 'app/theme/design-system'
import { sharedStyle } from 'app/theme/shared-style'
import {
  FONT_FAMILIES,
  FONT_PRESETS,
  FONT_SIZES,
  type FontFamily,
  type FontPreset,
  type FontSize,
  LINE_HEIGHTS,
} from 'app/theme/typography'
import { type ComponentProps, createContext, use } from 'react'
import { Text as RNText, StyleSheet, type TextStyle } from 'react-native'

export type TextProps = ComponentProps<typeof RNText> &
  TextOrTx & {
    /** Overrides `fontFamily` and `fontSize`. */
    fontPreset?: FontPreset
    fontFamily?: FontFamily
    fontSize?: FontSize
    color?: ColorKeyOrValue
    textAlign?: TextStyle['textAlign']
  }

/** Nested texts inherit styles they don't set. */
const InsideText = createContext(false)

export function Text({
  text,
  tx,
  txOptions,
  fontPreset,
  fontFamily,
  fontSize,
  color,
  textAlign,
  style,
  children,
  ...props
}: TextProps) {
  const inside = use(InsideText)
  const { lineHeight, ...own }: TextStyle = {
    ...(!inside && styles.paragraph),
    ...(fontPreset ? presetFont(fontPreset) : { ...familyFont(fontFamily), ...sizeFont(fontSize) }),
    ...(color && { color: colorFromKeyOrValue(color) }),
    ...(textAlign && { textAlign }),
  }
  // A custom font size must not keep the preset's line height.
  const isResized = StyleSheet.flatten(style)?.fontSize !== undefined
  const look = followTextSize([sharedStyle(isResized ? own : { ...own, lineHeight }), style], props)
  const words = txOrTextToText({ text, tx, txOptions })
  if (!children)
    return (
      <PlainText {...props} style={look}>
        {words}
      </PlainText>
    )
  return (
    <RNText {...props} style={look}>
      {words}
      <InsideText value={true}>{children}</InsideText>
    </RNText>
  )
}

const familyFont = (family?: FontFamily) => family && { fontFamily: FONT_FAMILIES[family] }

const sizeFont = (size?: FontSize) => size && { fontSize: FONT_SIZES[size], lineHeight: LINE_HEIGHTS[size] }

const presetFont = (preset: FontPreset) => {
  const { family, size, lineHeight } = FONT_PRESETS[preset]
  return { fontFamily: family, fontSize: size, lineHeight }
}

const styles = {
  paragraph: {
    fontFamily: FONT_FAMILIES.book,
    fontSize: FONT_SIZES.subBody,
    lineHeight: LINE_HEIGHTS.subBody,
    color: palette.black,
    includeFontPadding: false,
  },
} as const
