import notifee from 'react-native-notify-kit'
import type { BadgeCount } from './badge-count.types'

jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'))

const { clearReadNotifications }: BadgeCount = jest.requireActual('./badge-count.ts')

test('notifications stay while the app is in the background', () => {
  const { cancelDisplayedNotifications } = jest.mocked(notifee)
  const state = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  clearReadNotifications()
  expect(cancelDisplayedNotifications).not.toHaveBeenCalled()
  state.mockRestore()
  clearReadNotifications()
  expect(cancelDisplayedNotifications).toHaveBeenCalledTimes(1)
})
