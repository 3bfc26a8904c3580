import { startStores } from '../testing/start-stores'
import { retry } from './retry'

test('nothing is retried after a sign-out', async () => {
  const app = await startStores()
  await app.signIn('ana')
  await app.stores.userStore.logout()
  const attempt = jest.fn(async () => true)
  await retry(app.stores.friendsStore, 'friends', attempt)
  expect(attempt).not.toHaveBeenCalled()
  await app.stop()
})
