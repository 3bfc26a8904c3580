import { AddPeopleScreen } from 'app/components/add-people-screen'
import { showFailure } from 'app/dialogs/show-failure'
import { getFriendsToAdd } from 'app/models/friends-store/get-friends-to-ask'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useOpenedCommunity } from './use-settings-page'

/** Lets staff add their friends as members, without an invitation. */
export function CommunityUsersAddScreen({ navigation }: ScreenProps<'communityAddUsers'>) {
  const { communitySettingsStore, friendsStore } = useStores()
  // A link or a push message may select another community in the store meanwhile.
  const communityId = useOpenedCommunity() || (communitySettingsStore.communityId ?? '')
  const getOffered = () => getFriendsToAdd(friendsStore, communitySettingsStore)
  const add = async (ids: string[]) => {
    const roles = ids.map((user_id) => ({ user_id, role: 'member' }))
    const result = await communitySettingsStore.changeCommunityMemberRole(communityId, roles)
    if (result.kind === 'ok') return navigation.goBack()
    /** Retries without users who are banned or members by now: a single one makes the server refuse all. */
    const addAgain = async () => {
      const offered = await getOffered()
      const left = offered ? ids.filter((id) => offered.some((friend) => friend.id === id)) : ids
      if (left.length) await add(left)
      else showFailure(result)
    }
    const again = { tx: 'common.tryAgain', onPress: () => void addAgain() } as const
    showFailure(result, {}, [{ tx: 'common.cancel', style: 'cancel' }, again])
  }
  return (
    <AddPeopleScreen
      fetchData={async () => {
        await communitySettingsStore.setCommunity(communityId)
        return getOffered()
      }}
      friendsSelected={async (friends) => {
        if (!friends.length) return navigation.goBack()
        await add(friends.map(({ id }) => id))
      }}
    />
  )
}
