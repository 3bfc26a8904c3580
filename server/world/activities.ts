import type { UserActivityRecord } from 'app/api/records/posts'
import { pictureUrl } from '../pictures/picture-url'
import { communitiesOf } from './communities'
import { participants } from './event-entries'
import { events } from './events'
import { forgetRecords } from './forget'
import { areFriends, friendsOf } from './friendships'
import { listedPeople, type Person } from './people'
import { maySee } from './privacy'
import { onDeletion, stateSlice, type World } from './world'

const HOUR = 60 * 60_000
const NEW_FRIENDS = 18

export interface Activity extends UserActivityRecord {
  user_id: string
  created_at: number
}

type Seed = Pick<Activity, 'type' | 'json' | 'primary_id'>

const linkTo = ({ id, username }: Person) => `[${username}](https://tolva.example/user/${id})`

const befriended = (one: Person, other: Person): Seed => ({
  type: 'new_friend',
  primary_id: other.id,
  json: { activityText: 'New friend', markdownText: `${linkTo(one)} and ${linkTo(other)} are now friends` },
})

function seedsOf(world: World, person: Person): Seed[] {
  const joined = communitiesOf(world, person.id).map(
    ({ id, name, description }): Seed => ({
      type: 'joined_community',
      primary_id: id,
      json: {
        activityText: 'Joined a community',
        image: pictureUrl(world, 'emblems', id),
        entityText: name,
        entitySubText: description,
      },
    }),
  )
  const entered = [...events(world).values()]
    .filter(({ id }) => participants.has(world, id, person.id))
    .map(
      ({ id, name, gameName, img_url }): Seed => ({
        type: 'event_joined',
        primary_id: id,
        json: { activityText: 'Joined an event', image: img_url ?? '', entityText: name, entitySubText: gameName },
      }),
    )
  const badge: Seed = {
    type: 'badge_earned',
    json: {
      activityText: 'Earned a badge',
      image: pictureUrl(world, 'badges', 'first-win'),
      entityText: 'First win of the season',
    },
  }
  const [firstFriend, ...friends] = friendsOf(world, person.id)
    .slice(0, NEW_FRIENDS)
    .map((friend) => befriended(person, friend))
  const [firstClub, ...clubs] = joined
  return [firstFriend, firstClub, badge, ...entered, ...clubs, ...friends].filter((seed) => seed !== undefined)
}

/** What people did lately, the newest first for each. */
export const activities = stateSlice(
  () => new Map<string, Activity>(),
  (all, world: World) => {
    const settled = listedPeople(world).filter(({ created_at }) => Date.now() - created_at > HOUR)
    for (const [index, person] of settled.entries())
      for (const [at, seed] of seedsOf(world, person).entries()) {
        const id = `activity-${person.username}-${at + 1}`
        const created_at = Date.now() - (((index * 5) % 23) + at * 30 + 2) * HOUR
        all.set(id, { id, user_id: person.id, ...seed, created_at, commenting_disabled: 0, is_public: 1 })
      }
  },
)
onDeletion(activities, forgetRecords('user_id', 'primary_id'))

/** Non-public activities are visible to friends. A new friendship is hidden if the friend's profile is. */
export const canSeeActivity = (
  world: World,
  { user_id, is_public, type, primary_id }: Activity,
  person: string,
): boolean =>
  maySee(world, person, user_id, 'profile') &&
  (type !== 'new_friend' || maySee(world, person, primary_id ?? '', 'profile')) &&
  (is_public === 1 || user_id === person || areFriends(world, user_id, person))
