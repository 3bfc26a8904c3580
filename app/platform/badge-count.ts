import notifee from 'react-native-notify-kit'
import type { BadgeCount } from './badge-count.types'
import { recordError } from './crash-reports'

export const { setBadgeCount }: BadgeCount = {
  setBadgeCount: (count) => void notifee.setBadgeCount(count).catch(recordError),
}
