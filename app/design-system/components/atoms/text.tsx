import { type TextOrTx, txOrTextToText } from 'app/i18n/translate'
import { plainText } from 'app/platform/views/plain-text'
import { endOfText } from 'app/platform/views/text-end'
import { followTextSize } from 'app/platform/views/text-scale'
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
import { withoutDirectionMarks } from 'app/utils/text'
import { type ComponentProps, createContext, type ReactNode, use } from 'react'
import { Text as RNText, type TextStyle } from 'react-native'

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
  // A custom font size must not keep the preset's line height.
  const own = ownLook({ inside, fontPreset, fontFamily, fontSize, color, textAlign, isResized: hasFontSize(style) })
  const look = followTextSize([own, style], props)
  const words = withoutDirectionMarks(txOrTextToText({ text, tx, txOptions }))
  const end = endOfText([words, children], props)
  if (!children) return plainText({ ...props, ...end, style: look, children: words })
  return (
    <RNText {...props} {...end} style={look}>
      {words}
      <InsideText value={true}>{clean(children)}</InsideText>
    </RNText>
  )
}

/** Removes direction marks, with which other users could disguise a URL. */
function clean(children: ReactNode): ReactNode {
  if (typeof children === 'string') return withoutDirectionMarks(children)
  return Array.isArray(children) ? children.map(clean) : children
}

const hasFontSize = (style: unknown): boolean =>
  Array.isArray(style) ? style.some(hasFontSize) : (style as TextStyle | null)?.fontSize !== undefined

type Look = Pick<TextProps, 'fontPreset' | 'fontFamily' | 'fontSize' | 'color' | 'textAlign'> & {
  inside: boolean
  isResized: boolean
}

const looks = new Map<string, TextStyle>()

/** Cached, because lists have hundreds of texts but few different styles. */
function ownLook({ inside, fontPreset, fontFamily, fontSize, color, textAlign, isResized }: Look) {
  const key = `${inside} ${fontPreset} ${fontFamily} ${fontSize} ${String(color)} ${textAlign} ${isResized}`
  const known = looks.get(key)
  if (known) return known
  const { lineHeight, ...own }: TextStyle = {
    ...(!inside && styles.paragraph),
    ...(fontPreset ? presetFont(fontPreset) : { ...familyFont(fontFamily), ...sizeFont(fontSize) }),
    ...(color && { color: colorFromKeyOrValue(color) }),
    ...(textAlign && { textAlign }),
  }
  const look = sharedStyle(isResized ? own : { ...own, lineHeight })
  looks.set(key, look)
  return look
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
