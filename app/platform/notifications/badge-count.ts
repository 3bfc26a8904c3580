import notifee from 'react-native-notify-kit'
import { recordError } from '../telemetry/crash-reports'
import type { BadgeCount } from './badge-count.types'

const show = async (count: number) => notifee.setBadgeCount(count)

export const { setBadgeCount }: BadgeCount = {
  setBadgeCount: (count) => void show(count).catch(recordError),
}
