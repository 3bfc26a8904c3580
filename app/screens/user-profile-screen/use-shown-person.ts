import { useStores } from 'app/models/root-store/root-store-context'
import type { UserProfileScreen } from 'app/models/user-store/user-profile-screen'

/** Name and picture, as far as they are known. */
export interface ShownPerson {
  username?: string | null
  profilePicUrl?: string | null
}

/** Until the profile has loaded, name and picture come from the previous page or the friends' data. For observers. */
export function useShownPerson(page: UserProfileScreen, opened?: ShownPerson): ShownPerson {
  const { friendsStore, userStore } = useStores()
  if (page.isMyUserProfile) return { username: userStore.username, profilePicUrl: userStore.profilePictureUrl }
  if (page.userProfile) return page.userProfile
  if (opened?.username) return opened
  return friendsStore.friends.get(page.userId) ?? friendsStore.getFriendRequest(page.userId) ?? {}
}
