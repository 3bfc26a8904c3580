import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { FeedList } from './feed-list'

test('a feed loads once when its page opens, and again on return only after a failure', async () => {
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

test('if the first page fits on the screen, scrolling loads the next one', async () => {
  jest.spyOn(Element.prototype, 'clientHeight', 'get').mockReturnValue(1200)
  const load = jest.fn()
  const posts = Array.from({ length: 7 }, (_, place) => ({ id: `post ${place}` }))
  screens.eventDetailsScreen = () => (
    <FeedList feedData={posts} fetchFeedContent={load} renderItem={({ item }) => <p>{item.id}</p>} />
  )
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  let scroller = screen.getByText('post 0').parentElement
  while (scroller && getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement
  expect(load).not.toHaveBeenCalled()
  for (const scrollTop of [10, 20]) fireEvent.scroll(scroller as HTMLElement, { target: { scrollTop } })
  expect(load).toHaveBeenCalledTimes(1)
})
