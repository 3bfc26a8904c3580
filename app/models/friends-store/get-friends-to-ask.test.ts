import { startStores } from '../testing/start-stores'
import { getFriendsToAsk } from './get-friends-to-ask'

test('a moderator is not offered as a new member, also when the members couldn’t be loaded', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const { communitySettingsStore: club, friendsStore } = app.stores
  await club.setCommunity('healers-union')
  await app.local.fail({ method: 'GET', path: '/communities/healers-union/users', status: 500 })
  expect(await getFriendsToAsk(friendsStore, club)).toBeUndefined()
  const names = (await getFriendsToAsk(friendsStore, club))?.map(({ username }) => username)
  expect(names).toContain('ben')
  expect(names).not.toContain('sunny-side')
  await app.stop()
})
