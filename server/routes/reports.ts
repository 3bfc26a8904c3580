import { comments } from '../world/comments'
import { communities, letsLook } from '../world/communities'
import { people } from '../world/people'
import { posts } from '../world/posts'
import { addReport } from '../world/reports'
import { createRouter, found, refuse } from './create-router'
import { optional, readBody, text, textUpTo } from './read-body'

const reportable = { user: people, media: posts, comment: comments, community: communities }

/** For categories and ids. */
const word = textUpTo(100)
const payload = {
  category: word,
  sub_category: optional(word),
  message: optional(text),
  game_id: optional(word),
  community_id: optional(word),
  rule_id: optional(word),
}

export const reports = createRouter()

for (const type of ['user', 'media', 'comment', 'community'] as const) {
  reports.post(`/report-${type}/:id`, async (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    found<unknown>(reportable[type](world).get(id))
    const given = await readBody(c, payload)
    if (!given.category) throw refuse(400, 'BadRequest', 'A report needs a category.')
    if (given.community_id && !letsLook(world, given.community_id, me.id)) throw refuse(404, 'NotFound')
    addReport(world, { ...given, reporter_user_id: me.id, target: { type, id } })
    return c.json({})
  })
}
