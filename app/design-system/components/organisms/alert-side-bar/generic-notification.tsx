import { NavigationContext } from '@react-navigation/native'
import type { Notification } from 'app/models/notifications-store/notification'
import { type UserNotificationType, UserNotificationTypes } from 'app/models/notifications-store/notification-types'
import { useStores } from 'app/models/root-store/root-store-context'
import { handleNotificationOnPress } from 'app/push/handle-notification-on-press'
import { getNotificationKind } from 'app/push/notification-kinds'
import { observer } from 'mobx-react-lite'
import { type ComponentType, use } from 'react'
import { NotificationRow } from './notification-row'
import {
  CommunityInviteNotification,
  EventInviteNotification,
  EventTeamInviteNotification,
  FriendRequestNotification,
  GroupInviteNotification,
  LobbyInviteNotification,
  NewDirectMessageAdminSupport,
} from './request-notifications'

type Props = { notification: Notification }

/** Notifications that are answered in the list. */
const rowsWithButtons: Partial<Record<UserNotificationType, ComponentType<Props>>> = {
  [UserNotificationTypes.COMMUNITY_INVITE_TYPE]: CommunityInviteNotification,
  [UserNotificationTypes.LOBBY_REQUEST_TYPE]: LobbyInviteNotification,
  [UserNotificationTypes.EVENT_INVITE_TYPE]: EventInviteNotification,
  [UserNotificationTypes.GROUP_INVITE]: GroupInviteNotification,
  [UserNotificationTypes.FRIEND_REQUEST_TYPE]: FriendRequestNotification,
  [UserNotificationTypes.EVENT_TEAM_INVITE]: EventTeamInviteNotification,
  [UserNotificationTypes.NEW_DIRECT_MESSAGE_ADMIN_SUPPORT]: NewDirectMessageAdminSupport,
}

export const GenericNotification = observer(function GenericNotification({ notification }: Props) {
  const rootStore = useStores()
  const navigation = use(NavigationContext)
  if (notification.archived) return null

  const Row = rowsWithButtons[notification.notification_type as UserNotificationType]
  if (Row) return <Row notification={notification} />
  return (
    <NotificationRow
      notification={notification}
      icon={getNotificationKind(notification.notification_type).icon}
      onPress={() => void handleNotificationOnPress({ notificationData: notification.payload, rootStore, navigation })}
    />
  )
})
