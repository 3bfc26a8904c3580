import { screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { ApplauseScreen } from './applause-screen'

Object.assign(screens, { applauseScreen: ApplauseScreen })

function start() {
  const app = openApp()
  return {
    ask: jest.spyOn(app.rootStore.environment.api, 'fetchApplause'),
    open: () => app.do(() => navigationPush('applauseScreen', { object_type: 'user-media', object_id: 'post' })),
  }
}

test('applause loads after the network returns, even while the lost request is pending', async () => {
  const { ask, open } = start()
  const applause = { totalApplause: 3, userApplause: 0, users: [{ id: 'user-ben', username: 'ben', count: 3 }] }
  ask.mockReturnValueOnce(new Promise(() => {})).mockResolvedValue({ kind: 'ok', applause })
  await open()
  reportReconnect()
  await screen.findByText(/Applause from/, {}, { timeout: 5000 })
  screen.getByText('ben')
})

test('the applause for a deleted post offers no retry', async () => {
  const { ask, open } = start()
  ask.mockResolvedValue({ kind: 'not-found' })
  await open()
  screen.getByText(/Nothing to show here/)
  expect(screen.queryByText('Try again')).toBeNull()
})
