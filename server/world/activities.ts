import type { UserActivityRecord } from 'app/api/records/posts'
import { pictureUrl } from '../pictures/picture-url'
import { part, type World } from './world'

const HOUR = 60 * 60_000

export interface Activity extends UserActivityRecord {
  user_id: string
}

type Seed = Pick<Activity, 'type' | 'json' | 'primary_id'>

const linkTo = (username: string) => `[${username}](https://tolva.example/user/user-${username})`

const seeds = (world: World, username: string, friend: string): Seed[] => [
  {
    type: 'new_friend',
    primary_id: `user-${friend}`,
    json: { activityText: 'New friend', markdownText: `${linkTo(username)} and ${linkTo(friend)} are now friends` },
  },
  {
    type: 'joined_community',
    primary_id: 'night-owls',
    json: {
      activityText: 'Joined a community',
      image: pictureUrl(world, 'emblems', 'night-owls'),
      entityText: 'Night Owls',
      entitySubText: 'Games after midnight',
    },
  },
  {
    type: 'badge_earned',
    json: {
      activityText: 'Earned a badge',
      image: pictureUrl(world, 'badges', `${username}-first-win`),
      entityText: 'First win of the season',
    },
  },
]

/** What people did lately. */
export const activities = part(
  () => new Map<string, Activity>(),
  (all, world: World) => {
    const team = ['ana', 'ben', 'cara', 'rowan']
    for (const [index, username] of team.entries())
      for (const [at, seed] of seeds(world, username, team[(index + 1) % team.length] as string).entries()) {
        const id = `activity-${username}-${at + 1}`
        const created_at = Date.now() - (index * 5 + at * 30 + 2) * HOUR
        all.set(id, { id, user_id: `user-${username}`, ...seed, created_at, commenting_disabled: 0, is_public: 1 })
      }
  },
)
