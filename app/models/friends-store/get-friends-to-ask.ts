import type { CommunitySettingsStore } from '../community-settings-store/community-settings-store'
import type { FriendsStore } from './friends-store'

/**
 * The user's friends, without those whom `loadKnown` finds in the community already. Undefined where either isn't known:
 * a moderator who was added as a new member would lose their role.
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

/** For the staff, who make them members at once: without whom the community has banned. */
export const getFriendsToAdd = (friendsStore: FriendsStore, club: CommunitySettingsStore) =>
  getFriendsToAsk(friendsStore, async () => {
    const { kind } = await club.fetchCommunityMemberRoles() // with the banned
    return kind === 'ok' ? club.communityMembersRoles : undefined
  })
