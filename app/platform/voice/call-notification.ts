import { escapeHtml } from 'app/utils/escape-html'
import notifee, { AndroidForegroundServiceType, AndroidImportance, EventType } from 'react-native-notify-kit'
import { onNotificationEvent } from '../notifications/notification-events'

interface CallNotification {
  title: string
  body?: string
  /** Their titles may contain simple HTML. */
  buttons: { id: string; title: string }[]
}

const CHANNEL = 'tolva_voice_notification_channel'

/** Resolved when the call ends. While the foreground service waits for it, timers run in the background too. */
let callEnds: Promise<void> | undefined
let endCall = () => {}

/** Android crashes an app that stops a service which has yet to start: one change waits for the other. */
let lastChange = Promise.resolve()
function inTurn(change: () => Promise<void>) {
  const turn = lastChange.then(change)
  lastChange = turn.catch(() => {})
  return turn
}

let channel: Promise<string> | undefined
/** Notifications need the channel. If creating it fails, the next notification tries again. */
function openChannel() {
  channel ??= notifee.createChannel({
    id: CHANNEL,
    name: 'Tolva',
    lights: false,
    vibration: false,
    importance: AndroidImportance.HIGH,
  })
  return channel.catch((error) => {
    channel = undefined
    throw error
  })
}

/** Subscribe once: otherwise each press would be handled once per call so far. */
export async function prepareCallNotification(onPress: (id?: string) => void) {
  notifee.registerForegroundService(async () => callEnds)
  onNotificationEvent((event) => {
    if (event.type === EventType.ACTION_PRESS) onPress(event.detail.pressAction?.id)
  })
  await openChannel()
}

/** Replaces the current notification. Its foreground service keeps the microphone. */
export const showCallNotification = ({ title, body, buttons }: CallNotification) =>
  inTurn(async () => {
    callEnds ??= new Promise((resolve) => {
      endCall = resolve
    })
    await openChannel()
    await notifee.displayNotification({
      id: 'active_voice_notification',
      title,
      body: body && escapeHtml(body),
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
  })

export const endCallNotification = () =>
  inTurn(async () => {
    callEnds = undefined
    endCall()
    await notifee.stopForegroundService()
  })
