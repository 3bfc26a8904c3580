import type { TestUserRecord } from 'app/api/records/account'
import { participants } from '../world/event-entries'
import { events } from '../world/events'
import { listedPeople, type Person, people } from '../world/people'
import { replaceSession, signInAs, signInInstead } from '../world/sessions'
import { createRouter, found, refuse, sessionOf } from './create-router'

const testUser = ({ id, username, profilePicUrl }: Person): TestUserRecord => ({ user_id: id, username, profilePicUrl })

export const admin = createRouter()
  .post('/admin/login-as/:id', (c) => {
    const { world, me } = c.var
    if (!me.admin) throw refuse(403, 'NotAuthorized')
    const person = found(people(world).get(c.req.param('id')))
    if (person !== me) return c.json(signInInstead(world, sessionOf(c), person))
    const signedIn = signInAs(world, me)
    replaceSession(world, sessionOf(c), signedIn.token)
    return c.json(signedIn)
  })

  .get('/test-users', (c) => {
    if (!c.var.me.admin) throw refuse(403, 'NotAuthorized')
    return c.json(listedPeople(c.var.world).map(testUser))
  })
  .get('/test-events', (c) => {
    if (!c.var.me.admin) throw refuse(403, 'NotAuthorized')
    return c.json([...events(c.var.world).values()].map(({ id, name }) => ({ id, name })))
  })
  .get('/events/:id/users', (c) => {
    const { world, me } = c.var
    if (!me.admin) throw refuse(403, 'NotAuthorized')
    const { id } = found(events(world).get(c.req.param('id')))
    return c.json([...participants.of(world, id)].flatMap((one) => people(world).get(one) ?? []).map(testUser))
  })
