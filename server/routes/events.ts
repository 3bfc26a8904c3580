import { engagementOf } from '../world/engagement'
import { events as allEvents } from '../world/events'
import { createRouter, found } from './create-router'

export const events = createRouter()
  .get('/events/:id', (c) => {
    const { world, me } = c.var
    const event = found(allEvents(world).get(c.req.param('id')))
    return c.json({ ...event, engagementData: engagementOf(world, 'event', event.id, me) })
  })
  .get('/users/:id/current-events', (c) => c.json([...allEvents(c.var.world).values()]))
