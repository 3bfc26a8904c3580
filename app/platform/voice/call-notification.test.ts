import { wait } from 'app/utils/wait'
import notifee from 'react-native-notify-kit'
import { endCallNotification, prepareCallNotification, showCallNotification } from './call-notification'

jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'))

test('the app works on in the background for as long as the call lasts, and no longer', async () => {
  await prepareCallNotification(() => {})
  const startService = () => jest.mocked(notifee.registerForegroundService).mock.lastCall?.[0]({})
  for (let calls = 0; calls < 2; calls++) {
    let isOver = false
    await showCallNotification({ title: 'Call', buttons: [] })
    const service = startService()?.then(() => {
      isOver = true
    })
    await showCallNotification({ title: 'Call, muted', buttons: [] })
    expect(isOver).toBe(false)
    await endCallNotification()
    await service
  }
  await startService() // late: nothing left to wait for
})

test('a call that ends while its service starts ends it afterwards, which Android demands', async () => {
  const { displayNotification, stopForegroundService } = jest.mocked(notifee)
  let start = (_id: string) => {}
  displayNotification.mockReturnValueOnce(new Promise((resolve) => (start = resolve)))
  const shown = showCallNotification({ title: 'Call', body: '<Ana> & Ben', buttons: [] })
  stopForegroundService.mockClear()
  const ended = endCallNotification()
  await wait(0)
  expect(displayNotification).toHaveBeenLastCalledWith(expect.objectContaining({ body: '&lt;Ana> &amp; Ben' }))
  expect(stopForegroundService).not.toHaveBeenCalled()
  start('active_voice_notification')
  await Promise.all([shown, ended])
  expect(stopForegroundService).toHaveBeenCalledTimes(1)
})

test('a call has its notification although the channel for it could not be opened at first', async () => {
  jest.resetModules()
  const { createChannel, displayNotification } = jest.mocked<typeof notifee>(require('react-native-notify-kit').default)
  const fresh: typeof import('./call-notification') = require('./call-notification')
  createChannel.mockRejectedValueOnce(new Error('Not now'))
  await expect(fresh.prepareCallNotification(() => {})).rejects.toThrow('Not now')
  await fresh.showCallNotification({ title: 'Call', buttons: [] })
  expect(createChannel).toHaveBeenCalledTimes(2)
  expect(displayNotification).toHaveBeenCalledTimes(1)
})
