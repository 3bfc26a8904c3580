import { altLetter } from './alt-letter'

test.each([
  ['red fox', 'RF'],
  ['fox', 'F'],
  ['anna maria lopez', 'AM'],
  ['red  fox', 'R'],
  ['  red', 'T'],
  ['🎮 zed', 'Z'],
  ['🎮 🦊', 'T'],
  ['𝕯ark 𝕶night', '𝕯𝕶'],
  ['', ''],
  [null, ''],
])('the initials of "%s" are "%s"', (name, initials) => {
  expect(altLetter(name, 2)).toBe(initials)
})
