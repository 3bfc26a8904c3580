import type { EventRecord } from 'app/api/records/events'
import type { Context } from 'hono'
import { permissionsIn } from '../world/communities'
import { engagementOf } from '../world/engagement'
import { events } from '../world/events'
import { openedInPath } from './communities'
import { type AppEnv, createRouter, pageOf } from './create-router'

const states = {
  unpublished: ({ published }: EventRecord) => !published,
  upcoming: ({ published, start_timestamp }: EventRecord) => !!published && Number(start_timestamp) > Date.now(),
  ongoing: ({ published, start_timestamp, end_timestamp }: EventRecord) =>
    !!published && Number(start_timestamp) <= Date.now() && Number(end_timestamp) > Date.now(),
  past: ({ published, end_timestamp }: EventRecord) => !!published && Number(end_timestamp) <= Date.now(),
}

/** The next ones first, of those that are over the last ones. Drafts are for those who manage the community. */
function eventsOf(c: Context<AppEnv>, fits: (event: EventRecord) => boolean = () => true) {
  const { world, me } = c.var
  const community = openedInPath(c)
  const seesDrafts = permissionsIn(community, me.id).includes('manage_community')
  const all = [...events(world).values()].filter(
    (event) => event.community_id === community.id && fits(event) && (event.published || seesDrafts),
  )
  all.sort((one, other) => Number(one.start_timestamp) - Number(other.start_timestamp))
  return all.map((event) => ({ ...event, engagementData: engagementOf(world, 'event', event.id, me) }))
}

export const communityEvents = createRouter().get('/communities/:id/events', (c) => c.json(eventsOf(c)))

for (const [state, fits] of Object.entries(states))
  communityEvents.get(`/communities/:id/${state}-events`, (c) => {
    const all = eventsOf(c, fits)
    const { items, pagination } = pageOf(c, state === 'past' ? all.reverse() : all)
    return c.json({ events: items, pagination })
  })
