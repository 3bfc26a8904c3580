import { crowdPeople } from './crowd'
import { forgetInSets } from './forget'
import { type Person, people } from './people'
import { onDeletion, stateSlice, type World } from './world'

/** Friends' ids by user id; every friendship has two entries. */
const friendships = stateSlice(
  () => new Map<string, Set<string>>(),
  (_, world) => {
    const team = ['user-ana', 'user-ben', 'user-cara', 'user-rowan']
    for (const [at, one] of team.entries()) for (const other of team.slice(at + 1)) befriend(world, one, other)

    // Ana knows many people, the others some of them: everybody has mutual friends.
    const crowd = crowdPeople.map(({ id }) => id)
    for (const [at, id] of crowd.entries()) {
      if (at < 24) befriend(world, 'user-ana', id)
      if (at % 2) befriend(world, 'user-ben', id)
      if (at % 3) befriend(world, 'user-cara', id)
      if (at % 5 === 0) befriend(world, 'user-rowan', id)
      befriend(world, id, crowd[(at + 7) % crowd.length] as string)
    }
  },
)
onDeletion(friendships, forgetInSets)

const idsOfFriends = (world: World, id: string) => {
  const ids = friendships(world).get(id) ?? new Set()
  friendships(world).set(id, ids)
  return ids
}

export function befriend(world: World, one: string, other: string) {
  idsOfFriends(world, one).add(other)
  idsOfFriends(world, other).add(one)
}

export function endFriendship(world: World, one: string, other: string) {
  idsOfFriends(world, one).delete(other)
  idsOfFriends(world, other).delete(one)
}

export const areFriends = (world: World, one: string, other: string) => idsOfFriends(world, one).has(other)

export const friendsOf = (world: World, id: string): Person[] =>
  [...idsOfFriends(world, id)].flatMap((friend) => people(world).get(friend) ?? [])
