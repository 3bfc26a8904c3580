import type { GolfHistoryRecord } from 'app/api/records/golf'
import type { ValorantMatchHistoryRecord } from 'app/api/records/match-stats'
import { playGolf } from '../world/matches/golf'
import { GOLF, LOL, matchesOf, VALORANT } from '../world/matches/matches'
import { createRouter, pageOf } from './create-router'
import { golfFilters, golfHighlights, golfRound, golfRow } from './golf-record'
import { lolMatch, lolScoreboard } from './lol-record'
import { matchInPath, playerInPath } from './match-player'
import { actOf, valorantMatch, valorantScoreboard, valorantSummary, valorantTimeline } from './valorant-record'

const distinct = <T>(values: T[], key: (value: T) => string) => [
  ...new Map(values.map((value) => [key(value), value])).values(),
]

export const matchStats = createRouter()
  .get('/user/:userId/stats/val/match-history', (c) => {
    const userId = playerInPath(c)
    const matches = matchesOf(c.var.world, userId, VALORANT)
    const history = matches.map((match) => valorantMatch(c.var.world, match, userId))
    const gameModes = distinct(history, ({ gameMode }) => gameMode).map(({ gameMode }) => gameMode)
    const actNames = distinct(matches.map(actOf), ({ actName }) => actName)
    // "Escalation" is a mode that nobody plays any more: its filter finds nothing.
    return c.json<ValorantMatchHistoryRecord>({
      history,
      filters: { gameModes: [...gameModes, 'Escalation'], actNames },
    })
  })
  .get('/user/:userId/stats/val/match-history-summary', (c) => {
    const userId = playerInPath(c)
    return c.json(valorantSummary(c.var.world, matchesOf(c.var.world, userId, VALORANT), userId))
  })
  .get('/user/:userId/stats/val/match-scoreboard/:matchId', (c) => {
    const { match, userId } = matchInPath(c, VALORANT)
    return c.json(valorantScoreboard(c, match, userId))
  })
  .get('/user/:userId/stats/val/match-timeline/:matchId', (c) => {
    const { match, userId } = matchInPath(c, VALORANT)
    return c.json(valorantTimeline(c, match, userId))
  })

  .get('/user/:userId/stats/lol/match-history', (c) => {
    const userId = playerInPath(c)
    return c.json(matchesOf(c.var.world, userId, LOL).map((match) => lolMatch(c.var.world, match, userId)))
  })
  .get('/user/:userId/stats/lol/match-scoreboard/:matchId', (c) => {
    const { match, userId } = matchInPath(c, LOL)
    return c.json(lolScoreboard(c, match, userId))
  })

  .get('/user/:userId/stats/pga2k23/round-history', (c) => {
    const { world } = c.var
    const userId = playerInPath(c)
    const matches = matchesOf(world, userId, GOLF)
    const allows = (filter: string, value: number) => {
      const chosen = c.req.query(filter)
      return !chosen || chosen.split(',').includes(String(value))
    }
    const { gameModes, matchTypes } = golfFilters
    const fitting = matches.filter((match) => {
      const { mode, isRanked } = playGolf(world, match)
      return allows('gameModes', gameModes[mode]) && allows('matchTypes', matchTypes[isRanked ? 'Ranked' : 'Friendly'])
    })
    const { items, pagination } = pageOf(c, fitting)
    return c.json<GolfHistoryRecord>({
      highlightsTitle: '',
      highlights: golfHighlights(world, matches, userId),
      filters: golfFilters,
      history: items.map((match) => golfRow(world, match, userId)),
      pagination,
    })
  })
  .get('/user/:userId/stats/pga2k23/round-details/:matchId', (c) => {
    const { match, userId } = matchInPath(c, GOLF)
    return c.json(golfRound(c, match, userId))
  })
