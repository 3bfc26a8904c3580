import { Text, type TextProps } from '../text'
import type { AttributedTextSection } from './parse-attributed-string'

type AttributedTextProps = Omit<TextProps, 'text' | 'tx' | 'txOptions' | 'children'> & {
  sections?: AttributedTextSection[]
}

/** One text whose parts have different fonts. */
export const AttributedText = ({ sections = [], ...props }: AttributedTextProps) => (
  <Text {...props}>
    {sections.map(({ fontFamily, fontSize, fontPreset, ...section }, place) => (
      <Text
        key={place}
        {...section}
        fontFamily={fontFamily || props.fontFamily}
        fontSize={fontSize || props.fontSize}
        fontPreset={fontPreset || props.fontPreset}
      />
    ))}
  </Text>
)
