import { NavigationContext } from '@react-navigation/native'
import type { Result } from 'app/api/result'
import { showFailure } from 'app/dialogs/show-failure'
import { requestFailures } from 'app/dialogs/situation-alerts'
import { useTask } from 'app/dialogs/use-task'
import {
  goToCommunityRulesScreen,
  goToCommunityScreen,
  goToDMScreen,
  goToEventDetailsScreen,
  goToGroupScreen,
  goToProfileScreen,
  waitForNavAnim,
} from 'app/go-to'
import type { TxKey } from 'app/i18n/translate'
import type { Stale } from 'app/models/helpers/call-api'
import type { Notification } from 'app/models/notifications-store/notification'
import { useStores } from 'app/models/root-store/root-store-context'
import { getNotificationKind } from 'app/push/notification-kinds'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { type NotificationButton, NotificationRowWithButtons } from './notification-row-with-buttons'

interface RequestProps {
  notification: Notification
}

type Work = () => Promise<Result | Stale>

/** A button that is busy while its request runs. */
function useRequestButton(
  button: NotificationButton,
  work: () => Promise<Result | Stale | undefined>,
): NotificationButton {
  const { isBusy, run } = useTask()
  const press = () => void run(work, (result) => showFailure(result, requestFailures))
  return { ...button, loading: isBusy, onPress: press }
}

/** Deletes the notification, but its row stays and shows the outcome. */
function useDeleteButton({ id }: Notification, tx: TxKey = 'common.delete') {
  const { notificationsStore } = useStores()
  return useRequestButton({ tx, theme: 'secondary_light_blue' }, () =>
    notificationsStore.deleteNotification(id, { archiveInStore: false }),
  )
}

function useAcceptButton({ id }: Notification, accept: Work) {
  const { notificationsStore } = useStores()
  return useRequestButton({ tx: 'common.accept', theme: 'primary_light_blue' }, () =>
    notificationsStore.acceptNotification(id, accept),
  )
}

const view = (onPress: () => void): NotificationButton => ({ tx: 'common.view', theme: 'primary_light_blue', onPress })

interface RowProps extends RequestProps {
  buttons: NotificationButton[]
  onPress?: () => void
}

const RequestRow = observer(({ notification, ...row }: RowProps) => (
  <NotificationRowWithButtons
    notification={notification}
    icon={getNotificationKind(notification.notification_type).icon}
    hideButtons={notification.actionTaken}
    hiddenTx={notification.accepted ? 'alertScreen.requestAccepted' : 'alertScreen.requestDeleted'}
    {...row}
  />
))

export function FriendRequestNotification({ notification }: RequestProps) {
  const { friendsStore } = useStores()
  const navigation = use(NavigationContext)
  const { friendship_id = '', frined_user_id } = notification.payload
  const accept = useAcceptButton(notification, () => friendsStore.acceptFriendRequest(friendship_id))
  return (
    <RequestRow
      notification={notification}
      buttons={[useDeleteButton(notification), accept]}
      onPress={() => goToProfileScreen(navigation, { userId: frined_user_id })}
    />
  )
}

export function LobbyInviteNotification({ notification }: RequestProps) {
  const { lobbyStore } = useStores()
  const accept = useAcceptButton(notification, async () => {
    const result = await lobbyStore.acceptLobbyRequest(notification.payload.lobby_request_id ?? '')
    if (result.kind === 'ok') void lobbyStore.openNewLobby()
    return result
  })
  return <RequestRow notification={notification} buttons={[useDeleteButton(notification), accept]} />
}

export function GroupInviteNotification({ notification }: RequestProps) {
  const { groupStore } = useStores()
  const navigation = use(NavigationContext)
  const { group_invite_id = '', group_id: groupId = '' } = notification.payload
  const accept = useAcceptButton(notification, async () => {
    const result = await groupStore.acceptGroupInvite(group_invite_id, groupId)
    if (result.kind !== 'ok') return result
    await groupStore.getUserGroups()
    goToGroupScreen(navigation, { groupId })
    return result
  })
  return <RequestRow notification={notification} buttons={[useDeleteButton(notification), accept]} />
}

export function CommunityInviteNotification({ notification }: RequestProps) {
  const { notificationsStore } = useStores()
  const navigation = use(NavigationContext)
  const { community_id: communityId = '', community_invite_id: communityInviteId = '' } = notification.payload
  const openCommunity = () => goToCommunityScreen(navigation, { communityId })
  const readRules = () =>
    goToCommunityRulesScreen(navigation, {
      communityId,
      communityInviteId,
      isForAccept: true,
      source: 'community-invite-notification',
      onJoinCommunity: () => {
        notificationsStore.setOutcome(notification.id, 'accepted')
        waitForNavAnim(() => navigation?.isFocused() && openCommunity())
      },
    })
  return (
    <RequestRow
      notification={notification}
      buttons={[
        useDeleteButton(notification),
        { tx: 'common.accept', theme: 'primary_light_blue', onPress: readRules },
      ]}
      onPress={openCommunity}
    />
  )
}

const EventRequest = ({ notification, deleteTx }: RequestProps & { deleteTx?: TxKey }) => {
  const navigation = use(NavigationContext)
  const open = () => goToEventDetailsScreen(navigation, { eventId: notification.payload.event_id ?? '' })
  return (
    <RequestRow
      notification={notification}
      buttons={[useDeleteButton(notification, deleteTx), view(open)]}
      onPress={open}
    />
  )
}

export const EventInviteNotification = EventRequest
export const EventTeamInviteNotification = (props: RequestProps) => (
  <EventRequest {...props} deleteTx="common.dismiss" />
)

export function NewDirectMessageAdminSupport({ notification }: RequestProps) {
  const { notificationsStore } = useStores()
  const navigation = use(NavigationContext)
  const open = () => {
    goToDMScreen(navigation, { dmContextId: notification.object_id })
    void notificationsStore.deleteNotification(notification.id)
  }
  return (
    <RequestRow
      notification={notification}
      buttons={[view(open), useDeleteButton(notification, 'common.ignore')]}
      onPress={open}
    />
  )
}
