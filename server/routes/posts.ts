import type { MediaPage } from 'app/api/records/posts'
import type { Context } from 'hono'
import { posts as allPosts, canSee, type Post, postsFor } from '../world/posts'
import { type AppEnv, createRouter, found, pageOf, refuse } from './create-router'
import { postRecord } from './post-record'

/** Supported video sites, with a title for their clips. */
const sites = [
  { type: 'youtube', address: /^https?:\/\/(www\.youtube\.com\/watch\?v=|youtu\.be\/)[\w-]+/ },
  { type: 'twitch-clip', address: /^https?:\/\/(clips\.twitch\.tv|www\.twitch\.tv\/\w+\/clip)\/[\w-]+/ },
]

/** The post in the path, for those who may see it. */
function inPath(c: Context<AppEnv>) {
  const post = found(allPosts(c.var.world).get(c.req.param('id') ?? ''))
  if (post.archived || !canSee(c.var.world, post, c.var.me.id)) throw refuse(404, 'NotFound')
  return post
}

function page(c: Context<AppEnv>, fits: (post: Post) => boolean): MediaPage {
  const { world, me } = c.var
  const { items, pagination } = pageOf(c, postsFor(world, me.id, fits))
  return { media: items.map((post) => postRecord(world, post, me)), pagination }
}

export const posts = createRouter()
  .post('/user-media/url/validate', async (c) => {
    const { url } = await c.req.json()
    const site = sites.find(({ address }) => address.test(url))
    if (!site) throw refuse(400, 'BadRequest')
    return c.json({ type: site.type, videoUrl: url, imageUrl: null })
  })

  .get('/user-media/:id', (c) => c.json(postRecord(c.var.world, inPath(c), c.var.me)))

  .get('/user/:id/media', (c) =>
    c.json(page(c, (post) => post.user_id === c.req.param('id') && !post.isByCommunity && !post.group_id)),
  )
  .get('/communities/:id/media', (c) => c.json(page(c, (post) => post.community_id === c.req.param('id'))))
