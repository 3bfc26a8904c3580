import type { Context } from 'hono'
import { communitiesOf, communities as everyCommunity, permissionsIn } from '../world/communities'
import { communityRecord } from './community-record'
import { type AppEnv, createRouter, found } from './create-router'

const inPath = (c: Context<AppEnv>) => found(everyCommunity(c.var.world).get(c.req.param('id') ?? ''))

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
  .get('/communities/:id', (c) => c.json(communityRecord(c.var.world, inPath(c), c.var.me)))
  .get('/communities/:id/permissions', (c) => c.json(permissionsIn(inPath(c), c.var.me.id)))
  .get('/users/:id/communities', (c) => {
    const { world, me } = c.var
    return c.json(communitiesOf(world, c.req.param('id')).map((community) => communityRecord(world, community, me)))
  })
