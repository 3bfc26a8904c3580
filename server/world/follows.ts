import type { UserFollowRecord } from 'app/api/records/people'
import { crowdPeople } from './crowd'
import { onDeletion, stateSlice, type World } from './world'

const follows = stateSlice(
  (): UserFollowRecord[] => [],
  (_, world) => {
    for (const { id, verified } of crowdPeople) if (verified) follow(world, 'user-ana', id)
  },
)
onDeletion(follows, (all, person) => {
  for (const { user_id, to_user_id } of [...all])
    if ([user_id, to_user_id].includes(person))
      all.splice(
        all.findIndex((one) => one.user_id === user_id && one.to_user_id === to_user_id),
        1,
      )
})

export const followsOf = (world: World, id: string) => follows(world).filter((one) => one.user_id === id)

export const followersOf = (world: World, id: string) =>
  follows(world).flatMap((one) => (one.to_user_id === id ? one.user_id : []))

export function follow(world: World, user_id: string, to_user_id: string) {
  unfollow(world, user_id, to_user_id)
  follows(world).push({ user_id, to_user_id, setting_name: 'follow', created_at: new Date().toISOString() })
}

export function unfollow(world: World, user_id: string, to_user_id: string) {
  const all = follows(world)
  const at = all.findIndex((one) => one.user_id === user_id && one.to_user_id === to_user_id)
  if (at >= 0) all.splice(at, 1)
}
