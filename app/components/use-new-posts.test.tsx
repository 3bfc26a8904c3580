import { navigationPush } from 'app/go-to/navigate'
import { useStores } from 'app/models/root-store/root-store-context'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { until } from 'app/utils/testing/until'
import { useNewPosts } from './use-new-posts'

test('loading a new post is retried after a failure', async () => {
  const load = jest.fn(async () => ({ kind: 'ok' })).mockResolvedValueOnce({ kind: 'server' })
  screens.eventDetailsScreen = () => {
    useNewPosts('userProfileNeedsRefresh', useStores().mediaStore, load)
    return null
  }
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  expect(load).not.toHaveBeenCalled()
  await app.do(() => {
    app.rootStore.navigationStore.setUserProfileNeedsRefresh(true)
    return until(() => load.mock.calls.length === 2)
  })
})
