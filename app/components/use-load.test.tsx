import { screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { generalErrorAlert } from 'app/utils/alerts'
import { until } from 'app/utils/testing/until'
import { useLoad } from './use-load'

jest.mock('app/utils/alerts')

test('a page reloads on each focus, and ignores failures unless its object is gone', async () => {
  const load = jest.fn(async () => ({ kind: 'ok' }))
  screens.eventDetailsScreen = () => <p>{useLoad(load).isGone ? 'Gone' : 'The event'}</p>
  const app = openApp()
  const leaveAndReturn = async () => {
    await app.do(() => navigationPush('alertScreen'))
    await app.do(() => app.container()?.goBack())
  }
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  expect(load).toHaveBeenCalledTimes(1)

  load.mockResolvedValueOnce({ kind: 'server' })
  await leaveAndReturn()
  expect(generalErrorAlert).not.toHaveBeenCalled()
  screen.getByText('The event')
  await app.do(() => navigationPush('alertScreen'))

  load.mockResolvedValueOnce({ kind: 'not-found' })
  await app.do(() => app.container()?.goBack())
  screen.getByText('Gone')
  await leaveAndReturn()
  screen.getByText('The event')
})

test('a failed first load shows an alert, unless the page displays the error itself', async () => {
  const load = jest.fn(async () => ({ kind: 'server' }))
  const Page = ({ isEmpty }: { isEmpty?: boolean }) => <p>{useLoad(load, { isEmpty }).state}</p>
  screens.eventDetailsScreen = () => <Page isEmpty />
  const app = openApp()
  jest.mocked(generalErrorAlert).mockClear()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  screen.getByText('error')
  expect(generalErrorAlert).not.toHaveBeenCalled()

  screens.alertScreen = () => <Page />
  await app.do(() => navigationPush('alertScreen'))
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
})

test('an open page reloads when the app is back online, even if the first request is lost', async () => {
  const load = jest.fn(async () => ({ kind: 'ok' }))
  screens.eventDetailsScreen = () => <p>{useLoad(load).isGone ? 'Gone' : 'The event'}</p>
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  jest.mocked(generalErrorAlert).mockClear()
  load.mockClear()
  load.mockResolvedValueOnce({ kind: 'server' })
  await app.do(async () => {
    reportReconnect()
    await until(() => load.mock.calls.length === 2)
  })
  expect(generalErrorAlert).not.toHaveBeenCalled()
})

test('an empty list stays on return until its update arrives, even if the first request is lost', async () => {
  const load = jest.fn(async () => ({ kind: 'ok' }))
  const states: unknown[] = []
  const Page = () => {
    const { state } = useLoad(load, { isEmpty: true })
    states.push(state)
    return null
  }
  screens.eventDetailsScreen = Page
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  load.mockClear()
  states.length = 0
  load.mockResolvedValueOnce({ kind: 'server' })
  await app.do(async () => {
    reportReconnect()
    await until(() => load.mock.calls.length === 2)
  })
  expect(states.filter((state) => state !== 'done')).toEqual([])
})

test.each(['user', 'network'])(
  'after a failure, a page that loads only once reloads when the %s returns',
  async (who) => {
    const load = jest.fn(async () => ({ kind: 'ok' })).mockResolvedValueOnce({ kind: 'server' })
    screens.eventDetailsScreen = () => <p>{useLoad(load, { on: 'opening', isEmpty: true }).state}</p>
    const app = openApp()
    await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
    screen.getByText('error')
    if (who === 'network') {
      await app.do(reportReconnect)
      await screen.findByText('done')
    }
    for (const _ of [1, 2]) {
      await app.do(() => navigationPush('alertScreen'))
      await app.do(() => app.container()?.goBack())
      screen.getByText('done')
    }
    expect(load).toHaveBeenCalledTimes(2)
  },
)
