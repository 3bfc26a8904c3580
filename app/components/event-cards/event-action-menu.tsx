import { useConfirmationModal } from 'app/components/confirmation-modal'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { goToEventInviteScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { observer } from 'mobx-react-lite'
import { useSaveEvent } from './use-save-event'

interface EventActionMenuProps {
  sheetRef: SheetRef
  eventId: string
  showInviteFriend?: boolean
}

export const EventActionMenu = observer(function EventActionMenu({
  sheetRef,
  eventId,
  showInviteFriend = true,
}: EventActionMenuProps) {
  const { eventStore, mediaStore } = useStores()
  const showConfirmationModal = useConfirmationModal()
  const event = eventStore.getEvent(eventId)
  const toggleSaved = useSaveEvent(event, 'event-details')
  const close = () => sheetRef.current?.dismiss()

  const leave = async () => {
    trackHeapEvent({ name: 'event-conceded', payload: { event_id: eventId } })
    close()
    showFailure(await event?.leaveEvent())
  }
  const invite = () => {
    close()
    goToEventInviteScreen(null, {
      eventId,
      onFriendsInvited: () => showConfirmationModal({ icon: 'checkLine', tx: 'common.invited' }),
    })
  }

  return (
    <ActionMenu
      sheetRef={sheetRef}
      snapPoints={['50%']}
      menuItems={[
        {
          titleTx: 'common.share',
          leftIcon: 'share',
          onPress() {
            close()
            void mediaStore.share({ share_type: 'event', data: { event_id: eventId } })
          },
        },
        {
          titleTx: event?.displaySaved ? 'eventsScreen.unsaveEvent' : 'eventsScreen.saveEvent',
          leftIcon: event?.displaySaved ? 'bookmarkFill' : 'bookmarkOutline',
          onPress() {
            void toggleSaved()
            close()
          },
        },
        showInviteFriend && { titleTx: 'eventDetails.inviteFriend', leftIcon: 'addFriend', onPress: invite },
        event?.hasUserJoined && {
          titleTx: 'eventDetails.leaveEvent',
          leftIcon: 'minus',
          disabled: !event.canConcedeEvent,
          containerStyle: !event.canConcedeEvent && { opacity: 0.3 },
          onPress: () =>
            showGeneralAlert({
              titleTx: 'eventDetails.sureLeave',
              buttons: [
                { tx: 'common.cancel', style: 'cancel' },
                { tx: 'common.leave', style: 'destructive', onPress: () => void leave() },
              ],
            }),
        },
      ]}
    />
  )
})
