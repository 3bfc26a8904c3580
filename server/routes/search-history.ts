import type { SearchHistoryRecord } from 'app/api/records/discover'
import { entryOf } from '../entry-of'
import { blockedBy } from '../world/blocks'
import { communities, emblemOf } from '../world/communities'
import { events, maySee } from '../world/events'
import { people } from '../world/people'
import { forget, historyOf, remember } from '../world/search-history'
import type { World } from '../world/world'
import { createRouter, found, refuse } from './create-router'
import { optional, readBody, text } from './read-body'

type Shown = Pick<SearchHistoryRecord, 'object_id' | 'text' | 'img_url' | 'verified'>

/** What an entry shows. Undefined if its object is gone, or no longer visible to this person. */
const kinds: Record<string, (world: World, key: string, person: string) => Shown | undefined> = {
  text: (_, text) => ({ text }),
  user(world, id, person) {
    const known = people(world).get(id)
    if (!known || blockedBy(world, id).has(person)) return undefined
    return { object_id: id, text: known.username, img_url: known.profilePicUrl, verified: Boolean(known.verified) }
  },
  community(world, id) {
    const club = communities(world).get(id)
    return club && { object_id: id, text: club.name, img_url: emblemOf(world, club) }
  },
  event(world, id, person) {
    const event = events(world).get(id)
    return event && maySee(world, event, person) ? { object_id: id, text: event.name } : undefined
  },
}

export const searchHistory = createRouter()
  .get('/user-search-history', (c) => {
    const { world, me } = c.var
    const entries = historyOf(world, me.id).flatMap(({ id, object_type, key, created_at }): SearchHistoryRecord[] => {
      const shown = kinds[object_type]?.(world, key, me.id)
      return shown ? [{ id, object_type, created_at, ...shown }] : []
    })
    return c.json(entries)
  })
  .post('/user-search-history/:type', async (c) => {
    const { world, me } = c.var
    const type = c.req.param('type')
    const searched = await readBody(c, { object_id: optional(text), text: optional(text) })
    const key = (type === 'text' ? searched.text : searched.object_id)?.trim()
    if (!key) throw refuse(400, 'BadRequest')
    found(entryOf(kinds, type)?.(world, key, me.id))
    remember(world, me.id, type, key)
    return c.json({})
  })
  .delete('/user-search-history/:id', (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    found(historyOf(world, me.id).find((one) => one.id === id))
    forget(world, me.id, id)
    return c.json({})
  })
