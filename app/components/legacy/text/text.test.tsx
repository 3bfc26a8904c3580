import { StyleSheet } from 'react-native'
import { Text, type TextProps } from './text'

// Reads the style itself: in jsdom, the `font` shorthand wrongly overrides the size and family after it.
const styleOf = (props: TextProps) => StyleSheet.flatten(Text(props).props.style)

test('the weight alone determines the font family, and is then dropped', () => {
  const bold = styleOf({ preset: 'bold' })
  expect(bold.fontFamily).toBe('Gotham-Medium')
  expect(styleOf({ weight: 'bold', style: { fontFamily: 'Other' } })).toEqual(bold)
  expect(styleOf({ weight: '900' }).fontFamily).toBe('Gotham-Black')
  expect(styleOf({ preset: 'header', weight: 'normal' }).fontFamily).toBe('Gotham-Book')
})

test('a size of zero keeps the preset’s size', () => {
  expect(styleOf({ preset: 'header', size: 0 })).toEqual(styleOf({ preset: 'header' }))
})
