import type {
  MatchFilters,
  MatchHistoryHighlightsRecord,
  MatchHistoryRowsRecord,
} from 'app/api/records/server-driven-ui'
import { pictureUrl } from '../pictures/picture-url'
import { COUNTER_STRIKE, LOL, matchesOf, VALORANT } from '../world/matches/matches'
import { maySee } from '../world/privacy'
import { createRouter, pageOf, refuse } from './create-router'
import { historyRow } from './drawn/history-row'
import { matchCard } from './drawn/match-card'
import { matchDocument } from './drawn/match-document'
import { outcomeOf, ratingsOf } from './drawn/outcome'
import { gamesWithStats, lolStats, statsCards, valorantStats } from './drawn/stats-cards'
import { matchInPath, playerInPath } from './match-player'
import { listOf, number, optional, record } from './read-body'

const offered = { result: { Win: 1, Loss: 2 }, mode: { Premier: 1, Casual: 2 } } satisfies MatchFilters

const filters = record({ result: optional(listOf(number)), mode: optional(listOf(number)) })

/** The chosen numbers come as JSON text. */
function readFilters(json = '{}') {
  try {
    return filters(JSON.parse(json))
  } catch {
    throw refuse(400, 'BadRequest')
  }
}

export const serverDrivenUI = createRouter()
  // Hidden statistics look like missing ones.
  .get('/user/:userId/stats', (c) => {
    const { world, me } = c.var
    const userId = c.req.param('userId')
    if (!maySee(world, me.id, userId, 'game-stats')) return c.json([])
    const played = gamesWithStats(world, userId).filter(({ id }) => matchesOf(world, userId, id).length)
    return c.json(
      played.flatMap(({ id, gamer_tag }) => {
        if (id === VALORANT) return valorantStats(world, userId, gamer_tag)
        return id === LOL ? lolStats(world, userId, gamer_tag) : []
      }),
    )
  })
  .get('/user/:userId/stats-ui', (c) => {
    const { world, me } = c.var
    const userId = c.req.param('userId')
    return c.json(maySee(world, me.id, userId, 'game-stats') ? statsCards(world, userId) : [])
  })

  .get('/server-driven-ui/:gameId/:userId/match-history-highlights', (c) => {
    const { world } = c.var
    const userId = playerInPath(c)
    const matches = matchesOf(world, userId, c.req.param('gameId'))
    const outcomes = matches.map((match) => outcomeOf(world, match, userId))
    const best = outcomes.toSorted((a, b) => (b.kills ?? 0) - (a.kills ?? 0))[0]
    if (!best) return c.json<MatchHistoryHighlightsRecord>({ highlights: [] })
    const won = outcomes.filter(({ isWon }) => isWon).length
    const ratings = [...ratingsOf(world, matches, userId).values()]
    return c.json<MatchHistoryHighlightsRecord>({
      titleTx: 'userMatchHistory.lastMatches',
      titleTxOptions: { count: String(matches.length) },
      highlights: [
        { titleText: 'Most kills', statText: String(best.kills), statLabelText: best.place },
        { titleText: 'Matches won', statText: String(won), statLabelText: `of ${matches.length}` },
        {
          titleText: 'Best map',
          statImageUrl: pictureUrl(world, 'events', `map-${best.place}`),
          statLabelText: best.place,
        },
        ...(c.req.param('gameId') === COUNTER_STRIKE
          ? [
              {
                titleText: 'Peak rating',
                middleComponent: { type: 'tolva-cs2-premier-rating-banner', rating: Math.max(...ratings) } as const,
                statLabelText: 'Premier',
              },
            ]
          : []),
      ],
    })
  })
  .get('/server-driven-ui/:gameId/:userId/match-history', (c) => {
    const { world } = c.var
    const userId = playerInPath(c)
    const matches = matchesOf(world, userId, c.req.param('gameId'))
    const ratings = ratingsOf(world, matches, userId)
    const { result, mode } = readFilters(c.req.query('filters'))
    const fitting = matches.filter((match) => {
      const outcome = outcomeOf(world, match, userId)
      const fits = (chosen: number[] | undefined, value: number | undefined) =>
        !chosen?.length || chosen.includes(value ?? 0)
      const name = outcome.mode as keyof typeof offered.mode
      return fits(result, outcome.isWon ? offered.result.Win : offered.result.Loss) && fits(mode, offered.mode[name])
    })
    const { items, pagination } = pageOf(c, fitting)
    return c.json<MatchHistoryRowsRecord>({
      filters: offered,
      filterTitleMap: { result: 'Result', mode: 'Mode' },
      rows: items.map((match) =>
        historyRow(world, match, userId, match.game_id === COUNTER_STRIKE ? ratings.get(match.id) : undefined),
      ),
      pagination,
    })
  })

  .get('/server-driven-ui/games/:gameId/:userId/match-details/:matchId', (c) => {
    const gameId = c.req.param('gameId')
    const { match, userId } = matchInPath(c, gameId)
    if (gameId !== COUNTER_STRIKE && gameId !== VALORANT) throw refuse(404, 'NotFound')
    const ratings = gameId === COUNTER_STRIKE && ratingsOf(c.var.world, matchesOf(c.var.world, userId, gameId), userId)
    return c.json(matchDocument(c, match, userId, ratings ? ratings.get(match.id) : undefined))
  })
  .get('/server-driven-ui/games/:gameId/:userId/match-details-post/:matchId', (c) => {
    const { match, userId } = matchInPath(c, c.req.param('gameId'))
    return c.json(matchCard(c.var.world, match, userId))
  })

  // For whoever tries the format out.
  .get('/server-driven-ui/testing', (c) => {
    const match = { id: 'testing', game_id: COUNTER_STRIKE, playedAt: Date.now(), people: [c.var.me.id] }
    return c.json(matchDocument(c, match, c.var.me.id, 16_969))
  })
