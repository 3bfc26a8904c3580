/** @jest-environment node */

import type { GolfHistoryRecord, GolfRoundRecord } from 'app/api/records/golf'
import type {
  LolMatchRecord,
  LolScoreboardRecord,
  ValorantMatchHistoryRecord,
  ValorantScoreboardRecord,
  ValorantTimelineRecord,
} from 'app/api/records/match-stats'
import { ask } from '../../routes/rights/ask'
import { people } from '../people'
import { sessions } from '../sessions'
import { World } from '../world'

const world = new World('http://localhost')
const ana = people(world).get('user-ana')
if (ana) sessions(world).set('ana', ana)

const get = async <T>(path: string): Promise<T> => JSON.parse((await ask(world, 'ana', `GET /user/${path}`)).text)

test('a shooter’s history, scoreboard and timeline agree, for both teams', async () => {
  const { history } = await get<ValorantMatchHistoryRecord>('user-ana/stats/val/match-history')
  expect(history).toHaveLength(200)
  for (const match of history.slice(0, 30)) {
    const { players = [] } = await get<ValorantScoreboardRecord>(`user-ana/stats/val/match-scoreboard/${match.matchId}`)
    const { timeline = [] } = await get<ValorantTimelineRecord>(`user-ana/stats/val/match-timeline/${match.matchId}`)
    const me = players.find(({ user_id }) => user_id === 'user-ana')
    expect(me?.scoreboard.kda).toBe(`${match.kills}/${match.deaths}/${match.assists}`)
    expect(me?.playerCard.win).toBe(match.win)
    expect((me?.scoreboard.avgScore ?? 0) * timeline.length).toBeCloseTo(match.score)
    expect(timeline.filter(({ roundOutcomeText }) => roundOutcomeText.startsWith('Won'))).toHaveLength(match.roundsWon)
    const events = timeline.flatMap(({ eventLog = [] }) => eventLog)
    expect(events.filter(({ gameName }) => gameName === me?.gameName)).toHaveLength(match.kills)

    const friend = players.find(({ user_id, scoreboard }) => user_id && user_id !== 'user-ana' && !scoreboard.usersTeam)
    if (!friend) continue
    const theirs = await get<ValorantMatchHistoryRecord>(`${friend.user_id}/stats/val/match-history`)
    const seenByThem = theirs.history.find(({ matchId }) => matchId === match.matchId)
    expect([seenByThem?.roundsWon, seenByThem?.roundsLost]).toEqual([match.roundsLost, match.roundsWon])
  }
})

test('a strategy game’s team totals match its players and the history', async () => {
  const history = await get<LolMatchRecord[]>('user-ana/stats/lol/match-history')
  for (const match of history) {
    const { players = [], scoreboardSectionHeaders = [] } = await get<LolScoreboardRecord>(
      `user-ana/stats/lol/match-scoreboard/${match.matchId}`,
    )
    const color = players.find(({ user_id }) => user_id === 'user-ana')?.scoreboard.teamColor
    for (const { teamColor, gold, teamKda } of scoreboardSectionHeaders) {
      const team = players.filter(({ scoreboard }) => scoreboard.teamColor === teamColor)
      expect(gold).toBe(team.reduce((sum, { playerCard }) => sum + playerCard.gold, 0))
      expect(Number.parseInt(teamKda, 10)).toBe(teamColor === color ? match.teamKills : match.enemyTeamKills)
    }
  }
})

test('golf scorecards add up, and match the round history', async () => {
  const { history = [] } = await get<GolfHistoryRecord>('user-ana/stats/pga2k23/round-history?limit=50')
  expect(history).toHaveLength(45)
  for (const { matchId, leftText, rightTextLabel } of history) {
    const { scoreboard } = await get<GolfRoundRecord>(`user-ana/stats/pga2k23/round-details/${matchId}`)
    const me = scoreboard?.scorecards.find(({ tolvaUserID }) => tolvaUserID === 'user-ana')
    expect(me?.displayPosition).toBe(leftText?.text)
    if (!me?.scores) continue // match play is not supported
    const strokes = Object.values(me.scores.holes).map(({ text }) => Number(text))
    const sum = (from: number, to: number) => strokes.slice(from, to).reduce((total, count) => total + count, 0)
    expect([me.scores.scoreOut, me.scores.scoreIn]).toEqual([String(sum(0, 9)), String(sum(9, 18))])
    expect(rightTextLabel?.text).toBe(`${sum(0, 18)} STROKES`)
  }
})
