import { listedPeople, people } from '../world/people'
import { leaveForAnother, signInAs } from '../world/sessions'
import { createRouter, found, refuse, sessionOf } from './create-router'

export const admin = createRouter()
  .post('/admin/login-as/:id', (c) => {
    const { world, me } = c.var
    if (!me.admin) throw refuse(403, 'NotAuthorized')
    const person = found(people(world).get(c.req.param('id')))
    leaveForAnother(world, sessionOf(c))
    return c.json(signInAs(world, person))
  })

  .get('/test-users', (c) => {
    if (!c.var.me.admin) throw refuse(403, 'NotAuthorized')
    return c.json(listedPeople(c.var.world))
  })
