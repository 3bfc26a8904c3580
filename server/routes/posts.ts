import type { MediaPage } from 'app/api/records/posts'
import type { Context } from 'hono'
import { letsLook } from '../world/communities'
import { posts as allPosts, canSee, isShownIn, type Post, postsFor } from '../world/posts'
import { maySee } from '../world/privacy'
import { type AppEnv, createRouter, found, pageOf, refuse } from './create-router'
import { postRecord } from './post-record'

/** The post in the path, for those who may see it. */
export function postInPath(c: Context<AppEnv>) {
  const post = found(allPosts(c.var.world).get(c.req.param('id') ?? ''))
  if (post.archived || !canSee(c.var.world, post, c.var.me.id)) throw refuse(404, 'NotFound')
  return post
}

/** What the user posted in their own name, outside groups. */
export function postsBy({ var: { world, me } }: Context<AppEnv>, id: string) {
  if (!maySee(world, me.id, id, 'profile')) return []
  return postsFor(world, me.id, (post) => post.user_id === id && !post.isByCommunity && !post.group_id)
}

function page(c: Context<AppEnv>, posts: Post[]): MediaPage {
  const { world, me } = c.var
  const { items, pagination } = pageOf(c, posts)
  return { media: items.map((post) => postRecord(world, post, me)), pagination }
}

export const posts = createRouter()
  .get('/user-media/:id', (c) => c.json(postRecord(c.var.world, postInPath(c), c.var.me)))

  .get('/user/:id/media', (c) => c.json(page(c, postsBy(c, c.req.param('id')))))
  .get('/communities/:id/media', (c) => {
    const id = c.req.param('id')
    const { world, me } = c.var
    return c.json(
      page(
        c,
        postsFor(world, me.id, (post) => isShownIn(post, id) && letsLook(world, id, me.id)),
      ),
    )
  })
