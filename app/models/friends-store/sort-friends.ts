import { compareText } from 'app/utils/compare-text'
import type { RootStore } from '../root-store/root-store'

interface Person {
  id: string
  username: string
}

/** Online first, then friends, then by name. */
export function sortFriends<T extends Person>(people: readonly T[], { friendsStore, userStatusStore }: RootStore): T[] {
  const rank = ({ id }: T) =>
    (userStatusStore.getUserStatus(id)?.isOnline ? 0 : 2) + (friendsStore.areFriends(id) ? 0 : 1)
  const named = people.map((person) => ({ person, rank: rank(person), name: person.username.toLowerCase() }))
  return named.sort((a, b) => a.rank - b.rank || compareText(a.name, b.name)).map(({ person }) => person)
}
