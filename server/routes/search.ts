import type { Page } from 'app/api/records/common'
import type { SearchCommunityRecord, SearchEventRecord } from 'app/api/records/discover'
import type { UserWithSocialInfoRecord } from 'app/api/records/people'
import type { UserMediaRecord } from 'app/api/records/posts'
import type { Context } from 'hono'
import { blockedBy } from '../world/blocks'
import { communities, emblemOf } from '../world/communities'
import { eventsFor, hasEnded } from '../world/events'
import { find } from '../world/find'
import { areFriends } from '../world/friendships'
import { listedPeople, people } from '../world/people'
import { postsFor } from '../world/posts'
import { type AppEnv, createRouter, pageOf } from './create-router'
import { postRecord } from './post-record'
import { relate } from './related-person'

const textOf = (c: Context) => c.req.query('q') ?? ''

/** Creates records only for the requested page. */
function answer<Thing, Item>(c: Context<AppEnv>, found: Thing[], toRecord: (thing: Thing) => Item) {
  const { items, pagination } = pageOf(c, found)
  return c.json<Page<Item>>({ content: items.map(toRecord), pagination })
}

export const search = createRouter()
  .get('/search/user', (c) => {
    const { world, me } = c.var
    const others = listedPeople(world)
      .filter((person) => person !== me && !blockedBy(world, person.id).has(me.id))
      .sort((one, other) => one.username.localeCompare(other.username))
    const found = find(others, textOf(c), ({ username }) => ({ name: username }))
    return answer<(typeof found)[number], UserWithSocialInfoRecord>(c, found, (person) => relate(c, person))
  })

  .get('/search/community', (c) => {
    const { world, me } = c.var
    const open = [...communities(world).values()].filter(
      ({ banned, isDeactivated }) => !isDeactivated && !banned.has(me.id),
    )
    const found = find(open, textOf(c), ({ name }) => ({ name }))
    return answer(
      c,
      found,
      ({ id, name, description, members, emblem }): SearchCommunityRecord => ({
        id,
        name,
        description,
        img_url: emblemOf(world, { id, emblem }),
        friendCount: [...members.keys()].filter((member) => areFriends(world, me.id, member)).length,
      }),
    )
  })

  .get('/search/event', (c) => {
    const { world, me } = c.var
    const all = eventsFor(world, me.id)
    const past = all.filter(hasEnded).reverse()
    const found = find([...all.filter((event) => !hasEnded(event)), ...past], textOf(c), (event) => ({
      name: event.name,
      texts: [event.gameName],
    }))
    return answer(
      c,
      found,
      (event): SearchEventRecord => ({
        id: event.id,
        name: event.name,
        details: event.details,
        event_type: event.event_type,
        img_url: event.img_url,
        start_timestamp: event.start_timestamp,
        end_timestamp: event.end_timestamp,
        location: event.location,
        game_id: event.game_id,
        gameName: event.gameName,
      }),
    )
  })

  .get('/search/user-media', (c) => {
    const { world, me } = c.var
    const found = find(postsFor(world, me.id), textOf(c), ({ text, user_id, isByCommunity }) => ({
      texts: [text, isByCommunity ? null : people(world).get(user_id)?.username],
    }))
    return answer(c, found, (post): UserMediaRecord => postRecord(world, post, me))
  })
