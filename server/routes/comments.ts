import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { Context } from 'hono'
import { keyOf } from '../answer-once'
import { activities } from '../world/activities'
import { tellAboutComment } from '../world/comment-news'
import { addComment, comments as allComments, type Comment, commentsFor, removeComment } from '../world/comments'
import { communities, permissionsIn } from '../world/communities'
import { posts } from '../world/posts'
import { isSilenced, mayReact } from '../world/rights'
import { canSeeObject } from '../world/visible-objects'
import { commentRecord } from './comment-record'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { anything, readBody } from './read-body'
import { readWords } from './read-words'

export const comments = createRouter()
  .get('/comments/:type/:id', (c) => {
    const { type, id } = inPath(c)
    const all = commentsFor(c.var.world, c.var.me.id, type, id)
    return c.json(all.filter((one) => type === 'user-comment' || !one.parent_comment_id).map((one) => toRecord(c, one)))
  })

  .post('/comments/:type/:id', async (c) => {
    const { world, me } = c.var
    const { type, id, answered, object_type, object_id } = inPath(c)
    refuseUnlessAllowed(c, type, id)
    if ((posts(world).get(object_id) ?? activities(world).get(object_id))?.commenting_disabled)
      throw refuse(403, 'NotAuthorized')
    const community_id = c.req.query('asCommunityId') ?? null
    if (community_id && !mayWriteFor(c, community_id)) throw refuse(403, 'NotAuthorized')

    const comment = addComment(world, {
      object_type,
      object_id,
      ...(await readComment(c)),
      key: keyOf(c),
      user_id: me.id,
      community_id,
      parent_comment_id: answered ? (answered.parent_comment_id ?? answered.id) : null,
    })
    tellAboutComment(world, comment, answered)
    return c.json(toRecord(c, comment))
  })

  .patch('/comments/:id', async (c) => {
    const comment = ownInPath(c)
    if (comment.community_id && !mayWriteFor(c, comment.community_id)) throw refuse(403, 'NotAuthorized')
    refuseUnlessAllowed(c, comment.object_type, comment.object_id)
    Object.assign(comment, await readComment(c, comment))
    return c.json(toRecord(c, comment))
  })

  .delete('/comments/:id', (c) => {
    removeComment(c.var.world, ownInPath(c))
    return c.json({})
  })

/** The object in the path and the subject of its thread, if the user may see them. */
function inPath(c: Context<AppEnv>) {
  const { world, me } = c.var
  const { type, id } = c.req.param() as { type: ObjectType; id: string }
  if (!Object.values(ObjectTypes).includes(type)) throw refuse(400, 'BadRequest')
  const answered = type === 'user-comment' ? found(allComments(world).get(id)) : undefined
  const { object_type, object_id } = answered ?? { object_type: type, object_id: id }
  if (answered?.archived || !canSeeObject(world, type, id, me.id)) throw refuse(404, 'NotFound')
  return { type, id, answered, object_type, object_id }
}

function refuseUnlessAllowed({ var: { world, me } }: Context<AppEnv>, type: ObjectType, id: string) {
  if (isSilenced(world, me.id, type, id)) throw refuse(403, 'TIMED_OUT')
  if (!mayReact(world, me.id, type, id, 'comment')) throw refuse(403, 'MEMBERS_ONLY')
}

function mayWriteFor({ var: { world, me } }: Context<AppEnv>, id: string) {
  const community = communities(world).get(id)
  return community ? permissionsIn(community, me.id).includes('post_for_community') : false
}

/** The comment in the path, for its author and for those who write for its community. */
function ownInPath(c: Context<AppEnv>) {
  const comment = found(allComments(c.var.world).get(c.req.param('id') ?? ''))
  if (comment.archived) throw refuse(404, 'NotFound')
  const isOwn = comment.user_id === c.var.me.id || (comment.community_id && mayWriteFor(c, comment.community_id))
  if (!isOwn) throw refuse(403, 'NotAuthorized')
  return comment
}

async function readComment(c: Context<AppEnv>, before?: Comment) {
  const given = await readBody(c, { comment: anything, text_entities: anything })
  const { text, text_entities } = readWords(
    c.var.world,
    { ...given, text: given.comment },
    before && { ...before, text: before.comment },
  )
  if (!text.trim()) throw refuse(400, 'BadRequest')
  return { comment: text, text_entities }
}

const toRecord = ({ var: { world, me } }: Context<AppEnv>, comment: Comment) => commentRecord(world, comment, me)
