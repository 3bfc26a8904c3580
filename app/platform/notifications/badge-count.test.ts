import { wait } from 'app/utils/wait'
import notifee from 'react-native-notify-kit'
import type { BadgeCount } from './badge-count.types'

jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'))

const { setBadgeCount }: BadgeCount = jest.requireActual('./badge-count.ts')

test('notifications are cleared once everything is read, also on another device, but later ones stay', async () => {
  const removals: number[] = []
  const updates: Parameters<typeof setBadgeCount>[] = [
    [0, false], // start: only one of the two counts is loaded
    [0, true],
    [0, true],
    [2, true],
    [0, true],
    [0, false], // return to the app
    [0, true],
  ]
  for (const update of updates) {
    setBadgeCount(...update)
    await wait(0)
    removals.push(jest.mocked(notifee).cancelDisplayedNotifications.mock.calls.length)
  }
  expect(removals).toEqual([0, 1, 1, 1, 2, 2, 3])
})

test('notifications stay while the app is in the background', async () => {
  const { cancelDisplayedNotifications } = jest.mocked(notifee)
  const state = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  setBadgeCount(0, false) // the network returns
  cancelDisplayedNotifications.mockClear()
  setBadgeCount(0, true)
  await wait(0)
  expect(cancelDisplayedNotifications).not.toHaveBeenCalled()

  state.mockRestore()
  setBadgeCount(0, true)
  await wait(0)
  expect(cancelDisplayedNotifications).toHaveBeenCalledTimes(1)
})
