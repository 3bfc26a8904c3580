import type { RoleAssignment } from 'app/api/records/community-settings'
import { AddPeopleScreen } from 'app/components/add-people-screen'
import { getFriendsToAdd } from 'app/models/friends-store/get-friends-to-ask'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { tellFailure } from 'app/utils/tell-failure'
import { useOpenedCommunity } from './community-settings/use-settings-page'

/** Friends of the staff, who become members at once. */
export function CommunityUsersAddScreen({ navigation }: ScreenProps<'communityAddUsers'>) {
  const { communitySettingsStore, friendsStore } = useStores()
  // A link or a push message may put another community under administration meanwhile.
  const communityId = useOpenedCommunity() || (communitySettingsStore.communityId ?? '')
  const add = async (roles: RoleAssignment[]) => {
    const result = await communitySettingsStore.changeCommunityMemberRole(communityId, roles)
    if (result.kind === 'ok') return navigation.goBack()
    const again = { tx: 'common.tryAgain', onPress: () => void add(roles) } as const
    tellFailure(result, {}, [{ tx: 'common.cancel', style: 'cancel' }, again])
  }
  return (
    <AddPeopleScreen
      fetchData={async () => {
        await communitySettingsStore.setCommunity(communityId)
        return getFriendsToAdd(friendsStore, communitySettingsStore)
      }}
      friendsSelected={async (friends) => {
        if (!friends.length) return navigation.goBack()
        await add(friends.map(({ id }) => ({ user_id: id, role: 'member' })))
      }}
    />
  )
}
