import { startStores } from 'app/models/testing/start-stores'
import { resetVoiceService, whoIsIn } from 'app/models/testing/voice-service'
import { syncBundle } from 'app/platform/updates/bundle-update'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { raisePopups } from './raise-popups'

jest.mock('app/platform/voice/voice', () => require('app/models/testing/voice-service'))
jest.mock('app/platform/updates/bundle-update', () => ({ syncBundle: jest.fn(async () => {}) }))

function leaveAndReturn() {
  for (const state of ['hidden', 'visible'] as const) {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state)
    document.dispatchEvent(new Event('visibilitychange'))
  }
}

test('a code update waits for a call to end, and leaves a call that begins during installation', async () => {
  const app = await startStores()
  const { authStore, lobbyStore, voiceStore } = app.stores
  await app.signIn('ana')
  await lobbyStore.createLobby()
  await lobbyStore.getCurrentLobby()
  await lobbyStore.getLobbyDmContextId()
  const channel = lobbyStore.dmContextId
  const stop = raisePopups(app.stores)

  await voiceStore.joinVoice(channel)
  const onInstalled = jest.fn()
  jest.mocked(syncBundle).mockImplementationOnce(({ mayInstall }) => mayInstall().then(onInstalled))
  leaveAndReturn()
  leaveAndReturn()
  await wait(1000)
  expect(onInstalled).not.toHaveBeenCalled()
  expect(whoIsIn(channel)).toEqual(['user-ana'])
  voiceStore.leaveVoice()
  leaveAndReturn()
  await until(() => onInstalled.mock.calls.length > 0)

  await voiceStore.joinVoice(channel)
  authStore.setCodePushStatus('INSTALLING_UPDATE', 0, 'user-store')
  expect(whoIsIn(channel)).toEqual([])

  stop()
  await app.stop()
  resetVoiceService()
})

test('new rewards are shown even if the first request after a return fails', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const stop = raisePopups(app.stores)
  await app.local.rewards('ana', 'spring-cup-key')
  await app.local.fail({ method: 'GET', path: '/event-rewards/new-popup-rewards', status: 500 })
  leaveAndReturn()
  await until(() => app.stores.popupStore.currentPopup === 'EVENT_REWARD_POPUP')

  stop()
  await app.stop()
})
