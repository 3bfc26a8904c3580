import type { Dice } from '../../pictures/dice'
import { gamesPlayedBy } from '../user-games'
import type { World } from '../world'
import type { Match } from './matches'

export interface Player {
  /** The id in the game. */
  puuid: string
  gameName: string
  /** Undefined for strangers, who have no account here. */
  person?: string
  team: 0 | 1
  hero: string
  /** From 0.6 to 1.4: how often they win a fight. */
  skill: number
}

const strangers = [
  'Mothlight',
  'sixpence',
  'Kolibri',
  'NoScopeNora',
  'GreyOtter',
  'Tinfoil',
  'velvetcrab',
  'Halfmoon',
  'BananaPhysics',
  'qwop',
  'TheVeryLongNameOfTheEast',
  'lint',
  'Østersøen',
  'Marzipan',
  'ReplayedTwice',
]

/** Two teams of five. The last of the users plays against the others. */
export function teams(world: World, match: Match, heroes: readonly string[], { pick, between }: Dice): Player[] {
  const start = Math.floor(between(0, strangers.length))
  const free = [...heroes]
  return Array.from({ length: 10 }, (_, at) => {
    const seat = at < 5 ? at : at - 5
    const last = match.people.length - 1
    const person =
      at < 5
        ? seat < Math.max(1, last)
          ? match.people[seat]
          : undefined
        : seat
          ? undefined
          : last > 0
            ? match.people[last]
            : undefined
    const tag = person && gamesPlayedBy(world, person).find(({ id }) => id === match.game_id)?.gamer_tag
    const hero = pick(free)
    free.splice(free.indexOf(hero), 1)
    return {
      puuid: `${match.id}-player-${at}`,
      gameName:
        tag?.replace(/#.*/, '') ?? person?.replace('user-', '') ?? strangers[(start + at) % strangers.length] ?? '',
      person,
      team: at < 5 ? 0 : 1,
      hero,
      skill: between(0.6, 1.4),
    }
  })
}
