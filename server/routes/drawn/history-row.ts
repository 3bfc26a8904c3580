import type { MatchHistoryRowRecord } from 'app/api/records/server-driven-ui'
import { darkened } from '../../pictures/picture-url'
import type { Match } from '../../world/matches/matches'
import type { World } from '../../world/world'
import { colorOf, outcomeOf, resultOf } from './outcome'

export function historyRow(world: World, match: Match, userId: string, rating?: number): MatchHistoryRowRecord {
  const outcome = outcomeOf(world, match, userId)
  return {
    matchId: match.id,
    timestamp: match.playedAt,
    backgroundImage: darkened(outcome.picture),
    backgroundColor: colorOf(outcome),
    images: outcome.face ? [{ imageUrl: outcome.face, accessibilityLabel: outcome.hero, size: 40 }] : [],
    leftText: { text: resultOf(outcome), numberOfLines: 1 },
    middleColumn: [
      { texts: [{ text: outcome.place }, { text: outcome.mode }], separator: { type: 'dot' } },
      { texts: [{ text: 'K / D / A', color: '#FFFFFF99' }, { text: outcome.line }] },
    ],
    ...(rating && outcome.mode === 'Premier'
      ? { rightComponent: { type: 'tolva-cs2-premier-rating-banner', rating } }
      : { rightText: { text: String(outcome.kills ?? '') }, rightTextLabel: { text: 'KILLS' } }),
  }
}
