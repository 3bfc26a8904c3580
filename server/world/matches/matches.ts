import { randomUUID } from 'node:crypto'
import { listedPeople } from '../people'
import { gamesPlayedBy } from '../user-games'
import { onDeletion, stateSlice, type World } from '../world'

/** Who played together, and when. The other files in this folder generate the results when first requested. */
export interface Match {
  id: string
  game_id: string
  playedAt: number
  /** Users of the app, the first of them in the first team. Strangers fill the teams. */
  people: string[]
}

export const VALORANT = 'valorant-id'
export const LOL = 'league-of-legends-id'
export const GOLF = 'pga-tour-2k23-id'
export const COUNTER_STRIKE = 'cls0mm1kc03aj0qnuaahh10tw'

const HOUR = 3_600_000

/** How many matches of each game Ana has played, and how many hours apart. */
const seeds = [
  [VALORANT, 200, 17],
  [COUNTER_STRIKE, 60, 41],
  [LOL, 60, 53],
  [GOLF, 45, 29],
] as const

export const matches = stateSlice(
  () => new Map<string, Match>(),
  (all, world) => {
    for (const [game_id, count, hours] of seeds) {
      const others = listedPeople(world)
        .filter(({ id }) => id !== 'user-ana' && gamesPlayedBy(world, id).some((game) => game.id === game_id))
        .slice(0, 12)
      for (let at = 0; at < count; at++) {
        const people = [0, 1, 2].map((place) => others[(at * (place + 1) + place * 3) % others.length]?.id ?? '')
        const id = game_id === LOL ? String(4_800_000 + at) : `${game_id.slice(0, 4)}-${at}`
        const playedAt = Date.now() - (at + 1) * hours * HOUR - ((at * 37) % 11) * (HOUR / 4)
        all.set(id, { id, game_id, playedAt, people: [...new Set(['user-ana', ...people])].filter(Boolean) })
      }
    }
  },
)
/** A stranger takes a deleted user's seat. */
onDeletion(matches, (all, person) => {
  for (const [id, match] of all) {
    match.people = match.people.filter((one) => one !== person)
    if (!match.people.length) all.delete(id)
  }
})

export function addMatch(world: World, match: Pick<Match, 'game_id' | 'people'> & Partial<Match>) {
  const added = { id: randomUUID(), playedAt: Date.now(), ...match }
  matches(world).set(added.id, added)
  return added
}

/** The newest first. */
export const matchesOf = (world: World, person: string, game: string) =>
  [...matches(world).values()]
    .filter(({ game_id, people }) => game_id === game && people.includes(person))
    .sort((a, b) => b.playedAt - a.playedAt)
