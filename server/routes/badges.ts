import { badgesOf, displayBadges } from '../world/badges'
import { maySee } from '../world/privacy'
import { createRouter, refuse } from './create-router'
import { listOf, readBody, text } from './read-body'

export const badges = createRouter()
  .get('/user-badges', (c) => c.json(badgesOf(c.var.world, c.var.me.id)))
  .get('/user-badges/:id', (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    return c.json(maySee(world, me.id, id, 'profile') ? badgesOf(world, id) : [])
  })

  .post('/user-badges/order', async (c) => {
    const { world, me } = c.var
    const { order } = await readBody(c, { order: listOf(text) })
    const own = badgesOf(world, me.id).map(({ id }) => id)
    if (!order.every((id) => own.includes(id))) throw refuse(400, 'BadRequest')
    displayBadges(world, me.id, order)
    return c.json({})
  })
