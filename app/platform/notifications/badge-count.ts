import { AppState } from 'react-native'
import notifee from 'react-native-notify-kit'
import { recordError } from '../telemetry/crash-reports'
import type { BadgeCount } from './badge-count.types'

export const { setBadgeCount, clearReadNotifications }: BadgeCount = {
  setBadgeCount: (count) => void notifee.setBadgeCount(count).catch(recordError),
  clearReadNotifications() {
    // In the background, e.g. during a call, the user may not have noticed a lobby's message yet, which isn't counted.
    if (AppState.currentState === 'background') return
    // Android's icon badge counts notifications. A call's isn't cancelled, since it belongs to a foreground service.
    notifee.cancelDisplayedNotifications().catch(recordError)
  },
}
