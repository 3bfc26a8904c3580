import { ObjectTypes } from 'app/api/records/object-types'
import { mutedBy, setMuted } from '../world/mutes'
import { createRouter } from './create-router'
import { oneOf } from './read-body'

const kind = oneOf([...Object.values(ObjectTypes), 'user', 'community', 'game', 'direct-message-context'])

export const mutes = createRouter()
  .get('/mute-notifications/:type?', (c) => {
    const muted = mutedBy(c.var.world, c.var.me)
    if (!c.req.param('type')) return c.json(muted)
    const type = kind(c.req.param('type'))
    return c.json({ [type]: muted[type] ?? [] })
  })

  .post('/mute-notifications/:type/:id', (c) => {
    setMuted(c.var.world, c.var.me, kind(c.req.param('type')), c.req.param('id'), true)
    return c.json({})
  })

  .delete('/mute-notifications/:type/:id', (c) => {
    setMuted(c.var.world, c.var.me, kind(c.req.param('type')), c.req.param('id'), false)
    return c.json({})
  })
