import notifee, { type Event } from 'react-native-notify-kit'

const listeners = new Set<(event: Event) => void>()

const tell = (event: Event) => {
  for (const listener of listeners) listener(event)
}

/** What happens to the notifications that the app itself has shown. The system takes only one listener while it is away. */
export function onNotificationEvent(listener: (event: Event) => void) {
  if (!listeners.size) {
    notifee.onForegroundEvent(tell)
    notifee.onBackgroundEvent(async (event) => tell(event))
  }
  listeners.add(listener)
}
