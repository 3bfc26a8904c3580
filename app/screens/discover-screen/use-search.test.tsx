import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { until } from 'app/utils/testing/until'
import { useSearch } from './use-search'

test('a search whose request is lost runs again until the server responds', async () => {
  screens.eventDetailsScreen = () => {
    useSearch('luna', 'PEOPLE')
    return null
  }
  const { rootStore, do: run } = openApp()
  jest
    .spyOn(rootStore.environment.api, 'searchUsers')
    .mockResolvedValueOnce({ kind: 'cannot-connect', temporary: true })
    .mockResolvedValue({ kind: 'ok', users: [], pagination: {} })
  const { PEOPLE } = rootStore.discoverStore.searches
  await run(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  expect(PEOPLE.stateFor('luna')).toBe('error')
  await run(() => until(() => PEOPLE.stateFor('luna') === 'done'))
})
