import { makeAlpha, TolvaColorFromKey } from './design-system'

test.each([
  [-0.2, '00'],
  [0.05, '0c'],
  [0.75, 'bf'],
  [1, 'ff'],
  [1.5, 'ff'],
])('alpha %s ends a colour with %s', (alpha, digits) => {
  expect(makeAlpha('#5798FF', alpha)).toBe(`#5798FF${digits}`)
})

test.each([undefined, 'orange', 'constructor'])('%s isn’t in the palette and gives white', (key) => {
  expect(TolvaColorFromKey(key)).toBe('#FFFFFF')
})
