import type {
  GolfCell,
  GolfHistoryRecord,
  GolfHole,
  GolfRoundRecord,
  GolfRoundStats,
  GolfScorecard,
} from 'app/api/records/golf'
import type { MatchHistoryRowRecord } from 'app/api/records/server-driven-ui'
import { numberWithOrdinalSuffix } from 'app/utils/numbers'
import type { Context } from 'hono'
import { darkened, pictureUrl } from '../pictures/picture-url'
import { type GolfRound, playGolf, sum, toPar } from '../world/matches/golf'
import type { Match } from '../world/matches/matches'
import type { World } from '../world/world'
import type { AppEnv } from './create-router'
import { identityOf } from './match-player'

export const golfFilters = {
  gameModes: { 'Stroke Play': 1, Skins: 3, 'Match Play': 4 },
  matchTypes: { Ranked: 1, Friendly: 2 },
} as const

type Player = GolfRound['players'][number]

const find = (round: GolfRound, userId: string) => round.players.find(({ person }) => person === userId) as Player

export function golfRow(world: World, match: Match, userId: string): MatchHistoryRowRecord {
  const round = playGolf(world, match)
  const player = find(round, userId)
  return {
    matchId: match.id,
    timestamp: match.playedAt,
    backgroundImage: darkened(pictureUrl(world, 'courses', round.course)),
    backgroundColor: player.place === 1 ? '#1F6F5C' : '#27474E',
    leftText: { text: numberWithOrdinalSuffix(player.place), numberOfLines: 1 },
    middleColumn: [
      { texts: [{ text: round.course }, { text: round.mode }], separator: { type: 'dot' } },
      { texts: [{ text: `${round.players.length} players`, color: '#FFFFFF99' }] },
    ],
    rightText: { text: toPar(round, player) },
    rightTextLabel: { text: `${sum(player.strokes)} STROKES` },
  }
}

export function golfHighlights(world: World, matches: Match[], userId: string): GolfHistoryRecord['highlights'] {
  const rounds = matches.map((match) => playGolf(world, match))
  const totals = rounds.map((round) => sum(find(round, userId).strokes))
  const best = rounds[totals.indexOf(Math.min(...totals))]
  if (!best) return []
  const wins = rounds.filter((round) => find(round, userId).place === 1).length
  return [
    { titleText: 'Best round', statText: String(Math.min(...totals)), statLabelText: best.course },
    { titleText: 'Average', statText: (sum(totals) / totals.length).toFixed(1), statLabelText: 'strokes' },
    { titleText: 'Rounds won', statText: String(wins), statLabelText: `of ${rounds.length}` },
  ]
}

const symbols: Record<string, string> = { '-2': 'eagle', '-1': 'birdie', '1': 'bogey', '2': 'doubleBogey' }

function scoresOf({ mode, pars }: GolfRound, { strokes, skins }: Player): GolfScorecard['scores'] {
  if (mode === 'Match Play') return null
  const holes = strokes.map((count, hole): [string, GolfHole] => {
    const difference = Math.max(-2, Math.min(2, count - (pars[hole] ?? 0)))
    return [String(hole + 1), { text: String(count), symbol: symbols[difference] ?? null }]
  })
  return {
    holes: Object.fromEntries(holes),
    scoreOut: String(sum(strokes.slice(0, 9))),
    scoreIn: String(sum(strokes.slice(9))),
    ...(mode === 'Skins' ? { skins: String(skins) } : { tot: String(sum(strokes)) }),
  }
}

export function golfRound(c: Context<AppEnv>, match: Match, userId: string): GolfRoundRecord {
  const { world } = c.var
  const round = playGolf(world, match)
  const scorecards = round.players.map((player): GolfScorecard => {
    const { user_id, username, gameName } = identityOf(c, player, userId)
    const count = (difference: number) =>
      String(player.strokes.filter((strokes, hole) => strokes - (round.pars[hole] ?? 0) === difference).length)
    const stat = (label: string, value: string, color?: string) => ({
      label,
      stat: color ? { text: value, color } : value,
    })
    return {
      scorecardId: player.id,
      position: player.place,
      displayPosition: numberWithOrdinalSuffix(player.place),
      tolvaUserID: user_id ?? '',
      tolvaID: username ?? '',
      gameName,
      totalScore: round.mode === 'Skins' ? String(player.skins) : String(sum(player.strokes)),
      scores: scoresOf(round, player),
      statCard: {
        title: { text: `${numberWithOrdinalSuffix(player.place)}: ${gameName}` },
        image: pictureUrl(world, 'heroes', player.gameName),
        stats: [
          stat('TO PAR', toPar(round, player), player.place === 1 ? '#609855' : undefined),
          stat('BIRDIES', count(-1)),
          stat('PARS', count(0)),
          stat('BOGEYS', count(1)),
          stat('PUTTS', String(player.putts)),
        ],
      },
    }
  })
  return {
    users_stats_pga_2k23_id: match.id,
    scoreboard: { navBarSubtitle: `${round.mode}, ${round.course}`, scorecards },
    roundStats: statsOf(world, round, find(round, userId)),
  }
}

function statsOf(world: World, round: GolfRound, player: Player): GolfRoundStats {
  const greens = player.strokes.filter((strokes, hole) => strokes <= (round.pars[hole] ?? 0)).length
  const arrow = (isGood: boolean, text: string): GolfCell => ({ text, leftIcon: isGood ? 'arrowUp' : 'arrowDown' })
  const counts = { Eagles: -2, Birdies: -1, Pars: 0, Bogeys: 1, 'Double bogeys': 2 }
  return {
    navBarSubtitle: round.course,
    header: {
      title: round.course,
      subtitle: `Par ${sum(round.pars)}, 18 holes`,
      // One course has no picture, so that the app shows its placeholder.
      image: round.course === 'The Quarry' ? null : pictureUrl(world, 'courses', round.course),
    },
    roundStatResults: [
      ['Longest drive', arrow(player.drive > 290, `${player.drive} yd`)],
      ['Greens in regulation', arrow(greens > 9, `${greens} of 18`)],
      ['Putts', String(player.putts)],
    ],
    scoring: Object.entries(counts).map(([label, difference]) => [
      label,
      String(player.strokes.filter((strokes, hole) => strokes - (round.pars[hole] ?? 0) === difference).length),
    ]),
    courseCondition: [
      ['Wind', `${round.wind} mph`],
      ['Greens', round.wind % 2 ? 'Fast' : 'Medium'],
    ],
  }
}
