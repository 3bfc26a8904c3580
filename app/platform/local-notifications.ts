import notifee, { AndroidImportance, EventType } from 'react-native-notify-kit'
import { recordError } from './crash-reports'
import type { LocalNotification, LocalNotifications } from './local-notifications.types'
import { onNotificationEvent } from './notification-events'

const CHANNEL = 'tolva_notification_channel'

/** Registered at import: the system also needs it for messages that arrive in the background. */
const channelReady = notifee
  .createChannel({
    id: CHANNEL,
    name: 'Tolva',
    importance: AndroidImportance.DEFAULT,
    vibration: true,
    lights: false,
  })
  .catch(recordError)

// Otherwise the local notifications' library would intercept presses on push notifications.
notifee.setNotificationConfig({ ios: { handleRemoteNotifications: false } }).catch(recordError)

async function show({ title, body, imageUrl, data }: LocalNotification) {
  await channelReady
  const android = {
    channelId: CHANNEL,
    smallIcon: 'notification_icon',
    ...(imageUrl && { largeIcon: imageUrl }), // the library rejects even undefined values
    pressAction: { id: 'default' },
  }
  await notifee.displayNotification({ title, body, data, android })
}

let press: Parameters<LocalNotifications['onLocalNotificationPress']>[0] | undefined

export const { showLocalNotification, onLocalNotificationPress }: LocalNotifications = {
  showLocalNotification: (notification) => void show(notification).catch(recordError),
  onLocalNotificationPress(listener) {
    if (!press)
      onNotificationEvent(({ type, detail }) => {
        if (type === EventType.PRESS && detail.notification?.data)
          press?.(detail.notification.data as Record<string, string>)
      })
    press = listener
  },
}
