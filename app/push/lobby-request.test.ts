import { startStores } from 'app/models/testing/start-stores'
import { showAlert } from 'app/platform/dialogs'
import { answerLobbyRequest } from './lobby-request'

jest.mock('app/platform/dialogs', () => ({ showAlert: jest.fn() }))
const alert = jest.mocked(showAlert)

test.each(['true', 'false'])('a yes that comes too late says so (is_join_request: %s)', async (is_join_request) => {
  const app = await startStores()
  await app.signIn('ana')
  await app.stores.lobbyStore.createLobby()
  await answerLobbyRequest({
    notificationData: { username: 'ben', lobby_request_id: 'gone', is_join_request },
    rootStore: app.stores,
    navigation: undefined,
  })
  const told = new Promise((resolve) => alert.mockImplementationOnce(resolve))
  const [, , buttons] = alert.mock.lastCall ?? []
  buttons?.find(({ text }) => text === 'Accept')?.onPress?.('')
  expect(await told).toBe('Lobby Accept Error')
  expect(alert.mock.lastCall?.[1]).toBe('This request is no longer open.')
  await app.stop()
})
