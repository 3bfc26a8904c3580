import { renderHook } from '@testing-library/react'
import type { Event } from 'app/models/event-store/event'
import { getNextTurn, useEventsClock } from './use-event-clock'

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }))

const now = Date.UTC(2030, 0, 1)
const SECOND = 1000
const MINUTE = 60 * SECOND
const inSeconds = (seconds: number) => new Date(now + seconds * SECOND)

const event = {
  eventJoinClosed: false,
  join_closes_at: inSeconds(90),
  hasStarted: false,
  start_timestamp: inSeconds(60),
  hasEnded: false,
  end_timestamp: inSeconds(7200),
}

test.each<[string, Partial<typeof event>, number | undefined]>([
  ['when the event starts', {}, 61],
  ['when joining closes', { hasStarted: true }, 91],
  ['when the event ends', { hasStarted: true, eventJoinClosed: true }, 7201],
  ['none after the end', { hasStarted: true, eventJoinClosed: true, hasEnded: true }, undefined],
  ['30 seconds later if the server hasn’t started the event yet', { start_timestamp: inSeconds(-2) }, 30],
  ['none for a start that is weeks away', far(inSeconds(40 * 24 * 3600)), undefined],
])('next refresh of an event page: %s', (_, changes, seconds) => {
  expect(getNextTurn({ ...event, ...changes }, now)).toBe(seconds && seconds * SECOND)
})

test.each([-10, 40])('a page reloads when its event starts, even after sleep until minute %i', async (minute) => {
  jest.useFakeTimers({ now: now - 50 * MINUTE })
  const events = [{ ...event, start_timestamp: new Date(now) }] as unknown as Event[]
  const reload = jest.fn(async () => {})
  renderHook(() => useEventsClock(events, reload))
  jest.setSystemTime(now + minute * MINUTE) // the device slept, which pauses timers
  await jest.advanceTimersByTimeAsync(Math.max(2, 1 - minute) * MINUTE)
  expect(reload).toHaveBeenCalled()
  jest.useRealTimers()
})

function far(time: Date) {
  return { join_closes_at: time, start_timestamp: time, end_timestamp: time }
}
