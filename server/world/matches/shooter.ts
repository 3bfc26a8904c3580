import { dice } from '../../pictures/dice'
import { COUNTER_STRIKE, type Match } from './matches'
import { played } from './played'
import { type Player, teams } from './teams'

export interface Kill {
  /** Milliseconds since the round began. */
  at: number
  by: Player
  helper?: Player
  victim: Player
  weapon: string
  damage: number
  head: number
  body: number
  legs: number
}

export interface Round {
  winner: 0 | 1
  ending: 'eliminated' | 'detonated' | 'defused' | 'time'
  /** Average worth of what each team carries. */
  loadouts: [number, number]
  kills: Kill[]
  planter?: Player
  defuser?: Player
}

export interface ShooterMatch {
  mode: string
  map: string
  ranked: boolean
  duration: number
  players: Player[]
  rounds: Round[]
}

const heroes = [
  'Ember',
  'Vesper',
  'Quill',
  'Marlow',
  'Tansy',
  'Rook',
  'Isolde',
  'Brine',
  'Cinder',
  'Juno',
  'Halcyon',
  'Fern',
]
const maps = ['Harbour', 'Old Mill', 'Terraces', 'Glasshouse', 'Saltworks']
const rifles = ['rifle', 'marksman', 'shotgun'] as const
const pistols = ['pistol', 'revolver'] as const

/** The weapons that a player prefers. */
export const weaponsOf = ({ puuid }: Player) => {
  const { pick } = dice(`weapons of ${puuid}`)
  return { primary: pick(rifles), secondary: pick(pistols) }
}

/** Everything else is counted from these rounds: results, scoreboards, timelines and averages. */
export const playShooter = played((world, match: Match): ShooterMatch => {
  const random = dice(match.id)
  const { pick, between } = random
  const mode = pick(
    match.game_id === COUNTER_STRIKE ? ['Premier', 'Casual'] : ['Competitive', 'Competitive', 'Unrated', 'Spike Rush'],
  )
  const players = teams(world, match, heroes, random)
  const goal = mode === 'Spike Rush' ? 4 : 13
  const rounds: Round[] = []
  const won: [number, number] = [0, 0]
  while (Math.max(...won) < goal || (goal === 13 && Math.abs(won[0] - won[1]) < 2)) {
    const round = playRound(players, rounds.length, goal)
    rounds.push(round)
    won[round.winner]++
  }
  const duration = rounds.reduce((sum, { kills }) => sum + (kills.at(-1)?.at ?? 0) + 45_000, 0)
  return { mode, map: pick(maps), ranked: mode === 'Competitive' || mode === 'Premier', duration, players, rounds }

  function playRound(all: Player[], number: number, last: number): Round {
    const attackers = Math.floor(number / (last - 1)) % 2 ? 1 : 0
    const defenders = attackers ? 0 : 1
    const isFirst = number % (last - 1) === 0
    const loadouts: Round['loadouts'] = [
      between(isFirst ? 600 : 1800, isFirst ? 900 : 5200),
      between(isFirst ? 600 : 1800, isFirst ? 900 : 5200),
    ]
    const alive = [all.filter(({ team }) => team === 0), all.filter(({ team }) => team === 1)] as const
    const kills: Kill[] = []
    const fights = Math.floor(between(4, 14))
    let at = between(6_000, 20_000)
    while (alive[0].length && alive[1].length && kills.length < fights) {
      const strength = ([team]: [0 | 1]) =>
        alive[team].reduce((sum, { skill }) => sum + skill, 0) * (2000 + loadouts[team])
      const team = between(0, strength([0]) + strength([1])) < strength([0]) ? 0 : 1
      const by = pick(alive[team])
      const victim = pick(alive[team ? 0 : 1])
      alive[victim.team].splice(alive[victim.team].indexOf(victim), 1)
      const helper = pick(alive[team])
      const { primary, secondary } = weaponsOf(by)
      const head = between(0, 3) < by.skill ? 1 : 0
      const body = head ? Math.floor(between(0, 2)) : Math.floor(between(2, 5))
      const legs = between(0, 1) < 0.2 ? 1 : 0
      kills.push({
        at: Math.round(at),
        by,
        victim,
        ...(helper !== by && between(0, 1) < 0.45 && { helper }),
        weapon: isFirst ? secondary : between(0, 1) < 0.85 ? primary : secondary,
        damage: Math.round(between(100, 150)),
        head,
        body,
        legs,
      })
      at += between(1_500, 16_000)
    }
    if (!alive[attackers].length) return { winner: defenders, ending: 'eliminated', loadouts, kills }
    const planter = at > 25_000 || !alive[defenders].length ? pick(alive[attackers]) : undefined
    if (!alive[defenders].length) return { winner: attackers, ending: 'eliminated', loadouts, kills, planter }
    if (!planter) return { winner: defenders, ending: 'time', loadouts, kills }
    if (alive[attackers].length > alive[defenders].length)
      return { winner: attackers, ending: 'detonated', loadouts, kills, planter }
    return { winner: defenders, ending: 'defused', loadouts, kills, planter, defuser: pick(alive[defenders]) }
  }
})

/** A player's sums over all rounds. */
export function tally({ rounds }: ShooterMatch, player: Player) {
  const kills = rounds.flatMap((round) => round.kills)
  const own = kills.filter(({ by }) => by === player)
  const sum = (field: 'damage' | 'head' | 'body' | 'legs') => own.reduce((total, kill) => total + kill[field], 0)
  const spent = rounds.reduce((total, { loadouts }) => total + loadouts[player.team], 0)
  const assists = kills.filter(({ helper }) => helper === player).length
  const plants = rounds.filter(({ planter }) => planter === player).length
  const defuses = rounds.filter(({ defuser }) => defuser === player).length
  return {
    kills: own.length,
    deaths: kills.filter(({ victim }) => victim === player).length,
    assists,
    damage: sum('damage'),
    head: sum('head'),
    body: sum('body'),
    legs: sum('legs'),
    firstBloods: rounds.filter((round) => round.kills[0]?.by === player).length,
    aces: rounds.filter((round) => round.kills.filter(({ by }) => by === player).length === 5).length,
    plants,
    defuses,
    score: sum('damage') + 60 * own.length + 25 * (assists + plants + defuses),
    /** Damage for each thousand spent. */
    econ: (sum('damage') * 1000) / spent,
  }
}

/** Rounds won by each team. */
export const result = ({ rounds }: ShooterMatch) =>
  [0, 1].map((team) => rounds.filter(({ winner }) => winner === team).length) as [number, number]
