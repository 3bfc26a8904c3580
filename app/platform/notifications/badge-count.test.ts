import { wait } from 'app/utils/wait'
import notifee from 'react-native-notify-kit'
import type { BadgeCount } from './badge-count.types'

jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'))

const { setBadgeCount }: BadgeCount = jest.requireActual('./badge-count.ts')

test('notifications go once everything is read, but not one that comes while nothing is unread', async () => {
  const { cancelDisplayedNotifications } = jest.mocked(notifee)
  for (const count of [0, 2, 1]) setBadgeCount(count)
  await wait(0)
  expect(cancelDisplayedNotifications).not.toHaveBeenCalled()
  for (const count of [0, 0]) setBadgeCount(count)
  await wait(0)
  expect(cancelDisplayedNotifications).toHaveBeenCalledTimes(1)
})
