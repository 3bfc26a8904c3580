import type { Context } from 'hono'
import { type Match, matches } from '../world/matches/matches'
import type { Player } from '../world/matches/teams'
import { people } from '../world/people'
import { maySee } from '../world/privacy'
import { type AppEnv, found, refuse } from './create-router'

/** Whose statistics the path names, for those whom they show them to. */
export function playerInPath(c: Context<AppEnv>) {
  const { id } = found(people(c.var.world).get(c.req.param('userId') ?? ''))
  if (!maySee(c.var.world, c.var.me.id, id, 'game-stats')) throw refuse(403, 'NotAuthorized')
  return id
}

export function matchInPath(c: Context<AppEnv>, game: string): { match: Match; userId: string } {
  const userId = playerInPath(c)
  const match = found(matches(c.var.world).get(c.req.param('matchId') ?? ''))
  if (match.game_id !== game || !match.people.includes(userId)) throw refuse(404, 'NotFound')
  return { match, userId }
}

/** Who a player is here, for those whom they let know. Whose statistics these are is known anyway. */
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
