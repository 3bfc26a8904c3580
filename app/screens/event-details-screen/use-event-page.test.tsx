import { screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { wait } from 'app/utils/wait'
import { useEventPage } from './use-event-page'

jest.mock('app/utils/wait', () => ({ wait: jest.fn(async () => {}) }))

test('an event that times out is requested three times before an error shows, and not after leaving the page', async () => {
  const app = openApp()
  let timeOut = () => {}
  const ask = jest
    .spyOn(app.rootStore.environment.api, 'fetchEvent')
    .mockImplementation(() => new Promise((resolve) => (timeOut = () => resolve({ kind: 'timeout', temporary: true }))))
  screens.eventDetailsScreen = () => <p>{useEventPage('duo').state}</p>
  const open = () => app.do(() => navigationPush('eventDetailsScreen', { eventId: 'duo' }))

  await open()
  for (const tries of [1, 2, 3]) {
    expect(ask).toHaveBeenCalledTimes(tries)
    screen.getByText('pending')
    await app.do(() => timeOut())
  }
  expect(ask).toHaveBeenCalledTimes(3)
  expect(wait).toHaveBeenCalledWith(1000)
  expect(wait).toHaveBeenCalledWith(2000)
  screen.getByText('error')

  await app.do(() => app.container()?.goBack())
  await open()
  await app.do(() => app.container()?.goBack())
  await app.do(() => timeOut())
  expect(ask).toHaveBeenCalledTimes(4)
})
