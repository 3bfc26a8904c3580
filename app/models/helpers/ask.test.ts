import { startStores } from '../testing/start-stores'

let app: Awaited<ReturnType<typeof startStores>>
beforeEach(async () => {
  app = await startStores()
})
afterEach(() => app.stop())

test('a closed page gets no answer, whether it asks before or after', async () => {
  await app.signIn('ana')
  const { navigationStore } = app.stores
  const page = navigationStore.getOrCreateUserProfileScreen('key', 'user-ben')
  const late = page.fetchUserMutualFriends()
  navigationStore.removeUserProfileScreen('key')
  const warn = jest.spyOn(console, 'warn').mockReturnValue() // the library's error for using a removed model
  expect([await late, await page.fetchUserMutualFriends()]).toEqual([{ kind: 'stale' }, { kind: 'stale' }])
  warn.mockRestore()
})
