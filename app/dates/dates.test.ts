import { autorun } from 'mobx'
import {
  abbreviatedDateFromTimestamp,
  formatDate,
  formatDMDate,
  formatDMInboxDate,
  getTimeFromNowText,
  relativeFormat,
} from './dates'

/** A Wednesday; local time. */
const NOW = '2025-01-08T14:30:00'
beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2025-01-08T14:29:01', 'just now'],
  ['2025-01-08T14:28:59', '1m'],
  ['2025-01-08T13:30:00', '1h'],
  ['2025-01-05T14:00:00', '3d'],
  ['2024-12-31T14:30:00', '1w'],
  ['2024-11-24T14:30:00', '1mo'],
  ['2023-01-09T14:30:00', '1y'],
  ['2026-01-01T00:00:00', 'just now'],
])('%s is %s old', (date, expected) => {
  expect(getTimeFromNowText(date)).toBe(expected)
})

test.each([
  // date, bubble, inbox, relative
  ['2025-01-08T00:05:00', '12:05 AM', '12:05 AM', 'Today at 12:05 AM'],
  ['2025-01-07T23:59:00', 'Tue 11:59 PM', 'Yesterday', 'Yesterday at 11:59 PM'],
  ['2025-01-02T12:00:00', 'Thu 12:00 PM', 'Thu', 'Last Thursday at 12:00 PM'],
  ['2025-01-01T00:00:00', 'Jan 1, 12:00 AM', 'Jan 1', '01/01/2025'],
  ['2024-12-30T09:07:00', '12/30/24, 9:07 AM', 'Dec 30', '12/30/2024'],
  ['2024-01-08T00:00:00', '1/8/24, 12:00 AM', '1/8/24', '01/08/2024'],
])('%s in messages', (date, bubble, inbox, relative) => {
  expect([formatDMDate(date), formatDMInboxDate(date), relativeFormat(date)]).toEqual([bubble, inbox, relative])
})

test.each([
  ['MMMM Do h:mma', 'August 3rd 5:04pm'],
  ['MMM DD, YYYY - h:mm A', 'Aug 03, 2024 - 5:04 PM'],
  ['M/DD/YY - hh:mma', '8/03/24 - 05:04pm'],
  [undefined, '08/03/2024'],
])('%s', (format, expected) => {
  expect(formatDate('2024-08-03 17:04:00', format)).toBe(expected)
})

test.each([
  ['2025-01-08T00:00:00', 'Today'],
  ['2025-01-07T00:00:00', 'Yesterday'],
  ['2024-01-08T14:30:00', 'Jan 8'],
])('%s in lists of play sessions', (date, expected) => {
  expect(abbreviatedDateFromTimestamp(date)).toBe(expected)
})

test.each([
  ['an age', getTimeFromNowText, '2025-01-08T14:30:02', ['just now', '1m', '59m', '1h', '9h', '1d']],
  ['a day', abbreviatedDateFromTimestamp, NOW, ['Today', 'Today', 'Today', 'Today', 'Yesterday', 'Yesterday']],
])('%s on screen follows the clock', (_, describe, date, expected) => {
  let shown = ''
  const stop = autorun(() => {
    shown = describe(date)
  })
  const seen = [0, 1, 59, 60, 9.6 * 60, 24 * 60].map((minutes) => {
    jest.advanceTimersByTime(+new Date(NOW) + minutes * 60_000 + 2000 - Date.now())
    return shown
  })
  stop()
  expect(seen).toEqual(expected)
  expect(jest.getTimerCount()).toBe(0)
})
