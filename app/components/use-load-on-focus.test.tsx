import { screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { reportReconnect } from 'app/platform/app-return'
import { generalErrorAlert } from 'app/utils/alerts'
import { until } from 'app/utils/testing/until'
import { useLoadOnFocus } from './use-load-on-focus'

jest.mock('app/utils/alerts')

test('a page loads at each focus, tells a failure and keeps its content, until its object is gone', async () => {
  const load = jest.fn(async () => ({ kind: 'ok' }))
  screens.eventDetailsScreen = () => <p>{useLoadOnFocus(load).isGone ? 'Gone' : 'The event'}</p>
  const app = openApp()
  const leaveAndReturn = async () => {
    await app.do(() => navigationPush('alertScreen'))
    await app.do(() => app.container()?.goBack())
  }
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  expect(load).toHaveBeenCalledTimes(1)

  load.mockResolvedValueOnce({ kind: 'server' })
  await leaveAndReturn()
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  screen.getByText('The event')

  let answer = (_: { kind: string }) => {}
  load.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  await leaveAndReturn()
  await app.do(() => navigationPush('alertScreen'))
  await app.do(() => answer({ kind: 'server' })) // stale: another page is open
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)

  load.mockResolvedValueOnce({ kind: 'not-found' })
  await app.do(() => app.container()?.goBack())
  screen.getByText('Gone')
  await leaveAndReturn()
  screen.getByText('The event')
})

test('a page without content tells a failure once, in its own place', async () => {
  const load = jest.fn(async () => ({ kind: 'server' }))
  screens.eventDetailsScreen = () => <p>{useLoadOnFocus(load, { isEmpty: true }).state}</p>
  const app = openApp()
  jest.mocked(generalErrorAlert).mockClear()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  screen.getByText('error')
  expect(generalErrorAlert).not.toHaveBeenCalled()
})

test('an open page loads again when the app is back online, without complaining', async () => {
  const load = jest.fn(async () => ({ kind: 'server' }))
  screens.eventDetailsScreen = () => <p>{useLoadOnFocus(load).isGone ? 'Gone' : 'The event'}</p>
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  jest.mocked(generalErrorAlert).mockClear()
  load.mockClear()
  await app.do(async () => {
    reportReconnect()
    await until(() => load.mock.calls.length === 1)
  })
  expect(generalErrorAlert).not.toHaveBeenCalled()
})
