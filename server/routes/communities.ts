import type { CommunityUserRecord } from 'app/api/records/communities'
import type { Context } from 'hono'
import { ageStatus } from '../world/age-checks'
import { isBlockedBetween } from '../world/blocks'
import { communitiesOf, communities as everyCommunity, permissionsIn } from '../world/communities'
import { people } from '../world/people'
import { maySee } from '../world/privacy'
import { achievementsOf, actionButtonsOf, spotlightOf } from './community-page'
import { communityRecord } from './community-record'
import { type AppEnv, createRouter, found, refuse } from './create-router'

export const communityInPath = (c: Context<AppEnv>) =>
  found(everyCommunity(c.var.world).get(c.req.param('communityId') ?? c.req.param('id') ?? ''))

/** The community in the path, for those who have the permission there. */
export function communityFor(c: Context<AppEnv>, permission: string) {
  const community = communityInPath(c)
  if (!permissionsIn(community, c.var.me.id).includes(permission)) throw refuse(403, 'NotAuthorized')
  return community
}

/** The community in the path, for those who may see its content. */
export const openedInPath = (c: Context<AppEnv>) => communityFor(c, 'view_community')

export const communities = createRouter()
  .get('/communities', (c) => {
    const { world, me } = c.var
    const { community_ids, game_id } = c.req.query()
    const all = everyCommunity(world)
    const asked = community_ids
      ? community_ids.split(',').flatMap((id) => all.get(id) ?? [])
      : [...all.values()].filter(({ games }) => game_id && games.includes(game_id))
    return c.json(asked.map((community) => communityRecord(world, community, me)))
  })
  .get('/users/:id/communities', (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    if (!maySee(world, me.id, id, 'profile')) return c.json([])
    return c.json(communitiesOf(world, id).map((community) => communityRecord(world, community, me)))
  })

  .get('/communities/:id', (c) => c.json(communityRecord(c.var.world, communityInPath(c), c.var.me)))
  .get('/communities/:id/permissions', (c) => c.json(permissionsIn(communityInPath(c), c.var.me.id)))
  .get('/communities/:id/age-verification-status', (c) =>
    c.json({ status: ageStatus(c.var.world, c.var.me.id, communityInPath(c).minimumAge) }),
  )
  .get('/communities/:id/rules', (c) => {
    const community = communityInPath(c)
    const withDrafts =
      Number(c.req.query('includeUnpublished')) && permissionsIn(community, c.var.me.id).includes('manage_community')
    return c.json(community.rules.filter(({ published }) => published || withDrafts))
  })

  .get('/communities/:id/users', (c) => {
    const asked = c.req.query('q')?.toLowerCase() ?? ''
    const { world, me } = c.var
    const community = openedInPath(c)
    const isModerator = permissionsIn(community, me.id).includes('mod_community')
    const members = [...community.members.keys()].flatMap((id) => people(world).get(id) ?? [])
    return c.json(
      members
        .filter(
          ({ id, username }) =>
            username.toLowerCase().includes(asked) && (isModerator || !isBlockedBetween(world, me.id, id)),
        )
        .map(
          ({ id, username, profilePicUrl }): CommunityUserRecord => ({
            user_id: id,
            username,
            profilePicUrl: profilePicUrl ?? '',
          }),
        ),
    )
  })

  .get('/communities/:id/action-buttons', (c) => c.json(actionButtonsOf(c.var.world, communityInPath(c), c.var.me)))
  .get('/communities/:id/achievements', (c) => c.json(achievementsOf(c.var.world, communityInPath(c))))
  .get('/communities/:id/spotlight-users', (c) => c.json(spotlightOf(c.var.world, communityInPath(c), c.var.me)))
