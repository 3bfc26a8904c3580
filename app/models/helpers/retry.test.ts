import { startStores } from '../testing/start-stores'
import { retry } from './retry'

test('what is asked for after a sign-out is not tried again, since nobody waits for it', async () => {
  const app = await startStores()
  await app.signIn('ana')
  await app.stores.userStore.logout()
  const attempt = jest.fn(async () => true)
  await retry(app.stores.friendsStore, 'friends', attempt)
  expect(attempt).not.toHaveBeenCalled()
  await app.stop()
})
