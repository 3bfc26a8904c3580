/** @jest-environment node */
import { ask } from '../routes/rights/ask'
import { changeScores } from './contest/news'
import { tellOfEvents } from './event-clock'
import { savers } from './event-entries'
import { events, type StoredEvent } from './events'
import { notificationsOf } from './notifications'
import { HOUR } from './rate-limits'
import { sessions } from './sessions'
import { World } from './world'

let world: World
let cup: StoredEvent
let now = 0
beforeEach(() => {
  now = Date.now()
  jest.spyOn(Date, 'now').mockImplementation(() => now)
  world = new World('http://localhost')
  cup = events(world).get('event-spring-cup') as StoredEvent
})
afterEach(() => jest.restoreAllMocks())

/** As a running server's clock does, only in larger steps. */
function passTo(time: number, step = HOUR / 12) {
  while (now < time) {
    now = Math.min(time, now + step)
    tellOfEvents(world)
  }
}
const heardBy = (person: string, event = cup.id) =>
  notificationsOf(world, person)
    .filter(({ category, data }) => category === 'Event' && data.event_id === event)
    .map(({ notification_type }) => notification_type)
    .reverse()

test('an event notifies participants of its start, near end and results; users who saved it, of its start', () => {
  savers.add(world, cup.id, 'user-nova_k')
  passTo(cup.end_timestamp + HOUR)
  expect(heardBy('user-cara')).toEqual(['event_starts_soon', 'event_started', 'event_ends_soon', 'event_results'])
  expect(heardBy('user-nova_k')).toEqual(['event_starts_soon', 'event_started'])
})

test('a postponed event is announced again, a deleted one no more', () => {
  passTo(cup.start_timestamp - HOUR / 4)
  cup.start_timestamp += HOUR
  passTo(cup.start_timestamp - HOUR / 4)
  events(world).delete(cup.id)
  passTo(cup.end_timestamp)
  expect(heardBy('user-cara')).toEqual(['event_starts_soon', 'event_starts_soon'])
})

test('after the machine has slept, only current event notifications are sent', () => {
  passTo(cup.end_timestamp + HOUR, Number.POSITIVE_INFINITY)
  expect(heardBy('user-cara')).toEqual(['event_results'])
})

test.each([
  ['at the end of the event if they are in the app', true],
  ['on return if they were away', false],
])('a winner is notified without opening the event’s page: %s', async (_, isThere) => {
  const run = events(world).get('event-long-run') as StoredEvent
  const ana = { id: 'user-ana' } as never
  changeScores(world, run, new Map([['user-ana', 1000]]))
  if (isThere) sessions(world).set('token', ana)
  passTo(run.end_timestamp + 1)
  expect(heardBy('user-ana', run.id).includes('event_reward_available')).toBe(isThere)
  sessions(world).set('token', ana)
  const shown = async () => JSON.parse((await ask(world, 'token', 'GET /event-rewards/new-popup-rewards')).text)
  expect(await shown()).toContainEqual(expect.objectContaining({ id: 'long-run-crown', hasShownPopup: false }))
  const news = heardBy('user-ana', run.id)
  expect(news).toContain('event_reward_available')
  await shown()
  expect(heardBy('user-ana', run.id)).toEqual(news)
})
