import { isDeepStrictEqual } from 'node:util'
import { LONGEST } from 'app/api/records/limits'
import type { Context } from 'hono'
import { communities, permissionsIn, timeoutOf } from '../world/communities'
import { tellOfGroupPost } from '../world/group-news'
import { mayInGroup } from '../world/groups'
import { findOutsideMedia } from '../world/outside-media'
import { tellFollowers } from '../world/post-news'
import { askAgain, removeUserTag, setTags } from '../world/post-tags'
import { addPost, type Post, removePost } from '../world/posts'
import { HOUR, limit } from '../world/rate-limits'
import { isSilenced } from '../world/rights'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { sharedMatch } from './drawn/match-card'
import { eventSeenBy } from './events'
import { keepUpload } from './keep-upload'
import { matchSeenBy } from './match-player'
import { postRecord } from './post-record'
import { postInPath } from './posts'
import { anything, file, flag, listOf, optional, readBody, readWhole, record, text } from './read-body'
import { readWords } from './read-words'

type Asked = Context<AppEnv>

const tags = optional(listOf(text))
const flags = { commenting_disabled: optional(flag), is_public: optional(flag) }
const words = { text: anything, text_entities: anything }
const link = { url: optional(text) }
/** Each kind of post needs only some of these fields. */
const draft = record({
  ...words,
  ...flags,
  ...link,
  file: (given) => (given ? file(given) : undefined),
  event_id: optional(text),
  user_id: optional(text),
  game_id: optional(text),
  match_stats_id: optional(text),
})
type Draft = ReturnType<typeof draft>

function checkPermission({ var: { world, me } }: Asked, communityId: string, permission: string) {
  const community = found(communities(world).get(communityId))
  if (!permissionsIn(community, me.id).includes(permission)) throw refuse(403, 'NotAuthorized')
}

/** The post in the path, for its author and for those who post for its community. */
function ownInPath(c: Asked) {
  const post = postInPath(c)
  if (post.user_id === c.var.me.id) return post
  if (!post.community_id) throw refuse(403, 'NotAuthorized')
  checkPermission(c, post.community_id, 'post_for_community')
  return post
}

/** Authors may always delete a post made for a community, but change it only while they may post for that community. */
function editableInPath(c: Asked) {
  const post = ownInPath(c)
  if (post.community_id) checkPermission(c, post.community_id, 'post_for_community')
  return post
}

/** Refuses to tag communities in which the author is timed out: silently dropped tags would go unnoticed. */
function checkTimeouts({ var: { world } }: Asked, { tags, user_id }: Post, chosen: string[] = []) {
  const isForbidden = (id: string) => {
    const community = communities(world).get(id)
    return community && timeoutOf(community, user_id) && !tags?.communities?.some((tag) => tag.id === id)
  }
  if (chosen.some(isForbidden)) throw refuse(403, 'TIMED_OUT')
}

/** Changes the text. This must not bypass a time-out or ban in communities that show the post, nor their moderators. */
function rewrite(c: Asked, post: Post, words: Pick<Post, 'text' | 'text_entities'>) {
  const { world, me } = c.var
  if (isDeepStrictEqual(words, { text: post.text, text_entities: post.text_entities ?? [] })) return
  if (isSilenced(world, me.id, 'user-media', post.id)) throw refuse(403, 'TIMED_OUT')
  Object.assign(post, words)
  askAgain(world, post)
}

function wordsOf({ var: { world } }: Asked, given: Pick<Draft, 'text' | 'text_entities'>, before?: Post) {
  const { text, text_entities } = readWords(world, given, before, LONGEST.post)
  return { text: text || null, text_entities }
}

async function readFile({ var: { world } }: Asked, { file: sent }: Draft): Promise<Partial<Post>> {
  if (!sent) return {}
  const { size, isVideo, url } = await keepUpload(world, sent)
  return {
    type: isVideo ? 'video' : 'image',
    media_url: url,
    width_original: size?.width ?? null,
    height_original: size?.height ?? null,
  }
}

function readLink({ var: { world } }: Asked, { url }: Draft): Partial<Post> {
  if (!url) return {}
  const media = findOutsideMedia(world, url)
  if (!media) throw refuse(400, 'BadRequest')
  return media.post
}

const readEvent = (c: Asked, { event_id }: Draft): Partial<Post> => ({
  type: 'event-share',
  eventShare: eventSeenBy(c, event_id),
})

const readMatch = (c: Asked, draft: Draft): Partial<Post> => sharedMatch(c.var.world, matchSeenBy(c, draft))

/** Limited, since Home shows everybody's newest posts. */
const newPosts = limit(30, HOUR)

/** Counts a post before it is made: otherwise hundreds could pass at once. Refused posts don't count. */
async function countPost({ var: { world, me } }: Asked, make: () => Promise<Post>) {
  if (newPosts.isReached(world, me.id)) throw refuse(429, 'TOO_MANY_POSTS')
  newPosts.add(world, me.id)
  try {
    return await make()
  } catch (error) {
    newPosts.takeBack(world, me.id)
    throw error
  }
}

/** Creates a post. `readShared` reads what it shares. */
const create = (readShared: (c: Asked, draft: Draft) => Partial<Post>) => async (c: Asked) => {
  const { world, me } = c.var
  const community_id = c.req.param('communityId') ?? null
  if (community_id) checkPermission(c, community_id, 'post_for_community')
  const group_id = c.req.param('groupId') ?? null
  if (group_id && !mayInGroup(world, group_id, me.id, 'post_to_group')) throw refuse(403, 'NotAuthorized')
  const post = await countPost(c, async () => {
    const given = await readWhole(c, draft)
    const text = wordsOf(c, given)
    const content = { ...readShared(c, given), ...(await readFile(c, given)) }
    if (!text.text && !content.type) throw refuse(400, 'BadRequest')
    return addPost(world, {
      ...text,
      ...content,
      user_id: me.id,
      community_id,
      group_id,
      isByCommunity: Boolean(community_id),
      commenting_disabled: Number(given.commenting_disabled ?? false),
      is_public: Number(given.is_public ?? false),
    })
  })
  if (group_id) tellOfGroupPost(world, post)
  else tellFollowers(world, post)
  return c.json(postRecord(world, post, me))
}

export const postWriting = createRouter()

for (const place of ['/user-media', '/communities/:communityId/media', '/groups/:groupId/media']) {
  postWriting
    .post(place, create(readLink))
    .post(`${place}/youtube`, create(readLink))
    .post(`${place}/twitch-clips`, create(readLink))
    .post(`${place}/event-share`, create(readEvent))
    .post(`${place}/match-details`, create(readMatch))
}

postWriting
  .post('/user-media/url/validate', async (c) => {
    const { url } = await readBody(c, link)
    const media = findOutsideMedia(c.var.world, url)
    if (!media) throw refuse(400, 'BadRequest')
    const { type, videoUrl, imageUrl } = media
    return c.json({ type, videoUrl, imageUrl })
  })

  .patch('/user-media/:id', async (c) => {
    const post = editableInPath(c)
    const changes = await readBody(c, { ...words, ...flags })
    if (changes.text !== undefined) rewrite(c, post, wordsOf(c, changes, post))
    for (const name of ['commenting_disabled', 'is_public'] as const) post[name] = Number(changes[name] ?? post[name])
    post.updated_at = Date.now()
    return c.json(postRecord(c.var.world, post, c.var.me))
  })

  .delete('/user-media/:id', (c) => {
    const { group_id } = postInPath(c)
    const isManaged = group_id && mayInGroup(c.var.world, group_id, c.var.me.id, 'manage_group')
    const post = isManaged ? postInPath(c) : ownInPath(c)
    removePost(c.var.world, post)
    return c.json({})
  })

  .post('/user-media/:id/tags', async (c) => {
    const given = await readBody(c, { users: tags, games: tags, communities: tags, events: tags })
    const post = editableInPath(c)
    checkTimeouts(c, post, given.communities)
    setTags(c.var.world, post, given)
    return c.json({})
  })
  .delete('/user-media/:id/user-tag', (c) => {
    removeUserTag(postInPath(c), c.var.me.id)
    return c.json({})
  })
