import { AddPeopleScreen } from 'app/components/add-people-screen'
import { showFailure } from 'app/dialogs/show-failure'
import { getFriendsToAsk } from 'app/models/friends-store/get-friends-to-ask'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'

/** Friends to invite to an event. */
export function EventInviteScreen({ route, navigation }: ScreenProps<'eventInviteScreen'>) {
  const { eventId, onFriendsInvited } = route.params
  const { communityStore, friendsStore } = useStores()
  return (
    <AddPeopleScreen
      showDone
      fetchData={() => getFriendsToAsk(friendsStore)}
      friendsSelected={async (friends) => {
        if (!friends.length) return navigation.goBack()
        const result = await communityStore.inviteFriendsToEvent(
          eventId,
          friends.map(({ id }) => id),
        )
        if (result.kind !== 'ok') return showFailure(result)
        trackHeapEvent({ name: 'event-invite-sent', payload: { event_id: eventId } })
        navigation.goBack()
        onFriendsInvited?.()
      }}
    />
  )
}
