import { blockPerson } from '../world/block-person'
import { blockedBy, setBlocked } from '../world/blocks'
import { people } from '../world/people'
import { createRouter, found, refuse } from './create-router'

export const blocks = createRouter()
  .get('/user-block', (c) => {
    const { world, me } = c.var
    const blocked = [...blockedBy(world, me.id)].flatMap((id) => people(world).get(id) ?? [])
    return c.json(blocked.map(({ id, username, profilePicUrl }) => ({ id, username, profilePicUrl })))
  })

  .post('/user/:id/block', (c) => {
    const { world, me } = c.var
    const { id } = found(people(world).get(c.req.param('id')))
    if (id === me.id) throw refuse(400, 'BadRequest')
    blockPerson(world, me.id, id)
    return c.json({})
  })

  .delete('/user/:id/block', (c) => {
    setBlocked(c.var.world, c.var.me.id, c.req.param('id'), false)
    return c.json({})
  })
