import notifee from 'react-native-notify-kit'
import { recordError } from '../telemetry/crash-reports'
import type { BadgeCount } from './badge-count.types'

let shown = 0

async function show(count: number) {
  const isAllRead = shown > 0 && count === 0
  shown = count
  await notifee.setBadgeCount(count)
  // Android's icons count the notifications that are still there, also those of what has been read in the app.
  if (isAllRead) await notifee.cancelDisplayedNotifications()
}

export const { setBadgeCount }: BadgeCount = {
  setBadgeCount: (count) => void show(count).catch(recordError),
}
