import { mutedBy, setMuted } from '../world/mutes'
import { createRouter } from './create-router'

export const mutes = createRouter()
  .get('/mute-notifications/:type?', (c) => {
    const muted = mutedBy(c.var.world, c.var.me)
    const type = c.req.param('type')
    return c.json(type ? { [type]: muted[type] ?? [] } : muted)
  })

  .post('/mute-notifications/:type/:id', (c) => {
    setMuted(c.var.world, c.var.me, c.req.param('type'), c.req.param('id'), true)
    return c.json({})
  })

  .delete('/mute-notifications/:type/:id', (c) => {
    setMuted(c.var.world, c.var.me, c.req.param('type'), c.req.param('id'), false)
    return c.json({})
  })
