import { durationFromTimestamps, videoTimestamps } from './durations'

test.each([
  [3_723_000, 'HOURS', '1:02:03'],
  [95_000, 'MINUTES', '01:35'],
  [7_000, 'SECONDS', '07'],
  [90_000_000, 'HOURS', '1:00:00'],
] as const)('%d ms in %s reads %s', (milliseconds, maxUnit, text) => {
  expect(durationFromTimestamps(0, milliseconds, { maxUnit })).toBe(text)
})

test.each([
  [5, 95, '00:05', '01:35'],
  [65, 7322, '0:01:05', '2:02:02'],
  [0, 3600, '0:00:00', '1:00:00'],
])('second %d of %d reads %s of %s', (current, total, currentTimestamp, endTimestamp) => {
  expect(videoTimestamps(current, total)).toEqual({ currentTimestamp, endTimestamp })
})
