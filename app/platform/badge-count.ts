import notifee from 'react-native-notify-kit'
import type { BadgeCount } from './badge-count.types'
import { recordError } from './crash-reports'

const show = async (count: number) => notifee.setBadgeCount(count)

export const { setBadgeCount }: BadgeCount = {
  setBadgeCount: (count) => void show(count).catch(recordError),
}
