import type { CommunitySettingsStore } from '../community-settings-store/community-settings-store'
import type { FriendsStore } from './friends-store'

/**
 * The user's friends, except those whom `loadKnown` finds in the community already. Undefined if either list is
 * unknown: adding a moderator as a new member would cost them their role.
 */
export async function getFriendsToAsk(
  { friends, getFriends }: FriendsStore,
  loadKnown: () => Promise<readonly { user_id: string }[] | undefined> = async () => [],
) {
  const [{ kind }, people] = await Promise.all([getFriends(), loadKnown()])
  if (!people || (!friends.size && kind !== 'ok')) return
  const known = new Set(people.map(({ user_id }) => user_id))
  return [...friends.values()].filter(({ id }) => !known.has(id))
}

/** Friends whom staff can make members at once: neither members nor banned. */
export const getFriendsToAdd = (friendsStore: FriendsStore, club: CommunitySettingsStore) =>
  getFriendsToAsk(friendsStore, async () => {
    const { kind } = await club.fetchCommunityMemberRoles() // includes banned users
    return kind === 'ok' ? club.communityMembersRoles : undefined
  })
