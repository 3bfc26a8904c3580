import type { Context } from 'hono'
import { eventsFor, hasEnded, hasStarted, type StoredEvent } from '../world/events'
import { openedInPath } from './communities'
import { type AppEnv, createRouter, pageOf } from './create-router'
import { eventRecord } from './event-record'

const states = {
  unpublished: ({ published }: StoredEvent) => !published,
  upcoming: (event: StoredEvent) => !!event.published && !hasStarted(event),
  ongoing: (event: StoredEvent) => !!event.published && hasStarted(event) && !hasEnded(event),
  past: (event: StoredEvent) => !!event.published && hasEnded(event),
}

/** The community's events, in the order of their start. */
function eventsOf(c: Context<AppEnv>, fits: (event: StoredEvent) => boolean = () => true) {
  const { world, me } = c.var
  const community = openedInPath(c)
  return eventsFor(world, me.id, (event) => event.community_id === community.id && fits(event)).map((event) =>
    eventRecord(world, event, me),
  )
}

export const communityEvents = createRouter().get('/communities/:id/events', (c) => {
  const { specialEvent } = openedInPath(c)
  return c.json(eventsOf(c, ({ id }) => !c.req.query('featured') || id === specialEvent))
})

for (const [state, fits] of Object.entries(states))
  communityEvents.get(`/communities/:id/${state}-events`, (c) => {
    const all = eventsOf(c, fits)
    const { items, pagination } = pageOf(c, state === 'past' ? all.reverse() : all)
    return c.json({ events: items, pagination })
  })
