import { StyleSheet } from 'react-native'
import { Text, type TextProps } from './text'

// jsdom computes the size and family wrongly: it lets the `font` before them win.
const styleOf = (props: TextProps) => StyleSheet.flatten(Text(props).props.style)

test('the weight alone chooses the font family, and is gone then', () => {
  const bold = styleOf({ preset: 'bold' })
  expect(bold.fontFamily).toBe('Gotham-Medium')
  expect(styleOf({ weight: 'bold', style: { fontFamily: 'Other' } })).toEqual(bold)
  expect(styleOf({ weight: '900' }).fontFamily).toBe('Gotham-Black')
  expect(styleOf({ preset: 'header', weight: 'normal' }).fontFamily).toBe('Gotham-Book')
})

test('a size of zero leaves the preset its own', () => {
  expect(styleOf({ preset: 'header', size: 0 })).toEqual(styleOf({ preset: 'header' }))
})
