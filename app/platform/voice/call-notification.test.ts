import { wait } from 'app/utils/wait'
import notifee from 'react-native-notify-kit'
import { endCallNotification, prepareCallNotification, showCallNotification } from './call-notification'

jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'))

test('the foreground service runs as long as the call, and no longer', async () => {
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

test('if a call ends while its service is starting, the service stops only afterwards', async () => {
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

test('a call shows its notification even if creating the channel fails at first', async () => {
  jest.resetModules()
  const { createChannel, displayNotification } = jest.mocked<typeof notifee>(require('react-native-notify-kit').default)
  const fresh: typeof import('./call-notification') = require('./call-notification')
  createChannel.mockRejectedValueOnce(new Error('Not now'))
  await expect(fresh.prepareCallNotification(() => {})).rejects.toThrow('Not now')
  await fresh.showCallNotification({ title: 'Call', buttons: [] })
  expect(createChannel).toHaveBeenCalledTimes(2)
  expect(displayNotification).toHaveBeenCalledTimes(1)
})
