import { escapeHtml } from 'app/utils/escape-html'
import notifee, { AndroidImportance, EventType, type Notification } from 'react-native-notify-kit'
import { IS_ANDROID } from '../constants'
import { reportUse } from '../lifecycle/last-use'
import { recordError } from '../telemetry/crash-reports'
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

/** Android parses notification texts as HTML. */
const asShown = (text: string) => (IS_ANDROID ? escapeHtml(text) : text)

async function show({ title, body, imageUrl, data }: LocalNotification) {
  await channelReady
  const android = {
    channelId: CHANNEL,
    smallIcon: 'notification_icon',
    ...(imageUrl && { largeIcon: imageUrl }), // the library rejects even undefined values
    pressAction: { id: 'default' },
  }
  await notifee.displayNotification({ title: asShown(title), body: body && asShown(body), data, android })
}

let press: Parameters<LocalNotifications['onLocalNotificationPress']>[0] | undefined
let pressedId: string | undefined = ''

/** The press that opened the app may be reported twice: as an event and as the initial notification. */
function tell(notification?: Notification) {
  if (!notification?.data || notification.id === pressedId) return
  pressedId = notification.id
  reportUse()
  press?.(notification.data as Record<string, string>)
}

export const { showLocalNotification, clearNotifications, onLocalNotificationPress }: LocalNotifications = {
  showLocalNotification: (notification) => void show(notification).catch(recordError),
  clearNotifications: () => void notifee.cancelAllNotifications().catch(recordError),
  onLocalNotificationPress(listener) {
    if (!press) {
      onNotificationEvent(({ type, detail }) => {
        if (type === EventType.PRESS) tell(detail.notification)
      })
      notifee.getInitialNotification().then((opened) => tell(opened?.notification), recordError)
    }
    press = listener
  },
}
