import type { ApplauseListRecord } from 'app/api/records/posts'
import { applauseFor, countApplause } from '../world/applause'
import { areApart } from '../world/blocks'
import { tellOfApplause } from '../world/post-news'
import { createRouter, refuse } from './create-router'
import { relate } from './related-person'

export const applause = createRouter()
  .post('/applause/:type/:id', async (c) => {
    const { applause } = await c.req.json()
    if (!Number.isInteger(applause) || applause < 1) throw refuse(400, 'BadRequest')
    const { world, me } = c.var
    const { type, id } = c.req.param()
    const given = applauseFor(world, type, id)
    if (!given.has(me)) tellOfApplause(world, type, id, me.id)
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
    const { world, me } = c.var
    const users = [...given]
      .filter(([person]) => !areApart(world, me.id, person.id))
      .map(([person, count]) => ({ ...relate(c, person), count }))
    return c.json<ApplauseListRecord>({ ...countApplause(given, me), users })
  })
