import type { RootStore } from 'app/models/root-store/root-store'
import * as notification from 'app/platform/voice/call-notification'
import { ForegroundService } from './foreground-service.android'

jest.mock('app/platform/lifecycle/app-state', () => ({ untilActive: async () => {} }))
jest.mock('app/platform/voice/call-notification')
const { prepareCallNotification, showCallNotification, endCallNotification } = jest.mocked(notification)
prepareCallNotification.mockResolvedValue()
showCallNotification.mockResolvedValue()
endCallNotification.mockResolvedValue()

const call = { inVoice: true, muted: false, deafened: false, leaderMuted: false, leaderDeafened: false }
const voiceStore = { ...call, muteVoice: jest.fn(), deafenVoice: jest.fn(), leaveVoice: jest.fn() }
const lobbyStore = { lobbyName: 'Ana & <b>Ben</b>' }
ForegroundService.setRootStore({ voiceStore, lobbyStore } as unknown as RootStore)

const red = (text: string) => `noAction:<span style="color: #f23451">${text}</span>`

test.each([
  [{}, ['mute:Mute', 'deafen:Deafen']],
  [{ muted: true, deafened: true }, ['unmute:Unmute', 'undeafen:Undeafen']],
  [{ muted: true, leaderMuted: true }, [red('Muted'), 'deafen:Deafen']],
  [{ muted: true, leaderDeafened: true }, ['unmute:Unmute', red('Deafened')]],
  [{ leaderMuted: true, leaderDeafened: true }, [red('Muted and Deafened')]],
])('in a call with %j the notification offers %j', async (state, buttons) => {
  Object.assign(voiceStore, call, state)
  await new ForegroundService().startForegroundService()
  expect(showCallNotification).toHaveBeenLastCalledWith({
    title: 'Voice Connected - Tap to return to call',
    body: 'Ana & <b>Ben</b>',
    buttons: ['disconnect:Disconnect', ...buttons].map((button) => {
      const [id, title] = button.split(/:(.*)/)
      return { id, title }
    }),
  })
})

test('presses count once after a second call, and an ended call shows no notification', async () => {
  prepareCallNotification.mockClear()
  const service = new ForegroundService()
  await service.startForegroundService()
  service.stopForegroundService()
  await service.startForegroundService()
  expect(prepareCallNotification).toHaveBeenCalledTimes(1)

  const [press] = prepareCallNotification.mock.lastCall ?? []
  for (const id of ['mute', 'undeafen', 'noAction', undefined, 'disconnect']) press?.(id)
  expect(voiceStore.muteVoice.mock.calls).toEqual([[true]])
  expect(voiceStore.deafenVoice.mock.calls).toEqual([[false]])
  expect(voiceStore.leaveVoice).toHaveBeenCalledTimes(1)

  service.stopForegroundService()
  showCallNotification.mockClear()
  const late = service.startForegroundService()
  service.stopForegroundService()
  await late
  await service.updateForegroundNotification()
  expect(showCallNotification).not.toHaveBeenCalled()
})
