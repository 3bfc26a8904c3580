import type { FriendsStore } from './friends-store'

/** A store or a page model that has loaded the members of one. */
interface Club {
  fetchCommunityUsers(): Promise<{ kind: string }>
  communityUsers: readonly { user_id: string }[]
}

/**
 * The user's friends, without those who are in the community already. Undefined where either isn't known: a moderator
 * who was added as a new member would lose their role.
 */
export async function getFriendsToAsk({ friends, getFriends }: FriendsStore, club?: Club) {
  const [{ kind }, members] = await Promise.all([getFriends(), club?.fetchCommunityUsers()])
  if (!friends.size && kind !== 'ok') return
  if (members && members.kind !== 'ok') return
  const known = new Set(club?.communityUsers.map(({ user_id }) => user_id))
  return [...friends.values()].filter(({ id }) => !known.has(id))
}
