import { screen, waitFor } from '@testing-library/react'
import type { Problem } from 'app/api/result'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { AllResults } from './all-results'
import { searchKinds } from './discover-screen-context'

test('a search whose requests are lost runs again until the server responds', async () => {
  screens.eventDetailsScreen = () => <AllResults text="luna" />
  const app = openApp()
  const { discoverStore, environment } = app.rootStore
  const lost: Problem = { kind: 'cannot-connect', temporary: true }
  const nothing = { kind: 'ok', users: [], communities: [], events: [], media: [], pagination: {} } as const
  for (const search of ['searchUsers', 'searchCommunities', 'searchEvents', 'searchMedia'] as const)
    jest
      .spyOn(environment.api, search)
      .mockResolvedValueOnce(lost)
      .mockResolvedValue(nothing as never)
  await app.do(() => Promise.all(searchKinds.map((kind) => discoverStore.searches[kind].search('luna'))))
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  screen.getByText('Try again')
  await screen.findByText("We didn't find a match!", {}, { timeout: 10_000 })
})

test('a failed search runs again even if another one is slow', async () => {
  screens.eventDetailsScreen = () => <AllResults text="luna" />
  const app = openApp()
  const { discoverStore, environment } = app.rootStore
  const searchUsers = jest.spyOn(environment.api, 'searchUsers').mockResolvedValue({ kind: 'server' })
  jest.spyOn(environment.api, 'searchMedia').mockReturnValue(new Promise(() => {}))
  await app.do(() => {
    void discoverStore.searches.MEDIA.search('luna')
    return discoverStore.searches.PEOPLE.search('luna')
  })
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  await waitFor(() => expect(searchUsers).toHaveBeenCalledTimes(2), { timeout: 10_000 })
})
