/** @jest-environment node */
import { ask } from '../../routes/rights/ask'
import { participants } from '../event-entries'
import { events, type StoredEvent } from '../events'
import { type Person, people } from '../people'
import { sessions } from '../sessions'
import { World } from '../world'
import { groupsIn } from './groups'
import { changeScores } from './news'
import { groupOf, rank, standingOf, standingsFor, structuresOf } from './standings'

const HOUR = 3_600_000
let world: World
let run: StoredEvent
beforeEach(() => {
  jest.useFakeTimers({ now: Date.now(), doNotFake: ['nextTick', 'setImmediate'] })
  world = new World('http://localhost', 'full')
  run = events(world).get('event-long-run') as StoredEvent
})
afterEach(() => void jest.useRealTimers())

const structure = (id: string) => structuresOf(run).find((one) => one.id === id) as ReturnType<typeof structuresOf>[0]
const score = (scores: Record<string, number>) =>
  changeScores(world, run, new Map(Object.entries(scores).map(([name, count]) => [`user-${name}`, count])))

test('the earlier of equal scores wins, and without a score there is no place', () => {
  const entry = (id: string, score: number, since: number) => ({ score, since, group: { id, name: '', members: [id] } })
  const standings = rank([
    entry('late', 5, 20),
    entry('none', 0, 0),
    entry('idle', 0, 0),
    entry('early', 5, 10),
    entry('best', 6, 30),
  ])
  expect(standings.map(({ group, place, isTied }) => [group.id, place, isTied])).toEqual([
    ['best', 1, false],
    ['early', 2, true],
    ['late', 3, true],
    ['none', 0, false],
    ['idle', 0, false],
  ])
})

test('setting a score takes effect at once, and stops the others from rising', () => {
  const board = () =>
    standingsFor(world, run, structure('long-run-wins'), 'user-ana').map(({ group, score }) => [group.id, score])
  score({ ana: 1000, ben: 1001 })
  const before = board()
  expect(before.slice(0, 2)).toEqual([
    ['user-ben', 1001],
    ['user-ana', 1000],
  ])
  jest.advanceTimersByTime(HOUR)
  expect(board()).toEqual(before)
  score({ ana: 1002 })
  expect(board()[0]).toEqual(['user-ana', 1002])
})

test('a streak grows with a score on each day, and ends with a day without any', () => {
  const streak = () => standingOf(world, run, structure('long-run-streak'), 'user-ana')?.streak
  jest.setSystemTime(run.start_timestamp + HOUR)
  score({ ana: 1 })
  expect(streak()).toMatchObject({ current: 1, longest: 1, isTaken: true })
  jest.setSystemTime(run.start_timestamp + 25 * HOUR)
  expect(streak()).toMatchObject({ current: 1, isTaken: false, until: run.start_timestamp + 48 * HOUR })
  score({ ana: 2 })
  expect(streak()).toMatchObject({ current: 2, longest: 2, isTaken: true })
  jest.setSystemTime(run.start_timestamp + 73 * HOUR)
  expect(streak()).toMatchObject({ current: 0, longest: 2, isTaken: false })
})

test('a user who left an event no longer counts for their community, even if another has joined', () => {
  const season = events(world).get('event-open-season') as StoredEvent
  const players = () => groupsIn(world, season, 'community').flatMap(({ members }) => members)
  expect(players()).toContain('user-ben')
  participants.remove(world, season.id, 'user-ben')
  participants.add(world, season.id, 'user-cara')
  expect(players()).not.toContain('user-ben')
})

test('a participant who changes sides before the start counts for the new side', async () => {
  const event = events(world).get('event-two-sides') as StoredEvent
  jest.setSystemTime(event.start_timestamp - HOUR)
  sessions(world).set('ben', people(world).get('user-ben') as Person)
  const side = () => groupOf(world, event, { side: 'public-team' }, 'user-ben')?.id
  const other = groupsIn(world, event, 'public-team').find(({ id }) => id !== side())?.id
  const request = 'POST /events/event-two-sides/requirements/event-two-sides-public-team/public-team-choice'
  await ask(world, 'ben', request, { events_requirements_public_team_option_id: other })
  expect(side()).toBe(other)
})
