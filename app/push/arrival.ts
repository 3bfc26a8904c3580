import type { Navigation } from 'app/go-to/steps'
import { UserNotificationObjectTypes } from 'app/models/notifications-store/notification-types'
import type { RootStore } from 'app/models/root-store/root-store'
import { showLocalNotification } from 'app/platform/notifications/local-notifications'
import type { PushMessage } from 'app/platform/notifications/push.types'
import { latestOnly } from 'app/utils/latest-only'
import { wait } from 'app/utils/wait'
import { handleDataPush } from './data-push'
import { BURST_PAUSE, getNotificationKind } from './notification-kinds'

const isAboutChat = ({ object_type }: PushMessage['data']) => object_type === UserNotificationObjectTypes.DM_CONTEXT

const staleChats = new Set<string>()
const reloadChats = latestOnly(async ({ directMessageStore }: RootStore) => {
  const ids = [...staleChats]
  staleChats.clear()
  await Promise.all(ids.map(directMessageStore.onDMNotification))
  await wait(BURST_PAUSE)
})

/** Reloads what a message makes stale. Resolves once a press on it can be handled. */
export async function fetchDataForNotification(data: PushMessage['data'], rootStore: RootStore) {
  const { notificationsStore } = rootStore
  if (!isAboutChat(data)) notificationsStore.getNewNotifications()
  else if (data.object_id) {
    staleChats.add(data.object_id)
    void reloadChats(rootStore)
  }
  // No new notification: some were read or deleted on another device, or withdrawn by the server.
  if (!data.notification_type && !data.object_type) void notificationsStore.refreshNewest()
  await getNotificationKind(data.notification_type).refresh?.(rootStore, data)
}

function displayNotification({ notification, data }: PushMessage, { directMessageStore }: RootStore) {
  if (isAboutChat(data) && directMessageStore.getContext(data.object_id)?.onDMScreen) return
  const { title, body } = notification ?? {}
  if (title && data.showInForeground) showLocalNotification({ title, body, imageUrl: data.imageUrl, data })
}

/** Handles a message in the foreground. Silent ones only update stores. */
export function onRemoteMessage(message: PushMessage, rootStore: RootStore, navigation: Navigation) {
  if (!rootStore.userStore.isLoggedIn) return // for a user who has signed out: the push service may not know yet
  const { data } = message
  if (data.data_push_type) return handleDataPush({ notificationData: data, rootStore, navigation })
  void fetchDataForNotification(data, rootStore)
  displayNotification(message, rootStore)
}
