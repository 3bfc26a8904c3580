import type { HomeFeedRecord } from 'app/api/records/home-feed'
import type { Context } from 'hono'
import { isBlockedBetween } from '../world/blocks'
import { communitiesOf } from '../world/communities'
import { areFriends } from '../world/friendships'
import { homeTiles } from '../world/home-tiles'
import { lobbies } from '../world/lobbies'
import { postsFor } from '../world/posts'
import { viewsOf } from '../world/views'
import { type AppEnv, createRouter, pageOf } from './create-router'
import { lobbyRecord } from './lobby-record'
import { postRecord } from './post-record'

/** Posts that come with the feed itself; the pages after it hold the others. */
const FIRST = 3

const records = ({ var: { world, me } }: Context<AppEnv>) =>
  postsFor(world, me.id).map((post) => () => postRecord(world, post, me))

export const homeFeed = createRouter()
  .get('/home-feed', (c) => {
    const { world, me } = c.var
    const withFriends = [...lobbies(world).values()].filter(({ members }) => {
      const others = [...members]
      return (
        !members.has(me.id) &&
        others.some((other) => areFriends(world, me.id, other)) &&
        !others.some((other) => isBlockedBetween(world, me.id, other))
      )
    })
    const { featured, patchNotes, content } = homeTiles(world)
    const newest = records(c).slice(0, FIRST)
    const posts = newest.map((record) => record())
    const isNewHere = !communitiesOf(world, me.id).length
    return c.json<HomeFeedRecord>({
      featured,
      patchNotes,
      friendActivity: withFriends.map((lobby) => lobbyRecord(world, lobby)),
      content: isNewHere ? [...content, ...posts] : [...posts, ...content],
    })
  })

  .get('/home-feed-more', (c) => {
    const { items } = pageOf(c, records(c).slice(FIRST))
    return c.json<HomeFeedRecord>({ content: items.map((record) => record()) })
  })

  .post('/user-viewed-content/:type/:id', (c) => {
    const { type, id } = c.req.param()
    viewsOf(c.var.world, c.var.me).add(`${type} ${id}`)
    return c.json({})
  })
