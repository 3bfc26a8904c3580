import type { Context } from 'hono'
import { type Activity, activities as allActivities, canSeeActivity } from '../world/activities'
import { engagementOf } from '../world/engagement'
import { type AppEnv, createRouter, found, pageOf, refuse } from './create-router'
import { postRecord } from './post-record'
import { postsBy } from './posts'
import { flag, optional, readBody } from './read-body'

const isShown = ({ var: { world, me } }: Context<AppEnv>, activity: Activity) => canSeeActivity(world, activity, me.id)

function inPath(c: Context<AppEnv>) {
  const activity = found(allActivities(c.var.world).get(c.req.param('id') ?? ''))
  return found(isShown(c, activity) ? activity : undefined)
}

function ownInPath(c: Context<AppEnv>) {
  const activity = inPath(c)
  if (activity.user_id !== c.var.me.id) throw refuse(403, 'NotAuthorized')
  return activity
}

const toRecord = ({ var: { world, me } }: Context<AppEnv>, activity: Activity) => ({
  ...activity,
  engagementData: engagementOf(world, 'user-activity', activity.id, me),
})

export const activities = createRouter()
  .get('/users/:id/activity-feed', (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    const done = [...allActivities(world).values()].filter(
      (activity) => activity.user_id === id && isShown(c, activity),
    )
    const all = [...done, ...postsBy(c, id)].sort((a, b) => b.created_at - a.created_at)
    const { items, pagination } = pageOf(c, all)
    return c.json({
      feed: items.map((item) => ('json' in item ? toRecord(c, item) : postRecord(world, item, me))),
      pagination,
    })
  })
  .get('/user-activities/:id', (c) => c.json(toRecord(c, inPath(c))))
  .patch('/user-activities/:id', async (c) => {
    const activity = ownInPath(c)
    const changes = await readBody(c, { commenting_disabled: optional(flag), is_public: optional(flag) })
    for (const name of ['commenting_disabled', 'is_public'] as const)
      activity[name] = Number(changes[name] ?? activity[name])
    return c.json({})
  })
  .delete('/user-activities/:id', (c) => {
    allActivities(c.var.world).delete(ownInPath(c).id)
    return c.json({})
  })
