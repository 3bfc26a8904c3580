import { startStores } from 'app/models/testing/start-stores'
import { resetVoiceService, whoIsIn } from 'app/models/testing/voice-service'
import { onRemoteMessage } from './arrival'

jest.mock('app/platform/voice', () => require('app/models/testing/voice-service'))
afterEach(resetVoiceService)

test('a kicked member is out of the call at once, also while the lobby itself cannot be loaded', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const { lobbyStore, voiceStore } = app.stores
  await lobbyStore.createLobby()
  await lobbyStore.getLobbyDmContextId()
  await voiceStore.joinVoice(lobbyStore.dmContextId)
  expect(whoIsIn(lobbyStore.dmContextId)).toEqual(['user-ana'])

  await app.local.fail({ method: 'GET', path: '/lobby', status: 500, times: 9 })
  onRemoteMessage({ data: { notification_type: 'lobby_kick' } }, app.stores, undefined)
  expect([voiceStore.inVoice, whoIsIn(lobbyStore.dmContextId)]).toEqual([false, []])
  await app.stop()
})
