import { render, screen } from '@testing-library/react'
import { Text, type TextProps } from './text'

const styleOf = (props: TextProps) => {
  const { unmount } = render(<Text {...props} text="Hi" />)
  const { fontFamily, fontSize, fontWeight } = getComputedStyle(screen.getByText('Hi'))
  unmount()
  return { fontFamily, fontSize, fontWeight }
}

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
