import notifee, { type Event } from 'react-native-notify-kit'

const listeners = new Set<(event: Event) => void>()

const tell = (event: Event) => {
  for (const listener of listeners) listener(event)
}

/** Events of the app's local notifications. The library accepts only one background listener. */
export function onNotificationEvent(listener: (event: Event) => void) {
  if (!listeners.size) {
    notifee.onForegroundEvent(tell)
    notifee.onBackgroundEvent(async (event) => tell(event))
  }
  listeners.add(listener)
}
