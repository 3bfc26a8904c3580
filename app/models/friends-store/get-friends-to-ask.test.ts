import { startStores } from '../testing/start-stores'
import { getFriendsToAdd } from './get-friends-to-ask'

test('moderators and banned users aren’t offered as new members, and nobody is if the roles fail to load', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const { communitySettingsStore: club, friendsStore } = app.stores
  const ben = await app.signInElsewhere('ben')
  await ben.communityStore.joinCommunity('healers-union', { source: 'community-screen' })
  await club.setCommunity('healers-union')
  await club.banUser('healers-union', 'user-ben')
  await app.local.fail({ method: 'GET', path: '/communities/healers-union/roles', status: 500 })
  expect(await getFriendsToAdd(friendsStore, club)).toBeUndefined()
  const names = (await getFriendsToAdd(friendsStore, club))?.map(({ username }) => username)
  expect(names?.length).toBeGreaterThan(0)
  expect(names).not.toContain('sunny-side')
  expect(names).not.toContain('ben')
  await app.stop()
})
