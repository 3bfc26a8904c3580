import type { ServerDrivenNode, TolvaNode } from 'app/api/records/server-driven-ui'
import { games } from '../../world/games'
import { GOLF, type Match } from '../../world/matches/matches'
import { people } from '../../world/people'
import type { World } from '../../world/world'
import { column, row, words } from './nodes'
import { colorOf, outcomeOf, resultOf } from './outcome'

/** The card of a match that was shared. */
export function matchCard(world: World, match: Match, userId: string): TolvaNode {
  const outcome = outcomeOf(world, match, userId)
  const isGolf = match.game_id === GOLF
  const game = games(world).find(({ id }) => id === match.game_id)
  const labelled = (label: string, value: string) =>
    row([
      words(label, { color: '#FFFFFF99', containerStyle: { width: 48, justifyContent: 'flex-start' } }),
      words(value),
    ])
  return {
    type: 'tolva-view',
    alignItems: 'center',
    style: { borderRadius: 10, overflow: 'hidden', padding: 16, paddingLeft: 22, backgroundColor: '#1B2436' },
    children: [
      {
        type: 'tolva-view',
        style: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.35 },
        children: [
          {
            type: 'tolva-image',
            imageUrl: outcome.picture,
            resizeMode: 'cover',
            style: { width: '100%', height: '100%' },
          },
        ],
      },
      {
        type: 'tolva-view',
        style: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 8, backgroundColor: colorOf(outcome) },
      },
      column(
        [
          {
            type: 'tolva-view',
            alignItems: 'center',
            style: { gap: 10 },
            children: [
              { type: 'tolva-image', imageUrl: game?.img_src, size: 36, style: { borderRadius: 8 } },
              column(
                [
                  words(people(world).get(userId)?.username ?? '', { fontPreset: 'SUBBODY_BOLD' }),
                  words(game?.name ?? ''),
                ],
                { flexShrink: 1, alignItems: 'flex-start' },
              ),
            ],
          },
          {
            type: 'tolva-view',
            alignItems: 'center',
            style: { gap: 10 },
            children: [
              {
                type: 'tolva-image',
                imageUrl: outcome.face,
                accessibilityLabel: outcome.hero,
                size: 44,
                style: { borderRadius: 6 },
              },
              column(
                [
                  { ...words('', { numberOfLines: 2 }), timestamp: match.playedAt, timestampFormat: 'MMM D, h:mm A' },
                  labelled(isGolf ? 'Course' : 'Map', outcome.place),
                  labelled(isGolf ? 'Strokes' : 'K/D/A', outcome.line),
                ],
                { alignItems: 'flex-start', flexShrink: 1 },
              ),
            ],
          },
        ],
        { flex: 1, style: { gap: 12 } },
      ),
      column([words(resultOf(outcome), { fontPreset: 'HEADING_BOLD' }), words(outcome.mode)], { alignItems: 'center' }),
    ],
  }
}

/** The fields of a post or chat message that shares a match. */
export const sharedMatch = (world: World, { match, userId }: { match: Match; userId: string }) => ({
  type: 'match-details' as const,
  serverDrivenUI: matchCard(world, match, userId) as ServerDrivenNode,
  match_details_game_id: match.game_id,
  match_details_user_id: userId,
  match_details_match_stats_id: match.id,
})
