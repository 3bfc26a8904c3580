import type { PlaySessionMatchRecord } from 'app/api/records/groups'
import { type Dice, dice } from '../pictures/dice'
import { pictureUrl } from '../pictures/picture-url'
import { crowdId } from './crowd'
import { groups } from './groups'
import { people } from './people'
import { part, type World } from './world'

const MINUTE = 60_000
const HOUR = 60 * MINUTE

/** The time in which members of a group played one game together. People are referenced by id. */
export interface PlaySession {
  game_id: string
  users: string[]
  timestamp: number
  endTimestamp: number
  userMatches: PlaySessionMatchRecord[]
}

type Seed = [game: string, hoursAgo: number, minutes: number, usernames: string[], matches: number]

const seeds: Record<string, Seed[]> = {
  'sunday-squad': [
    ['valorant-id', 2, 63, ['ana', 'ben', 'cara'], 3],
    ['league-of-legends-id', 26, 95, ['ana', 'rowan'], 2],
    ['overwatch-2-id', 75, 41, ['ben', 'cara', 'rowan'], 0],
    ['valorant-id', 24 * 9, 128, ['ana', 'ben', 'cara', 'rowan'], 4],
  ],
  'night-shift': [['valorant-id', 20, 74, ['nova_k', 'milo', 'ana'], 2]],
}

/** By group, the newest first. */
const playSessions = part(
  () => new Map<string, PlaySession[]>(),
  (all, world) => {
    for (const [group, sessions] of Object.entries(seeds)) all.set(group, sessions.map(toSession(world, group)))
  },
)

export const playSessionsOf = (world: World, group: string) =>
  groups(world).has(group) ? (playSessions(world).get(group) ?? []) : []

const toSession =
  (world: World, group: string) =>
  ([game_id, hoursAgo, minutes, usernames, count]: Seed, place: number): PlaySession => {
    const timestamp = Date.now() - hoursAgo * HOUR
    const matches = Array.from({ length: count }, (_, at) => {
      const id = `${group}-${place + 1}-match-${at + 1}`
      return playMatch(world, game_id, id, timestamp + (at * minutes * MINUTE) / count, usernames)
    })
    const endTimestamp = timestamp + minutes * MINUTE + 17_000
    return { game_id, users: usernames.map(crowdId), timestamp, endTimestamp, userMatches: matches }
  }

const maps = {
  'valorant-id': ['Harbour', 'The Greenhouse', 'Old Bridge'],
  'league-of-legends-id': ['Summer Rift'],
}

function playMatch(world: World, game_id: string, matchId: string, timestamp: number, players: string[]) {
  const luck = dice(matchId)
  const from = (low: number, high: number) => Math.floor(luck.between(low, high + 1))
  const best = people(world).get(crowdId(luck.pick(players)))
  const isLeague = game_id === 'league-of-legends-id'
  const mapName = luck.pick(maps[isLeague ? game_id : 'valorant-id'])
  const played = {
    game_id,
    matchId,
    timestamp,
    matchDuration: `${from(24, 41)}m ${from(10, 59)}s`,
    ranked: true,
    mapName,
    mapImgUrl: pictureUrl(world, 'events', mapName),
    kills: from(4, 27),
    deaths: from(6, 19),
    assists: from(1, 12),
    mvpUserId: best?.id ?? '',
    mvpUsername: best?.username ?? '',
    mvpProfilePicUrl: best?.profilePicUrl ?? '',
  }
  return isLeague ? { ...played, ...leagueScore(world, from, luck) } : { ...played, ...valorantScore(from) }
}

type Number = (low: number, high: number) => number

function valorantScore(from: Number) {
  const win = from(0, 1) > 0
  const other = from(3, 11)
  return {
    gameMode: 'Competitive',
    win,
    roundsWon: win ? 13 : other,
    roundsLost: win ? other : 13,
    score: from(2100, 6900),
    mvpScore: from(5000, 8200),
    actName: '',
  }
}

function leagueScore(world: World, from: Number, luck: Dice) {
  const [more, fewer] = [from(27, 44), from(11, 26)]
  const win = from(0, 1) > 0
  return {
    gameMode: 'Ranked Solo',
    win,
    rankIconUrl: pictureUrl(world, 'badges', 'gold'),
    teamKills: win ? more : fewer,
    enemyTeamKills: win ? fewer : more,
    goldEarned: from(8000, 15_000),
    creepScore: from(90, 240),
    killParticipation: luck.between(0.3, 0.8),
    mvpKDA: from(3, 9),
  }
}
