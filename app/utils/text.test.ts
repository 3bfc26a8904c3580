import { includesText } from './text'

test('a search ignores the case, and the blank that keyboards add', () => {
  expect(includesText('Amara', 'amara ')).toBe(true)
  expect(includesText('Ana Moreno', 'a m')).toBe(true)
  expect(includesText('Anamaria', 'ana m')).toBe(false)
})
