import { dice } from '../../pictures/dice'
import { gamesPlayedBy } from '../user-games'
import type { Match } from './matches'
import { played } from './played'

interface Golfer {
  id: string
  gameName: string
  /** Undefined for strangers. */
  person?: string
  /** By hole. */
  strokes: number[]
  drive: number
  putts: number
}

export interface GolfRound {
  mode: 'Stroke Play' | 'Skins' | 'Match Play'
  isRanked: boolean
  course: string
  pars: number[]
  wind: number
  /** The best first; ties share a place. */
  players: (Golfer & { place: number; skins: number })[]
}

const courses = ['Gull Point', 'Heatherwick', 'The Quarry', 'Three Rivers', 'Old Windmill Links']
const strangers = ['BogeyBoris', 'FairwayFae', 'MulliganMo', 'Wedgewood_and_the_very_long_name']

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

export const playGolf = played((world, match: Match): GolfRound => {
  const { pick, between } = dice(match.id)
  const course = pick(courses)
  const layout = dice(course)
  const pars = Array.from({ length: 18 }, () => layout.pick([3, 4, 4, 4, 5]))
  const seats = match.people.length < 4 ? [...match.people, undefined] : match.people
  const players = seats.map((person, seat): Golfer => {
    const skill = between(-0.3, 0.4)
    const tag = gamesPlayedBy(world, person ?? '').find(({ id }) => id === match.game_id)?.gamer_tag
    return {
      id: `${match.id}-card-${seat}`,
      gameName: tag?.replace(/#.*/, '') ?? person?.replace('user-', '') ?? pick(strangers),
      person,
      strokes: pars.map((par) => Math.max(1, Math.round(par + skill + between(-1.1, 1.3) + between(-0.9, 1)))),
      drive: Math.round(between(240, 330)),
      putts: Math.round(between(26, 36)),
    }
  })
  const total = ({ strokes }: Golfer) => sum(strokes)
  /** A hole goes to whoever alone was best on it. */
  const skinsOf = (player: Golfer) =>
    pars.filter((_, hole) => {
      const best = Math.min(...players.map(({ strokes }) => strokes[hole] ?? 0))
      const winners = players.filter(({ strokes }) => strokes[hole] === best)
      return winners.length === 1 && winners[0] === player
    }).length
  const mode = pick(['Stroke Play', 'Stroke Play', 'Stroke Play', 'Skins', 'Match Play'] as const)
  const worth = (player: Golfer) => (mode === 'Skins' ? -skinsOf(player) : total(player))
  return {
    mode,
    isRanked: between(0, 1) < 0.5,
    course,
    pars,
    wind: Math.round(between(0, 18)),
    players: players
      .map((player) => ({
        ...player,
        skins: skinsOf(player),
        place: 1 + players.filter((other) => worth(other) < worth(player)).length,
      }))
      .sort((a, b) => a.place - b.place),
  }
})

/** "-3", "E", "+4" */
export function toPar({ pars }: GolfRound, { strokes }: Golfer) {
  const difference = sum(strokes) - sum(pars)
  return difference ? `${difference > 0 ? '+' : ''}${difference}` : 'E'
}
