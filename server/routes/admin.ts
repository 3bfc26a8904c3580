import { listedPeople, people } from '../world/people'
import { signInAs } from '../world/sessions'
import { createRouter, found, refuse } from './create-router'

export const admin = createRouter()
  .post('/admin/login-as/:id', (c) => {
    if (!c.var.me.admin) throw refuse(403, 'NotAuthorized')
    return c.json(signInAs(c.var.world, found(people(c.var.world).get(c.req.param('id')))))
  })

  .get('/test-users', (c) => {
    if (!c.var.me.admin) throw refuse(403, 'NotAuthorized')
    return c.json(listedPeople(c.var.world))
  })
