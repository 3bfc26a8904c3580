import type { EventRecord } from 'app/api/records/events'
import { pictureUrl } from '../pictures/picture-url'
import { postSeeds } from './post-texts'
import { part, type World } from './world'

const HOUR = 60 * 60_000

/** Those that people's posts invite to. */
export const events = part(
  () => new Map<string, EventRecord>(),
  (all, world: World) => {
    for (const [, , { event }] of postSeeds) {
      if (!event) continue
      const id = `event-${event.picture}`
      const start = Date.now() + event.inDays * 24 * HOUR
      all.set(id, {
        id,
        name: event.name,
        gameName: event.game,
        hostName: 'Last Orders',
        event_type: 'community',
        img_url: pictureUrl(world, 'events', event.picture),
        details: '',
        start_timestamp: start,
        end_timestamp: start + 3 * HOUR,
        community_id: 'last-orders',
        archived: 0,
        published: 1,
      })
    }
  },
)
