import type { ReportPayload } from 'app/api/records/community-settings'
import { comments } from '../world/comments'
import { communities } from '../world/communities'
import { people } from '../world/people'
import { posts } from '../world/posts'
import { addReport } from '../world/reports'
import { createRouter, found, refuse } from './create-router'

const reportable = { user: people, media: posts, comment: comments, community: communities }

export const reports = createRouter()

for (const type of ['user', 'media', 'comment', 'community'] as const) {
  reports.post(`/report-${type}/:id`, async (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    found<unknown>(reportable[type](world).get(id))
    const payload: ReportPayload = await c.req.json()
    if (!payload.category) throw refuse(400, 'BadRequest', 'A report needs a category.')
    addReport(world, { ...payload, reporter_user_id: me.id, target: { type, id } })
    return c.json({})
  })
}
