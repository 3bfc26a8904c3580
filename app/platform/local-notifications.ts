import notifee, { AndroidImportance, EventType } from 'react-native-notify-kit'
import { recordError } from './crash-reports'
import type { LocalNotifications } from './local-notifications.types'
import { onNotificationEvent } from './notification-events'

const channel = {
  id: 'tolva_notification_channel',
  name: 'Tolva',
  importance: AndroidImportance.DEFAULT,
  vibration: true,
  lights: false,
}

const show: LocalNotifications['showLocalNotification'] = async ({ title, body, imageUrl, data }) => {
  const channelId = await notifee.createChannel(channel)
  const android = { channelId, smallIcon: 'notification_icon', largeIcon: imageUrl, pressAction: { id: 'default' } }
  await notifee.displayNotification({ title, body, data, android })
}

export const { showLocalNotification, onLocalNotificationPress }: LocalNotifications = {
  showLocalNotification: (notification) => void Promise.resolve(show(notification)).catch(recordError),
  onLocalNotificationPress: (listener) =>
    onNotificationEvent(({ type, detail }) => {
      if (type === EventType.PRESS && detail.notification?.data)
        listener(detail.notification.data as Record<string, string>)
    }),
}
