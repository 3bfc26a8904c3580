import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana')
let code: string
const store = () => app.stores.gameConnectStore

beforeEach(async () => {
  const page = await fetch(`${app.url}/golf`)
  code = new URL(page.url).pathname.split('/').at(-1) ?? '' // the game shows it
})

const answerInGame = (answer: string) =>
  fetch(`${app.url}/golf/${code}`, {
    method: 'POST',
    body: `answer=${answer}`, // the simulated browser's URLSearchParams would be sent as plain text
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
  })

const confirmOnPhone = async () => {
  await store().startGameConnect(code)
  expect(store()).toMatchObject({ gameConnectState: 'start', gameConnectData: { gamer_tag: 'Birdie_Ana' } })
  void store().confirmGameConnect()
  await until(() => store().gameConnectState === 'pending')
}

test('an account is connected once its player has confirmed in the app and in the game', async () => {
  await confirmOnPhone()
  await answerInGame('confirm')
  await Promise.all([store().gameConnectSuccess(), store().gameConnectSuccess()]) // reported twice
  expect(store().gameConnectState).toBe('done')
  expect(store().defaultCommunities.length).toBeGreaterThan(0)
  expect([...app.stores.gameVerificationStore.newVerifiedGameIds]).toEqual(['pga-tour-2k23-id'])
  store().closeGameConnect()
  expect(store()).toMatchObject({ gameConnectState: null, gameConnectData: { game_id: null } })
})

test.each([
  ['LOGIN_CODE_NOT_FOUND', 'QR Code expired.', ''],
  ['LOGIN_CODE_NO_LINKED_ACCOUNTS_2K', 'Please connect your 2K account in-game', '/support/pga-tour-2k23'],
])('a code refused with %s shows why', async (refusal, words, help) => {
  await app.local.fail({ method: 'POST', path: '/login-codes/scan', status: 400, body: { code: refusal } })
  await store().startGameConnect(code)
  expect(store().gameConnectState).toBe('error')
  expect(store().gameConnectErrorMessage).toContain(words)
  expect(store().gameConnectErrorHelpLink).toContain(help)
})

test('a late response to the app doesn’t undo the game’s confirmation', async () => {
  await store().startGameConnect(code)
  await app.local.fail({ method: 'POST', path: '/login-codes/*/confirm-phone', delayMs: 400 })
  const confirming = store().confirmGameConnect()
  await store().gameConnectSuccess()
  await confirming
  expect(store().gameConnectState).toBe('done')
})

test('an answer in the game without a push message shows on return, even if the first request fails', async () => {
  await confirmOnPhone()
  await store().afterReturn()
  expect(store().gameConnectState).toBe('pending')
  await answerInGame('confirm')
  await app.local.fail({ method: 'POST', path: '/login-codes/*/confirm-phone', status: 500, times: 2 })
  await Promise.all([store().afterReturn(), store().afterReturn()])
  await until(() => store().gameConnectState === 'done')
})

test('a refusal in the game without a push message shows on return', async () => {
  await confirmOnPhone()
  await answerInGame('deny')
  await store().afterReturn()
  expect(store().gameConnectState).toBe('error')
})

test('the answer in the game also shows after a return during the app’s own confirmation', async () => {
  await store().startGameConnect(code)
  await app.local.fail({ method: 'POST', path: '/login-codes/*/confirm-phone', delayMs: 300 })
  void store().confirmGameConnect()
  await store().afterReturn()
  await until(() => store().gameConnectState === 'pending')
  await answerInGame('confirm')
  await until(() => store().gameConnectState === 'done')
})

test('a return still connects the account after a time-out, but sends no request after a cancellation', async () => {
  await confirmOnPhone()
  store().displayError('Your request in-game has timed out.')
  await answerInGame('confirm')
  await store().afterReturn()
  expect(store().gameConnectState).toBe('done')

  const asked = () => app.askedBy('POST', '/login-codes/')
  await store().cancelGameConnect()
  const before = (await asked()).length
  await store().afterReturn()
  expect([store().gameConnectState, (await asked()).length]).toEqual(['cancel', before])
})

test('a confirmation or refusal without a pending connection opens no popup', async () => {
  await store().gameConnectSuccess()
  store().gameConnectDeny()
  expect(store().gameConnectState).toBeNull()
  expect(await app.askedBy('GET', '/games//')).toEqual([])
  expect([...app.stores.gameVerificationStore.newVerifiedGameIds]).toEqual([])
})
