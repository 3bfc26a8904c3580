import { startStores } from '../testing/start-stores'

const CLUB = 'healers-union'
const GROUP = 'Healers of the month'

test('a featured member’s new title keeps their place, and a move keeps members added by a colleague', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const { communitySettingsStore: store } = app.stores
  await store.setCommunity(CLUB)
  await store.fetchCommunitySpotlightUsers()
  const [cara] = store.communitySpotlightUsers
  if (!cara) throw new Error('Nobody is featured')
  const { id, user_id, order_index } = cara
  await store.placeInSpotlight(CLUB, { user_id, spotlight_group: GROUP, order_index, title: 'Sees everything' })

  const colleague = (await app.signInElsewhere('ana')).communitySettingsStore
  await colleague.placeInSpotlight(CLUB, {
    user_id: 'user-ana',
    spotlight_group: GROUP,
    order_index: 1,
    title: 'Baker',
  })
  await store.moveInSpotlight(CLUB, GROUP, id, 1)
  const shown = store.communitySpotlightUsers.map(({ title }) => title)
  expect(shown).toEqual(['Never asked for thanks', 'Sees everything', 'Baker'])
  await app.stop()
})
