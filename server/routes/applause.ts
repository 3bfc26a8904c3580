import { MOST_APPLAUSE } from 'app/api/records/limits'
import type { ObjectType } from 'app/api/records/object-types'
import type { ApplauseListRecord } from 'app/api/records/posts'
import type { Context } from 'hono'
import { applauseFor, countApplause } from '../world/applause'
import { isBlockedBetween } from '../world/blocks'
import { tellOfApplause } from '../world/post-news'
import { mayReact } from '../world/rights'
import { canSeeObject } from '../world/visible-objects'
import { type AppEnv, createRouter, refuse } from './create-router'
import { number, readBody } from './read-body'
import { relate } from './related-person'

/** The applause for the object in the path, if the user may see it. */
function givenInPath({ req, var: { world, me } }: Context<AppEnv>) {
  const { type, id } = req.param() as { type: ObjectType; id: string }
  if (!canSeeObject(world, type, id, me.id)) throw refuse(404, 'NotFound')
  return applauseFor(world, type, id)
}

export const applause = createRouter()
  .post('/applause/:type/:id', async (c) => {
    const { applause } = await readBody(c, { applause: number })
    if (!Number.isInteger(applause) || applause < 1) throw refuse(400, 'BadRequest')
    const { world, me } = c.var
    const { type, id } = c.req.param() as { type: ObjectType; id: string }
    const given = givenInPath(c)
    if (!mayReact(world, me.id, type, id, 'applause')) throw refuse(403, 'MEMBERS_ONLY')
    if (!given.has(me)) tellOfApplause(world, type, id, me.id)
    given.set(me, Math.min((given.get(me) ?? 0) + applause, MOST_APPLAUSE))
    return c.json(countApplause(given, me))
  })

  .delete('/applause/:type/:id', (c) => {
    const given = givenInPath(c)
    given.delete(c.var.me)
    return c.json(countApplause(given, c.var.me))
  })

  .get('/applause/:type/:id', (c) => {
    const given = givenInPath(c)
    const { world, me } = c.var
    const users = [...given]
      .filter(([person]) => !isBlockedBetween(world, me.id, person.id))
      .map(([person, count]) => ({ ...relate(c, person), count }))
    return c.json<ApplauseListRecord>({ ...countApplause(given, me), users })
  })
