import { signOnInBrowser } from 'app/platform/links/in-app-browser'
import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

jest.mock('app/platform/links/in-app-browser', () => ({
  isBrowserAvailable: async () => true,
  getReturnAddress: (path: string) => `com.tolva://${path}`,
  signOnInBrowser: jest.fn(),
  closeBrowser: jest.fn(),
}))

jest.mock('app/platform/random-id', () => ({ randomId: () => 'own' }))

const app = storesForEachTest('ana')
const store = () => app.stores.gameVerificationStore

const returnWith = (link: string | null) => jest.mocked(signOnInBrowser).mockResolvedValueOnce(link)
const tokenOf = (account: string) => Buffer.from(account).toString('base64url')
const connected = () => [...store().newVerifiedGameIds]
const sent = () => app.askedBy('POST', '/riot/verify-game')

test('a sign-on connects the game, once, however often its result comes', async () => {
  const token = tokenOf('Larkspur#EUW')
  returnWith(`com.tolva://oauth?access_token=${token}&refresh_token=r&expires_in=3600&state=own`)
  const [, late] = [store().authorizeGame('league-of-legends-id'), store().verifyRiotGame(token)]
  await late
  await until(() => connected().length > 0)
  await store().verifyRiotGame(token)
  expect([connected(), store().currentGameID, (await sent()).length]).toEqual([['league-of-legends-id'], '', 1])
  await until(() => app.stores.gameStore.verifiedGameArray.includes('league-of-legends-id'))
})

test('a sign-on result still counts if it arrives as a link after the page was closed', async () => {
  returnWith(null)
  await store().authorizeGame('valorant-id')
  expect(await sent()).toEqual([])
  await store().verifyRiotGame(tokenOf('Larkspur#EUW'))
  expect(connected()).toEqual(['valorant-id'])
})

test('a sign-on ignores a result with a foreign state', async () => {
  returnWith(`com.tolva://oauth?access_token=${tokenOf('Larkspur#EUW')}&refresh_token=r&state=theirs`)
  expect(await store().authorizeGame('valorant-id')).toBeUndefined()
  expect(await sent()).toEqual([])
})

test('an account connected to another user is refused', async () => {
  returnWith(`com.tolva://oauth?access_token=${tokenOf('Mothwing#NA1')}&refresh_token=r&state=own`)
  expect(await store().authorizeGame('valorant-id')).toMatchObject({ kind: 'conflict' })
  expect(connected()).toEqual([])
})

test('claiming, completing and finishing an authorisation adds the game', async () => {
  expect(await store().patchGameAuthorization()).toBeUndefined()
  await store().handleClaimCode(tokenOf('Larkspur'))
  store().currentGameAuthorization?.setGameId('cls0mm1kc03aj0qnuaahh10tw')
  store().currentGameAuthorization?.updateData('match_token', 'm')
  expect(await store().patchGameAuthorization()).toMatchObject({ kind: 'ok', data: { data: { match_token: 'm' } } })
  expect(await store().finishGameAuthorization()).toMatchObject({ kind: 'ok' })
  await until(() => app.stores.gameStore.verifiedGameArray.includes('cls0mm1kc03aj0qnuaahh10tw'))
})
