import { screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { ApplauseScreen } from './applause-screen'

Object.assign(screens, { applauseScreen: ApplauseScreen })

test('applause loads after the network returns, even while the lost request is pending', async () => {
  const app = openApp()
  const applause = { totalApplause: 3, userApplause: 0, users: [{ id: 'user-ben', username: 'ben', count: 3 }] }
  jest
    .spyOn(app.rootStore.environment.api, 'fetchApplause')
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue({ kind: 'ok', applause })
  await app.do(() => navigationPush('applauseScreen', { object_type: 'user-media', object_id: 'post' }))
  reportReconnect()
  await screen.findByText(/Applause from/, {}, { timeout: 5000 })
  screen.getByText('ben')
})
