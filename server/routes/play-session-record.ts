import type { PlaySessionMatchRecord, PlaySessionRecord } from 'app/api/records/groups'
import { games } from '../world/games'
import { LOL, type Match } from '../world/matches/matches'
import { playShooter } from '../world/matches/shooter'
import { playStrategy } from '../world/matches/strategy'
import { people } from '../world/people'
import type { PlaySession } from '../world/play-sessions'
import type { World } from '../world/world'
import { groupMembers } from './groups'
import { lolMatch } from './lol-record'
import { valorantMatch } from './valorant-record'

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

function bestOf<Result extends { person: string }>(world: World, results: Result[], worth: (result: Result) => number) {
  const best = results.reduce((one, other) => (worth(other) > worth(one) ? other : one))
  const { username = '', profilePicUrl } = people(world).get(best.person) ?? {}
  return { best, mvp: { mvpUserId: best.person, mvpUsername: username, mvpProfilePicUrl: profilePicUrl ?? '' } }
}

/** The best player's record of the match, with the totals of all. */
function valorantRecord(world: World, match: Match): PlaySessionMatchRecord {
  const results = match.people.map((person) => ({ person, ...valorantMatch(world, match, person) }))
  const { best, mvp } = bestOf(world, results, ({ score }) => score)
  return {
    ...best,
    ...mvp,
    mapName: playShooter(world, match).map,
    mvpScore: best.score,
    kills: sum(results.map(({ kills }) => kills)),
    score: sum(results.map(({ score }) => score)),
  }
}

function lolRecord(world: World, match: Match): PlaySessionMatchRecord {
  const results = match.people.map((person) => ({ person, ...lolMatch(world, match, person) }))
  const kda = ({ kills, deaths, assists }: (typeof results)[number]) => (kills + assists) / Math.max(1, deaths)
  const { best, mvp } = bestOf(world, results, kda)
  const { players } = playStrategy(world, match)
  const minions = players.filter(({ person }) => person && match.people.includes(person)).map((one) => one.minions)
  return {
    ...best,
    ...mvp,
    mapName: 'Summer Rift',
    mvpKDA: kda(best),
    creepScore: sum(minions),
    killParticipation: Math.min(1, sum(results.map(({ kills }) => kills)) / Math.max(1, best.teamKills)),
  }
}

export const playSessionRecord = (world: World, session: PlaySession): PlaySessionRecord => ({
  game_id: session.game_id,
  gameName: games(world).find(({ id }) => id === session.game_id)?.name ?? '',
  users: groupMembers(world, session.people),
  timestamp: session.start,
  endTimestamp: session.end,
  userMatches: session.matches.map((match) => (match.game_id === LOL ? lolRecord : valorantRecord)(world, match)),
})
