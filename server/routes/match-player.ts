import type { Context } from 'hono'
import { type Match, matches } from '../world/matches/matches'
import type { Player } from '../world/matches/teams'
import { people } from '../world/people'
import { maySee } from '../world/privacy'
import { type AppEnv, found, refuse } from './create-router'

/** The player in the path, if the signed-in user may see their statistics. */
export const playerInPath = (c: Context<AppEnv>) => playerSeenBy(c, c.req.param('userId'))

function playerSeenBy(c: Context<AppEnv>, userId: unknown) {
  const { id } = found(people(c.var.world).get(String(userId)))
  if (!maySee(c.var.world, c.var.me.id, id, 'game-stats')) throw refuse(403, 'NotAuthorized')
  return id
}

export const matchInPath = (c: Context<AppEnv>, game: string) =>
  matchSeenBy(c, { game_id: game, user_id: c.req.param('userId'), match_stats_id: c.req.param('matchId') })

/** A player's match, if the signed-in user may see it. */
export function matchSeenBy(
  c: Context<AppEnv>,
  { game_id, user_id, match_stats_id }: { game_id?: unknown; user_id?: unknown; match_stats_id?: unknown },
): { match: Match; userId: string } {
  const userId = playerSeenBy(c, user_id)
  const match = found(matches(c.var.world).get(String(match_stats_id)))
  if (match.game_id !== game_id || !match.people.includes(userId)) throw refuse(404, 'NotFound')
  return { match, userId }
}

/** Identifies a player in Tolva if they allow it. The player whose statistics are shown is known anyway. */
export function identityOf(
  { var: { world, me } }: Context<AppEnv>,
  { person = '', gameName }: Pick<Player, 'person' | 'gameName'>,
  userId: string,
) {
  const isOpen = person && maySee(world, me.id, person, 'in-game-name')
  const known = isOpen || person === userId ? people(world).get(person) : undefined
  return {
    user_id: known?.id ?? null,
    username: known?.username ?? null,
    picture: known?.profilePicUrl ?? null,
    gameName: known && !isOpen ? known.username : gameName,
  }
}
