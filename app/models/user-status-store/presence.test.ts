import { until } from 'app/utils/testing/until'
import { initializeApp } from 'firebase/app'
import { connectAuthEmulator, getAuth, signInWithCustomToken } from 'firebase/auth'
import * as mockSdk from 'firebase/database'
import { customToken } from 'server/live/sign-in'
import { storesForEachTest } from '../testing/start-stores'

jest.mock('app/platform/live/database', () => jest.requireActual('app/platform/live/database'))
/** The real client, connected to the test's own server. */
let mockDatabase: mockSdk.Database
jest.mock('app/platform/live/load-sdk', () => ({
  loadSdk: async () => ({ ...mockSdk, getDatabase: () => mockDatabase }),
}))

const app = storesForEachTest()
afterEach(() => {
  mockSdk.goOffline(mockDatabase)
  jest.restoreAllMocks()
})

test('a user admitted late by the live databases stays online, even if another device disconnects', async () => {
  for (const way of ['warn', 'error'] as const) jest.spyOn(console, way).mockReturnValue() // the refusals
  const service = initializeApp({ projectId: 'any', apiKey: 'any' })
  const auth = getAuth(service)
  connectAuthEmulator(auth, app.url, { disableWarnings: true })
  mockDatabase = mockSdk.getDatabase(service, `${app.url}/?ns=status`)
  const { environment, userStatusStore } = app.stores
  const isOnline = async () => {
    const answer = await environment.api.getUserStatuses(['user-ana'])
    return answer.kind === 'ok' && answer.userStatuses[0]?.status_state === 'online'
  }

  await app.signIn('ana')
  await until(() => userStatusStore.isRefused)
  expect(await isOnline()).toBe(false)
  await signInWithCustomToken(auth, customToken('user-ana'))
  userStatusStore.afterReturn()
  await until(isOnline)

  await mockSdk.set(mockSdk.ref(mockDatabase, 'online/user-ana'), null) // as another device does when it disconnects
  await until(isOnline)
})
