import { StackActions } from '@react-navigation/native'
import type { ObjectType } from 'app/api/records/object-types'
import {
  goToCommentScreen,
  goToCommunityScreen,
  goToDMScreen,
  goToEventDetailsScreen,
  goToProfileScreen,
} from 'app/go-to'
import { RootNavigation } from 'app/go-to/root-navigation'
import { getOpenRoute } from 'app/go-to/steps'
import { UserNotificationObjectTypes as Objects } from 'app/models/notifications-store/notification-types'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { getNotificationKind, type NotificationPress } from './notification-kinds'

type Open = (press: NotificationPress) => void

const openPost: Open = ({ navigation, notificationData: { object_id = '', object_type } }) =>
  goToCommentScreen(navigation, {
    objectId: object_id,
    objectType: object_type as ObjectType,
    isSingleObject: true,
  })

const objectPages: Record<string, Open | undefined> = {
  [Objects.EVENT]: ({ navigation, notificationData: { event_id = '' } }) =>
    goToEventDetailsScreen(navigation, { eventId: event_id }),
  [Objects.COMMUNITY]: ({ navigation, notificationData: { object_id = '' } }) =>
    goToCommunityScreen(navigation, { communityId: object_id }),
  [Objects.USER_ACTIVITY]: openPost,
  [Objects.USER_MEDIA]: openPost,
  [Objects.USER]: ({ navigation, notificationData: { object_id } }) =>
    goToProfileScreen(navigation, { userId: object_id }),
  [Objects.DM_CONTEXT]: ({ navigation, notificationData: { object_id: dmContextId }, rootStore }) => {
    const { name, params } = getOpenRoute(navigation) ?? {}
    // The params of a screen lack the id of a chat that was created on it.
    const isOpen =
      params?.dmContextId === dmContextId || rootStore.directMessageStore.getContext(dmContextId)?.onDMScreen
    // A user who left the app with the chat open may return by every reply: replace the screen instead of stacking
    // another. The new one starts at the latest message.
    if (name === 'dmScreen' && isOpen) RootNavigation.dispatch(StackActions.replace(name, { ...params, dmContextId }))
    else goToDMScreen(navigation, { dmContextId })
  },
}

/** Opens the post that a comment belongs to. */
const openRoot: Open = ({ navigation, notificationData }) => {
  const { root_object_id, root_object_type = Objects.USER_MEDIA, comment_id } = notificationData
  if (!root_object_id || root_object_type !== Objects.USER_MEDIA) return
  goToCommentScreen(navigation, {
    objectId: root_object_id,
    objectType: root_object_type,
    scrollToCommentId: comment_id,
    isSingleObject: true,
  })
}

/** Opens the screen for a pressed notification: by its kind, or else by the object that it refers to. */
export async function handleNotificationOnPress(press: NotificationPress) {
  const { notification_type, object_type = '' } = press.notificationData
  const kind = getNotificationKind(notification_type)
  const open = kind.open ?? objectPages[object_type] ?? openRoot
  try {
    await open(press)
    kind.notice?.(press.notificationData)
  } catch (error) {
    recordError(error)
  }
}
