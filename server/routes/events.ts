import type { Context } from 'hono'
import { participants, savers } from '../world/event-entries'
import {
  events as allEvents,
  eventsFor,
  finalizedAt,
  hasEnded,
  hasStarted,
  maySee,
  type StoredEvent,
} from '../world/events'
import { notificationsOf, notify } from '../world/notifications'
import { people } from '../world/people'
import { postsFor } from '../world/posts'
import { maySee as maySeePerson } from '../world/privacy'
import { type AppEnv, createRouter, found, pageOf, refuse } from './create-router'
import { eventRecord } from './event-record'
import { postRecord } from './post-record'
import { listOf, readBody, text } from './read-body'

type Asked = Context<AppEnv>

/** The maximum on the Events tab. The page behind it lists all. */
const MY_EVENTS = 10

export function eventSeenBy({ var: { world, me } }: Asked, id: unknown) {
  const event = found(allEvents(world).get(String(id)))
  if (!maySee(world, event, me.id)) throw refuse(404, 'NotFound')
  return event
}
export const eventInPath = (c: Asked) => eventSeenBy(c, c.req.param('id'))

const list = ({ var: { world, me } }: Asked, events: StoredEvent[]) =>
  events.map((event) => eventRecord(world, event, me))

/** The events that a person takes part in, as far as the signed-in user may see them. */
const joinedBy = ({ var: { world, me } }: Asked, person: string, fits?: (event: StoredEvent) => boolean) =>
  maySeePerson(world, me.id, person, 'profile')
    ? eventsFor(world, me.id, (event) => participants.has(world, event.id, person) && (fits?.(event) ?? true))
    : []

function myEvents(c: Asked) {
  const { world, me } = c.var
  const joined = joinedBy(c, me.id)
  return {
    upcoming: joined.filter((event) => !hasEnded(event)),
    saved: eventsFor(world, me.id, ({ id }) => savers.has(world, id, me.id)),
    past: joined.filter(hasEnded).reverse(),
  }
}

export const events = createRouter()
  .get('/events/:id', (c) => c.json(eventRecord(c.var.world, eventInPath(c), c.var.me)))

  .get('/events-browse', (c) => {
    const { world, me } = c.var
    const { upcoming, saved, past } = myEvents(c)
    const [myEventsTitle = '', mine = []] =
      Object.entries({ myEvents: upcoming, mySavedEvents: saved, myPastEvents: past }).find(([, all]) => all.length) ??
      []
    const open = eventsFor(world, me.id, (event) => Boolean(event.published) && !hasEnded(event))
    return c.json({
      userEvents: list(c, mine.slice(0, MY_EVENTS)),
      hasMoreUserEvents: mine.length > MY_EVENTS,
      myEventsTitle,
      featuredEvents: list(
        c,
        open.filter(({ is_featured }) => is_featured),
      ),
      recommendedEvents: list(
        c,
        open.filter(({ id }) => !participants.has(world, id, me.id)),
      ),
    })
  })
  .get('/user-events', (c) => {
    const { upcoming, saved, past } = myEvents(c)
    return c.json({ upcoming: list(c, upcoming), saved: list(c, saved), past: list(c, past) })
  })
  .get('/users/:id/current-events', (c) => {
    const since = Number(c.req.query('finalizedAfterTimestamp') ?? 0)
    return c.json(
      list(
        c,
        joinedBy(c, c.req.param('id'), (event) => finalizedAt(event) > since),
      ),
    )
  })

  .post('/events/:id/save', (c) => {
    savers.add(c.var.world, eventInPath(c).id, c.var.me.id)
    return c.json({})
  })
  .post('/events/:id/unsave', (c) => {
    savers.remove(c.var.world, eventInPath(c).id, c.var.me.id)
    return c.json({})
  })
  .post('/events/:id/invites', async (c) => {
    const event = eventInPath(c)
    const { id: event_id, name, img_url } = event
    const { world, me } = c.var
    const { userIds } = await readBody(c, { userIds: listOf(text) })
    const isInvited = (person: string) =>
      notificationsOf(world, person).some(
        ({ notification_type, data }) =>
          notification_type === 'event_invite' && data.event_id === event_id && data.from_user_id === me.id,
      )
    for (const id of new Set(userIds))
      if (people(world).has(id) && maySee(world, event, id) && !isInvited(id))
        notify(world, id, me.id, {
          notification_type: 'event_invite',
          title: `<b>${me.username}</b> invited you to <b>${name}</b>`,
          category: 'Event',
          icon_img_url: img_url,
          data: { object_type: 'event', object_id: event_id, event_id, from_user_id: me.id },
        })
    return c.json({})
  })

  .get('/events/:id/media', (c) => {
    const { world, me } = c.var
    const { id } = eventInPath(c)
    const { items, pagination } = pageOf(
      c,
      postsFor(world, me.id, ({ tags }) => tags?.events?.some((tag) => tag.id === id) ?? false),
    )
    return c.json({ media: items.map((post) => postRecord(world, post, me)), pagination })
  })

const states = {
  upcoming: (event: StoredEvent) => !hasStarted(event),
  ongoing: (event: StoredEvent) => hasStarted(event) && !hasEnded(event),
  past: hasEnded,
}
for (const [state, fits] of Object.entries(states))
  events.get(`/users/:id/${state}-events`, (c) => {
    const all = joinedBy(c, c.req.param('id') ?? '', fits)
    const { items, pagination } = pageOf(c, state === 'past' ? all.reverse() : all)
    return c.json({ events: list(c, items), pagination })
  })
