import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { loadPage, PaginationInfoModel } from 'app/models/helpers/pagination'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { observer } from 'mobx-react-lite'
import { flow, toGenerator, types } from 'mobx-state-tree'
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

test('a feed whose first request fails shows an error until the server responds', async () => {
  const load = jest.fn(async () => ({ kind: 'ok' })).mockResolvedValueOnce({ kind: 'server' })
  screens.eventDetailsScreen = () => <FeedList feedData={[]} fetchFeedContent={load} emptyText="Nothing yet" />
  await openApp().do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  screen.getByText('Try again')
  await screen.findByText('Nothing yet', {}, { timeout: 10_000 })
  expect(load).toHaveBeenCalledTimes(2)
})

test('a feed whose request fails only after a return loads again soon', async () => {
  const answers: ((result: { kind: string }) => void)[] = []
  const load = () => new Promise<{ kind: string }>((resolve) => answers.push(resolve))
  screens.eventDetailsScreen = () => <FeedList feedData={[]} fetchFeedContent={load} emptyText="Nothing yet" />
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  await app.do(async () => {
    reportReconnect()
    await wait(600)
  })
  await app.do(() => answers[0]?.({ kind: 'server' }))
  await app.do(() => until(() => answers.length === 2))
  await app.do(() => answers[1]?.({ kind: 'server' }))
  screen.getByText('Try again')
  expect(answers).toHaveLength(2)
})

test('an empty feed that failed to refresh loads again', async () => {
  const ask = jest.fn(async () => ({ kind: 'ok' as const, pagination: { isEndOfFeed: true, totalCount: 0 } }))
  const store = types
    .model({ pages: types.optional(PaginationInfoModel, {}) })
    .actions((self) => ({
      load: flow(function* (refresh?: boolean) {
        return yield* loadPage(self.pages, { refresh, load: () => toGenerator(ask()), show() {} })
      }),
    }))
    .create()
  screens.eventDetailsScreen = observer(() => (
    <FeedList
      feedData={[]}
      isEndOfFeed={Boolean(store.pages.isEndOfFeed)}
      hasFailed={store.pages.hasFailed}
      fetchFeedContent={() => store.load()}
      refreshFeedContent={() => store.load(true)}
      emptyText="Nothing yet"
    />
  ))
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  screen.getByText('Nothing yet')
  ask.mockResolvedValueOnce({ kind: 'server' } as never)
  await app.do(() => store.load(true))
  await app.do(() => fireEvent.click(screen.getByText('Try again')))
  screen.getByText('Nothing yet')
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
