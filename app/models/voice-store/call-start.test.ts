import * as notification from 'app/platform/voice/call-notification'
import type { VoiceEvents } from 'app/platform/voice/voice.types'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { storesForEachTest } from '../testing/start-stores'
import { engines } from '../testing/voice-service'
import { ForegroundService } from './foreground-service'

const mockSteps: string[] = []
const mockMicrophone = { isAllowed: true }
jest.mock('app/platform/voice/voice', () => ({
  createVoiceEngine(events: VoiceEvents) {
    const engine = jest.requireActual('../testing/voice-service').createVoiceEngine(events)
    const join = (...args: unknown[]) => {
      mockSteps.push('join')
      return engine.join(...args)
    }
    const askMicrophone = async () => {
      mockSteps.push('microphone')
      return mockMicrophone.isAllowed
    }
    return { ...engine, join, askMicrophone }
  },
}))
jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))
jest.mock('app/platform/voice/call-notification')
jest.mock('./foreground-service', () => require('./foreground-service.android'))

const { prepareCallNotification, showCallNotification, endCallNotification } = jest.mocked(notification)
prepareCallNotification.mockResolvedValue()
showCallNotification.mockImplementation(async ({ title }) => void mockSteps.push(title.replace(/ - .*/, '')))
endCallNotification.mockImplementation(async () => void mockSteps.push('end'))

const isInFront = jest.spyOn(document, 'visibilityState', 'get')
function bring(to: 'front' | 'background') {
  isInFront.mockReturnValue(to === 'front' ? 'visible' : 'hidden')
  document.dispatchEvent(new Event('visibilitychange'))
}

const app = storesForEachTest('ana')

/** The steps since the last time. */
const steps = () => mockSteps.splice(0).join(', ')

test('on Android a call starts with the microphone, then its service, and never from the background', async () => {
  ForegroundService.setRootStore(app.stores)
  const { voiceStore, environment } = app.stores
  const askForToken = jest.spyOn(environment.api, 'getVoiceTokenForDMContext')
  askForToken.mockResolvedValue({ kind: 'ok', token: 'token', channelName: 'channel' })

  bring('front')
  await voiceStore.joinVoice('chat')
  expect(steps()).toBe('microphone, Joining Voice, join, Voice Connected')

  bring('background')
  engines['user-ana']?.events.lost()
  await until(() => voiceStore.inVoice && !voiceStore.isLoading)
  expect(steps()).toBe('microphone, Voice Connected, join, Voice Connected') // it still runs
  voiceStore.leaveVoice()
  expect(steps()).toBe('end')

  void voiceStore.joinVoice('chat')
  await wait(50)
  expect([steps(), voiceStore.isLoading]).toEqual(['microphone', true])
  bring('front')
  await until(() => voiceStore.inVoice)
  expect(steps()).toBe('Joining Voice, join, Voice Connected')
  voiceStore.leaveVoice()
  steps()

  bring('background')
  const left = voiceStore.joinVoice('chat')
  await wait(50)
  voiceStore.leaveVoice()
  bring('front')
  await left
  expect(steps()).toBe('microphone')

  askForToken.mockResolvedValueOnce({ kind: 'not-found' })
  await voiceStore.joinVoice('chat')
  expect(steps()).toBe('microphone, Joining Voice, end')
  mockMicrophone.isAllowed = false
  await voiceStore.joinVoice('chat')
  expect(steps()).toBe('microphone')
})
