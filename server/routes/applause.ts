import type { ApplauseListRecord } from 'app/api/records/posts'
import { applauseFor, countApplause } from '../world/applause'
import { createRouter, refuse } from './create-router'
import { relate } from './related-person'

export const applause = createRouter()
  .post('/applause/:type/:id', async (c) => {
    const { applause } = await c.req.json()
    if (!Number.isInteger(applause) || applause < 1) throw refuse(400, 'BadRequest')
    const { world, me } = c.var
    const given = applauseFor(world, c.req.param('type'), c.req.param('id'))
    given.set(me, (given.get(me) ?? 0) + applause)
    return c.json(countApplause(given, me))
  })

  .delete('/applause/:type/:id', (c) => {
    const given = applauseFor(c.var.world, c.req.param('type'), c.req.param('id'))
    given.delete(c.var.me)
    return c.json(countApplause(given, c.var.me))
  })

  .get('/applause/:type/:id', (c) => {
    const given = applauseFor(c.var.world, c.req.param('type'), c.req.param('id'))
    const users = [...given].map(([person, count]) => ({ ...relate(c, person), count }))
    return c.json<ApplauseListRecord>({ ...countApplause(given, c.var.me), users })
  })
