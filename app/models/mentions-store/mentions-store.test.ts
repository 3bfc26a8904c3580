import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana')
beforeEach(async () => {
  await app.stores.friendsStore.getFriends()
})

const names = () => app.stores.mentionsStore.mentionsListItems.map(({ username }) => username)

test('friends are suggested first, then the server’s results for the latest text', async () => {
  const { mentionsStore: mentions } = app.stores
  mentions.showMentionsView()
  mentions.search('')
  expect(names()).toContain('ben')

  mentions.search('f')
  mentions.search('fo')
  await until(() => !mentions.loadingSearch)
  expect(names()).toEqual(expect.arrayContaining(['foxglove', 'arcticfox']))
  expect(await app.askedBy('GET', '/search/user')).toHaveLength(1)
  mentions.setSelectedMentionItemId('user-foxglove')
  expect(mentions.selectedResult?.username).toBe('foxglove')

  mentions.search('qqq')
  await until(() => mentions.noSearchResults)
})

test('a failed search isn’t shown as having no results', async () => {
  const { mentionsStore: mentions } = app.stores
  await app.local.fail({ method: 'GET', path: '/search/user', status: 500 })
  mentions.showMentionsView()
  mentions.search('fox')
  await until(() => !mentions.loadingSearch)
  expect(mentions).toMatchObject({ hasFailed: true, noSearchResults: false })
  mentions.search('fox')
  await until(() => names().length > 0)
  expect(mentions.hasFailed).toBe(false)
})

test('late responses neither fill a closed list nor end a newer search', async () => {
  const { mentionsStore: mentions } = app.stores
  await app.local.fail({ method: 'GET', path: '/search/user', delayMs: 200 })
  mentions.showMentionsView()
  mentions.search('fox')
  const older = mentions._search('fox')
  mentions.search('ben')
  await older
  expect(mentions).toMatchObject({ loadingSearch: true })
  expect(mentions.searchResults.size).toBe(0)

  mentions.hideMentionsView()
  await until(() => !mentions.loadingSearch)
  expect(mentions.searchResults.size).toBe(0)
})
