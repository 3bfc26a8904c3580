import notifee, { AndroidImportance, EventType } from 'react-native-notify-kit'
import { recordError } from './crash-reports'
import type { LocalNotification, LocalNotifications } from './local-notifications.types'
import { onNotificationEvent } from './notification-events'

const CHANNEL = 'tolva_notification_channel'

/** At once: the system uses it too, for messages that come while the app is away. */
const channelReady = notifee
  .createChannel({
    id: CHANNEL,
    name: 'Tolva',
    importance: AndroidImportance.DEFAULT,
    vibration: true,
    lights: false,
  })
  .catch(recordError)

// Otherwise presses on push messages would go to the local notifications' library, which nobody asks for them.
notifee.setNotificationConfig({ ios: { handleRemoteNotifications: false } }).catch(recordError)

async function show({ title, body, imageUrl, data }: LocalNotification) {
  await channelReady
  const android = {
    channelId: CHANNEL,
    smallIcon: 'notification_icon',
    ...(imageUrl && { largeIcon: imageUrl }), // even an undefined one is refused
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
