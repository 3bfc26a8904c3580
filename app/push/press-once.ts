import type { Navigation } from 'app/go-to/steps'
import type { RootStore } from 'app/models/root-store/root-store'
import type { PushMessage } from 'app/platform/notifications/push.types'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { handleNotificationOnPress } from './handle-notification-on-press'

/** How long a press is remembered: the system may report it several times. */
const REMEMBERED_MILLIS = 10_000

/** Handles a press once, as soon as navigation is ready. */
export function onPressNotification(data: PushMessage['data'], rootStore: RootStore, navigation: Navigation) {
  const { navigationStore, notificationsStore } = rootStore
  if (!navigationStore.isNavigationReady) return notificationsStore.setUnhandledNotification(data)
  if (navigationStore.showAuthFlow) return // the notification outlived its user's session

  const { user_notification_id: id, notification_type, object_id, object_type } = data
  if (id) {
    if (notificationsStore.handledNotificationIds.includes(id)) return
    notificationsStore.addHandledNotificationId(id)
    setTimeout(() => notificationsStore.removeHandledNotificationId(id), REMEMBERED_MILLIS)
  }
  trackHeapEvent({
    name: 'user-notification-interaction',
    payload: { notification_id: id, notification_type, object_id, object_type, source: 'push' },
  })
  void handleNotificationOnPress({ notificationData: data, rootStore, navigation })
}
