import { act, renderHook } from '@testing-library/react'
import { type CountdownUnit, getCountdownValuesForTimestamp } from './countdown-values'
import { useCountdown } from './use-countdown'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR
const NOW = Date.UTC(2024, 0, 1)

beforeEach(() => jest.useFakeTimers({ now: NOW }))
afterEach(() => jest.useRealTimers())

const zero = { days: 0, hours: 0, minutes: 0, seconds: 0 }

test.each<[string, number, boolean, CountdownUnit, object]>([
  [
    'only the largest unit',
    DAY + 5 * HOUR + 10 * MINUTE,
    true,
    'DAYS',
    { days: 1, nextUpdateMs: 5 * HOUR + 10 * MINUTE },
  ],
  ['hours in place of days', 30 * HOUR, true, 'HOURS', { hours: 30, nextUpdateMs: 1 }],
  ['every unit', 2 * MINUTE + 3400, false, 'DAYS', { minutes: 2, seconds: 3, nextUpdateMs: 400 }],
  ['zero in the last second', 400, true, 'DAYS', { nextUpdateMs: 400 }],
  [
    'the time since a past target',
    -(2 * HOUR + 10 * MINUTE),
    true,
    'DAYS',
    { hours: 2, isPast: true, nextUpdateMs: 50 * MINUTE },
  ],
  ['zero once the target is reached', 0, true, 'DAYS', { isPast: true, nextUpdateMs: SECOND }],
])('a countdown can show %s', (_, away, onlyLargestUnit, maxUnit, expected) => {
  const values = getCountdownValuesForTimestamp(NOW + away, onlyLargestUnit, maxUnit)
  expect(values).toEqual({ ...zero, isPast: false, ...expected })
})

test('a countdown stops at zero, even if each render passes a new Date', () => {
  const { result } = renderHook(() => useCountdown(new Date(NOW + 90 * SECOND), { onlyLargestUnit: false }))
  expect(result.current).toMatchObject({ minutes: 1, seconds: 30 })
  act(() => jest.advanceTimersByTime(30 * SECOND + 1))
  expect(result.current).toMatchObject({ minutes: 0, seconds: 59, isPast: false })
  act(() => jest.advanceTimersByTime(MINUTE))
  expect(result.current).toEqual({ ...zero, isPast: true, nextUpdateMs: null })
  expect(jest.getTimerCount()).toBe(0)
})

test('a countdown follows a new target, counts up if `stopAtZero` is false, and leaves no timer behind', () => {
  const { result, rerender, unmount } = renderHook(({ target }) => useCountdown(target, { stopAtZero: false }), {
    initialProps: { target: NOW + 3 * DAY },
  })
  expect(result.current.days).toBe(3)
  rerender({ target: NOW - 59 * MINUTE })
  expect(result.current).toMatchObject({ days: 0, minutes: 59, isPast: true })
  act(() => jest.advanceTimersByTime(MINUTE))
  expect(result.current).toMatchObject({ hours: 1, minutes: 0 })
  expect(jest.getTimerCount()).toBe(1)
  unmount()
  expect(jest.getTimerCount()).toBe(0)
})

test('a countdown is correct as soon as the device wakes, although sleep pauses timers', () => {
  const { result } = renderHook(() => useCountdown(NOW + 20 * HOUR))
  const isShown = jest.spyOn(document, 'visibilityState', 'get')
  for (const state of ['hidden', 'visible'] as const) {
    isShown.mockReturnValue(state)
    act(() => void document.dispatchEvent(new Event('visibilitychange')))
    jest.setSystemTime(NOW + 8 * HOUR)
  }
  expect(result.current.hours).toBe(12)
})

test('an invalid date doesn’t count down; a missing one counts as reached', () => {
  const { result: unreadable } = renderHook(() => useCountdown('soon'))
  expect(unreadable.current).toEqual({ ...zero, isPast: false, nextUpdateMs: null })
  const { result: missing } = renderHook(() => useCountdown(undefined))
  expect(missing.current.isPast).toBe(true)
  expect(jest.getTimerCount()).toBe(0)
})
