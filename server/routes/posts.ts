import type { MediaPage } from 'app/api/records/posts'
import type { Context } from 'hono'
import { posts as allPosts, canSee, type Post, postsFor } from '../world/posts'
import { maySee } from '../world/privacy'
import { type AppEnv, createRouter, found, pageOf, refuse } from './create-router'
import { postRecord } from './post-record'

/** The post in the path, for those who may see it. */
export function postInPath(c: Context<AppEnv>) {
  const post = found(allPosts(c.var.world).get(c.req.param('id') ?? ''))
  if (post.archived || !canSee(c.var.world, post, c.var.me.id)) throw refuse(404, 'NotFound')
  return post
}

function page(c: Context<AppEnv>, fits: (post: Post) => boolean): MediaPage {
  const { world, me } = c.var
  const { items, pagination } = pageOf(c, postsFor(world, me.id, fits))
  return { media: items.map((post) => postRecord(world, post, me)), pagination }
}

/** Moderators have approved that the community shows the post. */
const isTagged = ({ tags }: Post, communityId: string) =>
  tags?.communities?.some(({ id, approvalSate }) => id === communityId && approvalSate === 'approved') ?? false

export const posts = createRouter()
  .get('/user-media/:id', (c) => c.json(postRecord(c.var.world, postInPath(c), c.var.me)))

  .get('/user/:id/media', (c) => {
    const id = c.req.param('id')
    const isOpen = maySee(c.var.world, c.var.me.id, id, 'profile')
    return c.json(page(c, (post) => isOpen && post.user_id === id && !post.isByCommunity && !post.group_id))
  })
  .get('/communities/:id/media', (c) => {
    const id = c.req.param('id')
    return c.json(page(c, (post) => post.community_id === id || isTagged(post, id)))
  })
