import notifee, { AndroidForegroundServiceType, AndroidImportance, EventType } from 'react-native-notify-kit'
import { onNotificationEvent } from './notification-events'

interface CallNotification {
  title: string
  body?: string
  /** `title` may contain simple HTML. */
  buttons: { id: string; title: string }[]
}

const CHANNEL = 'tolva_voice_notification_channel'

/** Resolved when the call ends. While the foreground service waits for it, timers run in the background too. */
let callEnds: Promise<void> | undefined
let endCall = () => {}

/** Subscribe once: otherwise each press would be handled once per call so far. */
export async function prepareCallNotification(onPress: (id?: string) => void) {
  notifee.registerForegroundService(async () => callEnds)
  onNotificationEvent((event) => {
    if (event.type === EventType.ACTION_PRESS) onPress(event.detail.pressAction?.id)
  })
  await notifee.createChannel({
    id: CHANNEL,
    name: 'Tolva',
    lights: false,
    vibration: false,
    importance: AndroidImportance.HIGH,
  })
}

/** Replaces the current notification. Its foreground service keeps the microphone. */
export async function showCallNotification({ title, body, buttons }: CallNotification) {
  callEnds ??= new Promise((resolve) => {
    endCall = resolve
  })
  await notifee.displayNotification({
    id: 'active_voice_notification',
    title,
    body,
    android: {
      channelId: CHANNEL,
      smallIcon: 'notification_icon',
      asForegroundService: true,
      foregroundServiceTypes: [AndroidForegroundServiceType.FOREGROUND_SERVICE_TYPE_MICROPHONE],
      ongoing: true,
      onlyAlertOnce: true,
      colorized: true,
      pressAction: { id: 'default' },
      actions: buttons.map((button) => ({ title: button.title, pressAction: { id: button.id } })),
    },
  })
}

export async function endCallNotification() {
  callEnds = undefined
  endCall()
  await notifee.stopForegroundService()
}
