import { AddPeopleScreen } from 'app/components/add-people-screen'
import { showFailure } from 'app/dialogs/show-failure'
import { getFriendsToAsk } from 'app/models/friends-store/get-friends-to-ask'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'

/** Invites friends who aren't in the community yet. */
export function CommunityInviteScreen({ route, navigation }: ScreenProps<'communityInviteScreen'>) {
  const { friendsStore, navigationStore } = useStores()
  const getPage = () => navigationStore.getCommunityScreenFromKey(route.params.communityScreenKey)
  return (
    <AddPeopleScreen
      showDone
      fetchData={() =>
        getFriendsToAsk(friendsStore, async () => {
          const page = getPage()
          if (!page) return []
          return (await page.fetchCommunityUsers()).kind === 'ok' ? page.communityUsers : undefined
        })
      }
      friendsSelected={async (friends) => {
        const result = friends.length && (await getPage()?.inviteFriendsToCommunity(friends.map(({ id }) => id)))
        if (result && result.kind !== 'ok') return showFailure(result)
        navigation.goBack()
      }}
    />
  )
}
