import LibraryMarkdown, {
  createMarkdownIt,
  type MarkdownProps,
  type RenderRules,
  renderRules,
} from '@ronradtke/react-native-markdown-display'
import { openLink } from 'app/platform/links/open-link'
import { followTextSize } from 'app/platform/views/text-scale'
import { palette } from 'app/theme/design-system'
import { FONT_FAMILIES, FONT_SIZES, type FontFamily, type FontSize, LINE_HEIGHTS } from 'app/theme/typography'
import { withoutDirectionMarks } from 'app/utils/text'
import { StyleSheet, Text } from 'react-native'

const parser = createMarkdownIt()
const { code_block: drawCode } = renderRules(Text)
/** Renders fenced code without syntax highlighting, which the bundler leaves out. */
const plainCode: RenderRules = {
  fence: (node, children, parents, style) => drawCode?.(node, children, parents, style, {}),
}

interface Props extends Omit<MarkdownProps, 'children' | 'onLinkPress'> {
  text: string
  /** Called instead of opening the link. */
  onLinkPress?: (url: string) => void
}

/**
 * Markdown from the server or other users. Not in the barrel because the library is large; used directly, the library
 * would open any link, including scripts and phone calls.
 */
export const Markdown = ({ text, onLinkPress = (url) => void openLink({ url }), style, rules, ...props }: Props) => (
  <LibraryMarkdown
    markdownit={parser}
    style={{ ...styles, ...style }}
    onLinkPress={(url) => {
      onLinkPress(url)
      return false // handled
    }}
    {...props}
    rules={{ ...plainCode, ...rules }}
  >
    {withoutDirectionMarks(text)}
  </LibraryMarkdown>
)

/** In browsers, scales fonts with the user's text size, because the library doesn't use our `Text`. */
const font = (family: FontFamily, size: FontSize) => {
  const sizes = { fontSize: FONT_SIZES[size], lineHeight: LINE_HEIGHTS[size] }
  // Android lays links out like pictures, which only a fixed line height aligns with the words around them.
  const { fontSize, lineHeight = LINE_HEIGHTS[size] } = StyleSheet.flatten(followTextSize(sizes))
  return { fontFamily: FONT_FAMILIES[family], fontSize, lineHeight }
}

const styles = StyleSheet.create({
  body: { color: palette.black, ...font('book', 'subBody') },
  heading1: { ...font('bold', 'callOut'), marginTop: 14 },
  heading2: { ...font('bold', 'body'), marginTop: 14 },
  strong: { fontFamily: FONT_FAMILIES.bold, fontWeight: 'normal' },
  link: { color: palette.tolvaBlue, textDecorationLine: 'none' },
})
