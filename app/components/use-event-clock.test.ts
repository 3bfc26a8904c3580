import { getNextTurn } from './use-event-clock'

const now = Date.UTC(2030, 0, 1)
const SECOND = 1000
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
  ['waits for the start', {}, 61],
  ['then for the end of joining', { hasStarted: true }, 91],
  ['then for the end', { hasStarted: true, eventJoinClosed: true }, 7201],
  ['and for nothing more', { hasStarted: true, eventJoinClosed: true, hasEnded: true }, undefined],
  ['asks again where the server has not turned yet', { start_timestamp: inSeconds(-2) }, 30],
  ['leaves what is weeks away', far(inSeconds(40 * 24 * 3600)), undefined],
])('the page of an event %s', (_, changes, seconds) => {
  expect(getNextTurn({ ...event, ...changes }, now)).toBe(seconds && seconds * SECOND)
})

function far(time: Date) {
  return { join_closes_at: time, start_timestamp: time, end_timestamp: time }
}
