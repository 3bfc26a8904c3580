import { includesText } from './text'

test('a search ignores case, and the trailing space that keyboards add', () => {
  expect(includesText('Amara', 'amara ')).toBe(true)
  expect(includesText('Ana Moreno', 'a m')).toBe(true)
  expect(includesText('Anamaria', 'ana m')).toBe(false)
})
