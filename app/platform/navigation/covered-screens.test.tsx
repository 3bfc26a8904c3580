import { screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { openApp } from 'app/navigators/testing/open-app'
import { applySnapshot } from 'mobx-state-tree'

test('a covered page re-renders only when it shows again', async () => {
  jest.useFakeTimers()
  const app = openApp()
  await app.do(() => navigationPush('alertScreen'))
  await app.do(() => jest.advanceTimersByTimeAsync(600))
  await app.do(() => applySnapshot(app.rootStore.notificationsStore, { unreadCounts: { count: 7 } }))
  expect(screen.queryByText('7')).toBeNull()
  await app.do(() => app.container()?.goBack())
  await app.do(() => jest.advanceTimersByTimeAsync(0))
  screen.getByText('7')
})
