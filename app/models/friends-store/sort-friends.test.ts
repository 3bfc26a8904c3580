import type { RootStore } from '../root-store/root-store'
import { sortFriends } from './sort-friends'

test('online people come first, then friends, then by name', () => {
  const stores = {
    friendsStore: { areFriends: (id: string) => id.startsWith('f') },
    userStatusStore: { getUserStatus: (id: string) => (id.endsWith('on') ? { isOnline: true } : undefined) },
  } as unknown as RootStore
  const people = ['x', 'f2', 'F1', 'x on', 'f on'].map((id) => ({ id: id.toLowerCase(), username: id }))
  expect(sortFriends(people, stores).map(({ username }) => username)).toEqual(['f on', 'x on', 'F1', 'f2', 'x'])
})
