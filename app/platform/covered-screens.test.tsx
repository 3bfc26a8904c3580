import { screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import { openApp } from 'app/navigators/testing/open-app'
import { wait } from 'app/utils/wait'
import { applySnapshot } from 'mobx-state-tree'

test('a covered page is drawn again only when it shows', async () => {
  const app = openApp()
  await app.do(() => navigationPush('alertScreen'))
  await app.do(() => wait(600))
  await app.do(() => applySnapshot(app.rootStore.notificationsStore, { unreadCounts: { count: 7 } }))
  expect(screen.queryByText('7')).toBeNull()
  await app.do(() => app.container()?.goBack())
  await screen.findByText('7')
})
