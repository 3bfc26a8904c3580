import { AppState } from 'react-native'
import notifee from 'react-native-notify-kit'
import { recordError } from '../telemetry/crash-reports'
import type { BadgeCount } from './badge-count.types'

/** Notifications from before the start or a return may be of messages that another device has read. */
let mayBeRead = true

async function show(count: number, isUpToDate: boolean) {
  const isAllRead = count === 0 && isUpToDate && mayBeRead
  // While nothing is unread, a notification is of something that isn't counted, such as a lobby's message: it stays.
  mayBeRead = count > 0 || !isUpToDate
  await notifee.setBadgeCount(count)
  // Android's icons count the notifications. A call's stays: Android never cancels a foreground service's here.
  if (isAllRead) await notifee.cancelDisplayedNotifications()
}

export const { setBadgeCount }: BadgeCount = {
  setBadgeCount(count, isUpToDate = false) {
    // During a call the counts also reload behind a game, where a lobby's message has yet to be noticed.
    const isInBackground = AppState.currentState === 'background'
    void show(count, isUpToDate && !isInBackground).catch(recordError)
  },
}
