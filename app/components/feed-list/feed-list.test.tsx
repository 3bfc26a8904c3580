import { screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { FeedList } from './feed-list'

test('a feed loads once when its page opens, and again for who comes back after a failure', async () => {
  const load = jest.fn(async () => ({ kind: 'ok' })).mockResolvedValueOnce({ kind: 'server' })
  screens.eventDetailsScreen = () => <FeedList feedData={[]} fetchFeedContent={load} emptyText="Nothing yet" />
  const app = openApp()
  const leaveAndReturn = async () => {
    await app.do(() => navigationPush('alertScreen'))
    await app.do(() => app.container()?.goBack())
  }
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  screen.getByText('Try again')
  expect(load).toHaveBeenCalledTimes(1)

  await leaveAndReturn()
  screen.getByText('Nothing yet')
  await leaveAndReturn()
  expect(load).toHaveBeenCalledTimes(2)
})
