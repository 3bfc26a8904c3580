import { dice } from '../../pictures/dice'
import { played } from './played'
import { type Player, teams } from './teams'

export interface StrategyPlayer extends Player {
  kills: number
  deaths: number
  assists: number
  minions: number
  gold: number
  level: number
  /** By slot; null is an empty one. */
  items: (string | null)[]
}

interface StrategyMatch {
  mode: string
  duration: number
  winner: 0 | 1
  players: StrategyPlayer[]
}

const champions = [
  'Thistle',
  'Orrin',
  'Mirelle',
  'Gravel',
  'Sable',
  'Wick',
  'Aurelio',
  'Nettle',
  'Brindle',
  'Ossa',
  'Pike',
  'Lumen',
]

/** Fights one after the other; gold, levels and items follow from them. */
export const playStrategy = played((world, match): StrategyMatch => {
  const random = dice(match.id)
  const { pick, between } = random
  const mode = pick(['Ranked Solo', 'Normal', 'All Mid'])
  const minutes = between(19, 42)
  const players = teams(world, match, champions, random).map((player): StrategyPlayer => {
    const minions = Math.round(minutes * between(mode === 'All Mid' ? 1 : 3, 7))
    return { ...player, kills: 0, deaths: 0, assists: 0, minions, gold: 0, level: 0, items: [] }
  })
  const luck = between(0.35, 0.65)
  for (let fight = 0; fight < minutes * 1.3; fight++) {
    const team = between(0, 1) < luck ? 0 : 1
    const side = players.filter((player) => player.team === team)
    const by = pick(side)
    by.kills++
    pick(players.filter((player) => player.team !== team)).deaths++
    for (const helper of side) if (helper !== by && between(0, 1) < 0.4) helper.assists++
  }
  for (const player of players) {
    player.gold = Math.round(minutes * 160 + player.minions * 21 + player.kills * 300 + player.assists * 90)
    player.level = Math.min(18, Math.round(minutes / 3 + player.kills / 3 + 4))
    const bought = Math.min(6, Math.floor(player.gold / 2300))
    player.items = Array.from({ length: 7 }, (_, slot) =>
      slot < bought || slot === 6 ? `item-${player.hero}-${slot}` : null,
    )
  }
  const worth = (team: number) => players.filter((one) => one.team === team).reduce((sum, { gold }) => sum + gold, 0)
  return { mode, duration: minutes * 60_000, winner: worth(0) > worth(1) ? 0 : 1, players }
})

export const teamSum = ({ players }: StrategyMatch, team: 0 | 1, field: 'kills' | 'deaths' | 'assists' | 'gold') =>
  players.filter((player) => player.team === team).reduce((sum, player) => sum + player[field], 0)
