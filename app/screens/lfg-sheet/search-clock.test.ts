import { clockText } from './search-clock'

const now = Date.UTC(2030, 0, 1)
const ago = (seconds: number) => new Date(now - seconds * 1000)

test.each([
  ['a search counts up', { searchingSince: ago(75) }, '01:15'],
  ['after an hour, a search still counts minutes', { searchingSince: ago(100 * 60) }, '100:00'],
  ['a found group counts down', { searchingSince: ago(400), foundAt: ago(20) }, '00:30'],
  ['a found group doesn’t count below zero', { foundAt: ago(70) }, '00:00'],
  ['a found group starts at 50 seconds, even if the server’s clock is ahead', { foundAt: ago(-30) }, '00:50'],
  ['a search without a date shows zero', {}, '00:00'],
])('search clock: %s', (_, moments, text) => {
  expect(clockText({ now, ...moments })).toBe(text)
})
