import type { TextOrTx } from 'app/i18n/translate'
import type { FontFamily, FontPreset, FontSize } from 'app/theme/typography'

type SectionFont = { fontFamily?: FontFamily | ''; fontSize?: FontSize | ''; fontPreset?: FontPreset | '' }

/** Missing values are inherited from the whole text. */
export type AttributedTextSection = TextOrTx & SectionFont

type Marked = { str: string; defaultTextProps?: SectionFont; boldedTextProps?: SectionFont }

/** The server marks up titles as `<b>Ana</b> followed you`. */
export const parseAttributedString = ({ str, defaultTextProps, boldedTextProps }: Marked): AttributedTextSection[] =>
  str
    .split(/<b>(.*?)<\/b>/s)
    .map((text, place) => ({ text, ...(place % 2 ? boldedTextProps : defaultTextProps) }))
    .filter(({ text }) => text)
