import { formatEngagementStats } from './format-engagement-stats'

test.each([
  [999, '999'],
  [1000, '1K'],
  [1050, '1K'],
  [1999, '1.9K'],
  [999_999, '999.9K'],
  [1_000_000, '1M'],
  [25_999_999, '25.9M'],
])('a count of %d is shown as %s', (count, text) => {
  expect(formatEngagementStats(count)).toBe(text)
})
