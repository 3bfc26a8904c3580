import type { EventRecord, EventRequirementRecord } from 'app/api/records/events'
import { pictureUrl } from '../pictures/picture-url'
import { type Community, communities, permissionsIn } from './communities'
import { type Ask, type EventSeed, eventSeeds } from './event-seeds'
import { games } from './games'
import { people } from './people'
import { stateSlice, type World } from './world'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** The fields that are the same for everybody. */
export interface StoredEvent extends EventRecord {
  community_id: string
  start_timestamp: number
  end_timestamp: number
  join_closes_at: number
  requirements: EventRequirementRecord[]
}

interface Option {
  id: string
  name: string
  img_url: string
}

export const events = stateSlice(
  () => new Map<string, StoredEvent>(),
  (all, world) => {
    for (const seed of eventSeeds) addEvent(all, world, seed)
  },
)

/** What can be chosen for a requirement, by its id: communities or sides. */
export const requirementOptions = stateSlice(
  () => new Map<string, Option[]>(),
  (all, world) => {
    for (const seed of eventSeeds)
      for (const ask of seed.asks ?? []) {
        const id = requirementId(`event-${seed.id}`, ask)
        if (ask.type === 'public-team')
          all.set(
            id,
            ask.sides.map((name, at) => ({ id: `${id}-${at}`, name, img_url: pictureUrl(world, 'emblems', name) })),
          )
        if (ask.type === 'represent-community') {
          const chosen = ask.communities.map((one) => communities(world).get(one) as Community)
          all.set(
            id,
            chosen.map((one) => ({ id: one.id, name: one.name, img_url: pictureUrl(world, 'emblems', one.id) })),
          )
        }
      }
  },
)

const requirementId = (event: string, { type }: Ask) => `${event}-${type}`

function addEvent(all: Map<string, StoredEvent>, world: World, seed: EventSeed) {
  const id = `event-${seed.id}`
  const at = (minutes: number) => {
    const time = Date.now() + minutes * MINUTE
    // Rounded up to the hour, except for times that are close.
    return Math.abs(minutes) < 120 ? time : Math.ceil(time / HOUR) * HOUR
  }
  const host = communities(world).get(seed.community)
  const picture = (name: string) => pictureUrl(world, 'events', name)
  all.set(id, {
    id,
    objectType: 'event',
    name: seed.name,
    event_type: 'community',
    details: seed.details,
    img_url: picture(seed.id),
    spotlightMedia: seed.spotlight?.map((name) => ({ id: `${id}-${name}`, type: 'image', media_url: picture(name) })),
    game_id: seed.game,
    gameName: games(world).find((game) => game.id === seed.game)?.name,
    community_id: seed.community,
    hostName: host?.name,
    hostImgUrl: pictureUrl(world, 'emblems', seed.community),
    hostVerified: seed.community === 'aerial-academy',
    start_timestamp: at(seed.from),
    end_timestamp: at(seed.to),
    join_closes_at: at(seed.joinUntil ?? seed.to),
    created_at: at(seed.from) - 10 * DAY,
    location: 'Online',
    archived: 0,
    published: Number(!seed.isDraft),
    is_featured: Number(seed.isFeatured ?? false),
    requirements: (seed.asks ?? []).map((ask) => ({
      id: requirementId(id, ask),
      event_id: id,
      type: ask.type,
      ...describe(world, ask),
    })),
    rewards: [],
  })
}

function describe(world: World, ask: Ask): Partial<EventRequirementRecord> {
  switch (ask.type) {
    case 'game': {
      const name = games(world).find(({ id }) => id === ask.game)?.name
      return { game_id: ask.game, title: `Connect ${name}`, sub_title: 'So that your matches count' }
    }
    case 'community': {
      const img_url = pictureUrl(world, 'emblems', ask.community)
      return { community_id: ask.community, sub_title: communities(world).get(ask.community)?.name, img_url }
    }
    case 'follow-user': {
      const { username, profilePicUrl } = people(world).get(ask.user) ?? {}
      return { user_id: ask.user, sub_title: username, img_url: profilePicUrl }
    }
    case 'verified-age':
      return { min_age: ask.age, title: 'Verify your age', sub_title: `For people of ${ask.age} and older` }
    case 'full-team':
      return { team_size: ask.size }
    default:
      return {}
  }
}

export const hasStarted = ({ start_timestamp }: StoredEvent) => start_timestamp <= Date.now()
export const hasEnded = ({ end_timestamp }: StoredEvent) => end_timestamp <= Date.now()
export const isJoinClosed = ({ join_closes_at }: StoredEvent) => join_closes_at <= Date.now()

/** The results are final half a day after the end. */
export const finalizedAt = ({ end_timestamp }: StoredEvent) => end_timestamp + DAY / 2

/** Only community managers see drafts. Banned users see none of the community's events. */
export function maySee(world: World, { published, community_id }: StoredEvent, person: string) {
  const host = communities(world).get(community_id)
  if (host?.banned.has(person)) return false
  return Boolean(published || (host && permissionsIn(host, person).includes('manage_community')))
}

/** Sorted by start, earliest first. */
export const eventsFor = (world: World, person: string, fits: (event: StoredEvent) => boolean = () => true) =>
  [...events(world).values()]
    .filter((event) => fits(event) && maySee(world, event, person))
    .sort((one, other) => one.start_timestamp - other.start_timestamp)

/** Adds copies of the seeded events, for tests of long lists. They aren't featured, since few events ever are. */
export function repeatEvents(world: World, count: number) {
  for (let at = 0; at < count; at++) {
    const seed = eventSeeds[at % eventSeeds.length] as EventSeed
    addEvent(events(world), world, {
      ...seed,
      id: `${seed.id}-${at}`,
      name: `${seed.name} ${at}`,
      from: seed.from + at,
      isFeatured: false,
    })
  }
}
