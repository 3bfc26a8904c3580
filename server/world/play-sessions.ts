import { crowdId } from './crowd'
import { groups } from './groups'
import { addMatch, LOL, type Match, VALORANT } from './matches/matches'
import { onDeletion, stateSlice, type World } from './world'

const MINUTE = 60_000
const HOUR = 60 * MINUTE

/** The time in which members of a group played one game together. People are referenced by id. */
export interface PlaySession {
  game_id: string
  people: string[]
  start: number
  end: number
  matches: Match[]
}

type Seed = [game: string, hoursAgo: number, minutes: number, usernames: string[], matches: number]

const seeds: Record<string, Seed[]> = {
  'sunday-squad': [
    [VALORANT, 2, 63, ['ana', 'ben', 'cara'], 3],
    [LOL, 26, 95, ['ana', 'rowan'], 2],
    ['overwatch-2-id', 75, 41, ['ben', 'cara', 'rowan'], 0],
    [VALORANT, 24 * 9, 128, ['ana', 'ben', 'cara', 'rowan'], 4],
  ],
  'night-shift': [[VALORANT, 20, 74, ['nova_k', 'milo', 'ana'], 2]],
}

/** By group, the newest first. */
const playSessions = stateSlice(
  () => new Map<string, PlaySession[]>(),
  (all, world) => {
    for (const [group, sessions] of Object.entries(seeds))
      all.set(
        group,
        sessions.map((seed, at) => play(world, `${group}-${at + 1}`, seed)),
      )
  },
)
onDeletion(playSessions, (all, person) => {
  for (const session of [...all.values()].flat()) session.people = session.people.filter((one) => one !== person)
})

export const playSessionsOf = (world: World, group: string) =>
  groups(world).has(group) ? (playSessions(world).get(group) ?? []).filter(({ people }) => people.length) : []

function play(world: World, id: string, [game_id, hoursAgo, minutes, usernames, count]: Seed): PlaySession {
  const people = usernames.map(crowdId)
  const start = Date.now() - hoursAgo * HOUR
  const matches = Array.from({ length: count }, (_, at) => {
    const playedAt = start + (at * minutes * MINUTE) / count
    return addMatch(world, { id: `${id}-${at + 1}`, game_id, people, playedAt })
  })
  return { game_id, people, start, end: start + minutes * MINUTE + 17_000, matches }
}
