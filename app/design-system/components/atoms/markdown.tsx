import LibraryMarkdown, { createMarkdownIt, type MarkdownProps } from '@ronradtke/react-native-markdown-display'
import { palette } from 'app/theme/design-system'
import { FONT_FAMILIES, FONT_SIZES, LINE_HEIGHTS } from 'app/theme/typography'
import { openLink } from 'app/utils/open-link'
import { StyleSheet } from 'react-native'

const parser = createMarkdownIt()

interface Props extends Omit<MarkdownProps, 'children' | 'onLinkPress'> {
  text: string
  /** Replaces opening the page. */
  onLinkPress?: (url: string) => void
}

/**
 * Markdown from the server or other users. Not in the barrel because the library is large; used directly, the library
 * would open any link, including scripts and phone calls.
 */
export const Markdown = ({ text, onLinkPress = (url) => void openLink({ url }), style, ...props }: Props) => (
  <LibraryMarkdown
    markdownit={parser}
    style={{ ...styles, ...style }}
    onLinkPress={(url) => {
      onLinkPress(url)
      return false // handled
    }}
    {...props}
  >
    {text}
  </LibraryMarkdown>
)

const styles = StyleSheet.create({
  body: {
    color: palette.black,
    fontFamily: FONT_FAMILIES.book,
    fontSize: FONT_SIZES.subBody,
    lineHeight: LINE_HEIGHTS.subBody,
  },
  heading1: { fontFamily: FONT_FAMILIES.bold, fontSize: FONT_SIZES.callOut, lineHeight: LINE_HEIGHTS.callOut },
  heading2: { fontFamily: FONT_FAMILIES.bold, fontSize: FONT_SIZES.body, lineHeight: LINE_HEIGHTS.body },
  strong: { fontFamily: FONT_FAMILIES.bold, fontWeight: 'normal' },
  link: { color: palette.tolvaBlue, textDecorationLine: 'none' },
})
