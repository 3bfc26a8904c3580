import { act, render, screen } from '@testing-library/react'
import type { EventResultRecord, EventStructureRecord } from 'app/api/records/event-results'
import { type Event, EventModel } from 'app/models/event-store/event'
import { StreakResetTimer } from './streak-reset-timer'
import { TimeBoxInfo } from './time-box-info'

const MINUTE = 60_000
const HOUR = 60 * MINUTE

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-05T15:07:00') }))
afterEach(() => {
  asked.length = 0
  jest.useRealTimers()
})

const asked: string[] = []
const answer = (name: string) => async () => {
  asked.push(name)
  return { kind: 'server' } as const
}
const Model = EventModel.actions(() => ({ fetchEventRewards: answer('rewards'), fetchResults: answer('results') }))

const makeEvent = (structure: Partial<EventStructureRecord>) =>
  Model.create({
    id: 'event',
    name: '',
    event_type: '',
    img_url: '',
    details: '',
    archived: 0,
    hasUserJoined: true,
    eventState: 'ongoing',
    structures: [{ id: 'structure', title: '', sub_title: '', type: '', how_many: 1, ...structure }],
  })

const withStreak = (period: string, millis: number, result?: EventResultRecord) =>
  makeEvent({ streak_period_type: period, results: [{ windowEndTimestamp: Date.now() + millis, ...result }] })

const show = (Info: typeof StreakResetTimer, event: Event) => {
  const [structure] = event.structures
  if (structure) render(<Info {...{ event, structure }} />)
  return document.body.textContent
}

test.each<[string, string, number]>([
  ['Resets in 1 day', 'day', 26 * HOUR],
  ['Resets in 1 hour', 'week', 70 * MINUTE],
  ['Resets in 59 minutes', 'day', 59 * MINUTE],
  ['Resets in 1 minute', 'month', 1.5 * MINUTE],
  ['Resets in 0 minutes', 'day', 0.5 * MINUTE],
  ['', 'match', HOUR],
])('a streak says "%s"', (text, period, millis) => {
  expect(show(StreakResetTimer, withStreak(period, millis))).toBe(text)
})

test('a streak is red in its last hour, unless the user has already acted', () => {
  const colorOf = (result?: EventResultRecord) => {
    show(StreakResetTimer, withStreak('day', 50 * MINUTE, result))
    return getComputedStyle(screen.getAllByText('Resets in 50 minutes').at(-1) as HTMLElement).color
  }
  expect(colorOf()).toBe('rgb(212, 46, 47)')
  expect(colorOf({ actionTakenThisWindow: true })).toBe('rgb(153, 153, 153)')
})

test('a second after a streak’s window ends, rewards and then results load once', async () => {
  show(StreakResetTimer, withStreak('match', 10_000))

  await act(() => jest.advanceTimersByTimeAsync(10_900))
  expect(asked).toEqual([])
  await act(() => jest.advanceTimersByTimeAsync(HOUR))
  expect(asked).toEqual(['rewards', 'results'])
})

test.each<[string, number, number]>([
  ['Ended Mar 4', -50, -30],
  ['Ended Today', -50, -16],
  ['Ends Mar 7', -1, 49],
  ['Ends in 2 Hours', -1, 2.1],
  ['Ends in 1 Minute', -1, 0.01],
  ['Starts in 1 Hour', 1.5, 9],
  ['Starts in 1 Minute', 0.01, 9],
  ['March 8th 3:07pm - March 9th 3:07pm', 72, 96],
])('a time box says "%s"', (text, from, to) => {
  // In local time, since summer time may begin on one of these days.
  const at = (hours: number) => new Date().setSeconds(hours * 3600)
  const event = makeEvent({ start_timestamp_override: at(from), end_timestamp_override: at(to) })
  expect(show(TimeBoxInfo, event)).toBe(text)
})

test('a time box switches to its end time when it starts', async () => {
  const at = (hours: number) => Date.now() + hours * HOUR
  show(TimeBoxInfo, makeEvent({ start_timestamp_override: at(0.01), end_timestamp_override: at(5.2) }))
  await act(() => jest.advanceTimersByTimeAsync(MINUTE))
  screen.getByText('Ends in 5 Hours')
})
