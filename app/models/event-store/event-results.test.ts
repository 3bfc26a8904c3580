import type { EventResultRecord, EventStructureRecord } from 'app/api/records/event-results'
import { EventResultsModel } from './event-results'

const entry = (user_id: string, position: number): EventResultRecord => ({ user_id, position })

const board = (id: string, results: EventResultRecord[]): EventStructureRecord => ({
  id,
  type: 'leaderboard',
  how_many: 1,
  title: id,
  sub_title: '',
  results,
})

test('updated results reuse the objects of leaderboard entries, wherever they move', () => {
  const results = EventResultsModel.create({
    structures: [board('wins', [entry('ana', 1), entry('ben', 2), entry('cara', 3)]), board('gone', [])],
    results_state: null,
  })
  const [ana, ben] = results.structures[0]?.results ?? []

  results.update({
    structures: [board('new', [entry('ana', 1)]), board('wins', [entry('ben', 1), entry('dan', 2), entry('ana', 3)])],
    isPullingStats: true,
  })
  expect(results.isPullingStats).toBe(true)
  expect(results.structures.map(({ id }) => id)).toEqual(['new', 'wins'])
  const { results: now = [] } = results.structures[1] ?? {}
  expect(now.map(({ user_id, position }) => [user_id, position])).toEqual([
    ['ben', 1],
    ['dan', 2],
    ['ana', 3],
  ])
  expect([now[0] === ben, now[2] === ana]).toEqual([true, true])
})

test('entries without a user id are kept apart', () => {
  const nameless = (position: number): EventResultRecord => ({ username: `player ${position}`, position })
  const results = EventResultsModel.create({
    structures: [board('wins', [nameless(1), nameless(2)])],
    results_state: null,
  })
  results.update({ structures: [board('wins', [nameless(1), nameless(2), nameless(3)])] })
  expect(results.structures[0]?.results.map(({ position }) => position)).toEqual([1, 2, 3])
})
