import { type ComponentProps, use } from 'react'
import { StyleSheet, Text } from 'react-native'
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext'
import { htmlElement } from './html-element.web'

type TextProps = ComponentProps<typeof Text>

const plain = [
  'children',
  'style',
  'numberOfLines',
  'testID',
  'aria-hidden',
  'textBreakStrategy',
  'allowFontScaling',
  'maxFontSizeMultiplier',
]
const isPlain = (props: TextProps) =>
  (Object.keys(props) as (keyof TextProps)[]).every((name) => props[name] === undefined || plain.includes(name))

/** Page titles set their own heading level; all other headings get level 2. */
const level = ({ accessibilityRole }: TextProps) => accessibilityRole === 'header' && { 'aria-level': 2 }

/**
 * Renders a text without nested texts. `Text` can also be pressed, selected and measured, so each one consists of four
 * components with a dozen hooks: a list shows hundreds.
 */
export function plainText(props: TextProps) {
  const isInText = use(TextAncestorContext)
  if (isInText || !isPlain(props)) return <Text {...level(props)} {...props} />
  const { children, style, numberOfLines = 0, testID, 'aria-hidden': isHidden } = props
  return htmlElement('div', {
    dir: 'auto',
    testID,
    'aria-hidden': isHidden,
    children,
    style: [
      numberOfLines > 1 && { WebkitLineClamp: numberOfLines },
      styles.text$raw,
      numberOfLines === 1 && styles.oneLine,
      numberOfLines > 1 && styles.lines,
      style,
    ],
  })
}

// The base styles of `Text`.
const styles = StyleSheet.create({
  text$raw: {
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    color: 'black',
    display: 'inline',
    font: '14px System',
    listStyle: 'none',
    margin: 0,
    padding: 0,
    position: 'relative',
    textAlign: 'start',
    textDecoration: 'none',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  } as object,
  oneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  } as object,
  lines: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  } as object,
})
