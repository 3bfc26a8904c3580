import { startStores } from 'app/models/testing/start-stores'
import { showAlert } from 'app/platform/overlays/dialogs'
import { answerLobbyRequest } from './lobby-request'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))
const alert = jest.mocked(showAlert)

const gone = 'This request is no longer open.'
const isFull = { status: 403, body: { code: 'NotAllowed', message: 'This lobby is full.' } }

test.each([
  ['a wish to join that was taken back', 'true', undefined, gone],
  ['an invitation that was taken back', 'false', undefined, gone],
  ['an invitation that the server refuses', 'false', isFull, 'This lobby is full.'],
])('a failed acceptance shows the reason: %s', async (_, is_join_request, refusal, why) => {
  const app = await startStores()
  await app.signIn('ana')
  await app.stores.lobbyStore.createLobby()
  if (refusal) await app.local.fail({ method: 'POST', path: '/lobby-request/*/accept', ...refusal })
  await answerLobbyRequest({
    notificationData: { username: 'ben', lobby_request_id: 'gone', is_join_request },
    rootStore: app.stores,
    navigation: undefined,
  })
  const told = new Promise((resolve) => alert.mockImplementationOnce(resolve))
  const [, , buttons] = alert.mock.lastCall ?? []
  buttons?.find(({ text }) => text === 'Accept')?.onPress?.('')
  expect(await told).toBe('Lobby Accept Error')
  expect(alert.mock.lastCall?.[1]).toBe(why)
  await app.stop()
})
