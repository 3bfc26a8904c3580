import { startStores } from 'app/models/testing/start-stores'
import { resetVoiceService, whoIsIn } from 'app/models/testing/voice-service'
import { onForeground } from 'app/platform/app-state'
import { syncBundle } from 'app/platform/bundle-update'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { raisePopups } from './raise-popups'

jest.mock('app/platform/voice', () => require('app/models/testing/voice-service'))
jest.mock('app/platform/app-state', () => ({ onForeground: jest.fn(() => () => {}) }))
jest.mock('app/platform/bundle-update', () => ({ syncBundle: jest.fn(async () => {}) }))

test('an update of the code ends no call, and leaves none behind that begins meanwhile', async () => {
  const app = await startStores()
  const { authStore, lobbyStore, voiceStore } = app.stores
  await app.signIn('ana')
  await lobbyStore.createLobby()
  await lobbyStore.getCurrentLobby()
  await lobbyStore.getLobbyDmContextId()
  const channel = lobbyStore.dmContextId
  const stop = raisePopups(app.stores)
  const comeBack = jest.mocked(onForeground).mock.lastCall?.[0]

  await voiceStore.joinVoice(channel)
  const onInstalled = jest.fn()
  jest.mocked(syncBundle).mockImplementationOnce(({ mayInstall }) => mayInstall().then(onInstalled))
  comeBack?.()
  comeBack?.()
  await wait(1000)
  expect(onInstalled).not.toHaveBeenCalled()
  expect(whoIsIn(channel)).toEqual(['user-ana'])
  voiceStore.leaveVoice()
  comeBack?.()
  await until(() => onInstalled.mock.calls.length > 0)

  await voiceStore.joinVoice(channel)
  authStore.setCodePushStatus('INSTALLING_UPDATE', 0, 'user-store')
  expect(whoIsIn(channel)).toEqual([])

  stop()
  await app.stop()
  resetVoiceService()
})
