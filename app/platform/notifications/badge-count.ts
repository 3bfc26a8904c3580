import { AppState } from 'react-native'
import notifee from 'react-native-notify-kit'
import { recordError } from '../telemetry/crash-reports'
import type { BadgeCount } from './badge-count.types'

/** Whether displayed notifications may be for messages that have been read since, here or on another device. */
let mayBeRead = true

async function show(count: number, isUpToDate: boolean) {
  const isAllRead = count === 0 && isUpToDate && mayBeRead
  // Notifications that arrive while the count stays 0 are for uncounted messages, such as a lobby's: they stay.
  mayBeRead = count > 0 || !isUpToDate
  await notifee.setBadgeCount(count)
  // Android's icon badge counts notifications. A call's isn't cancelled, since it belongs to a foreground service.
  if (isAllRead) await notifee.cancelDisplayedNotifications()
}

export const { setBadgeCount }: BadgeCount = {
  setBadgeCount(count, isUpToDate = false) {
    // Counts also reload in the background during a call, when the user may not have noticed a lobby’s message yet.
    const isInBackground = AppState.currentState === 'background'
    void show(count, isUpToDate && !isInBackground).catch(recordError)
  },
}
