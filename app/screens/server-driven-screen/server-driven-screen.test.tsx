import { screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { ServerDrivenScreen } from './server-driven-screen'

test('a page whose request is lost loads again until the server responds', async () => {
  screens.serverDrivenScreen = ServerDrivenScreen
  const app = openApp()
  jest
    .spyOn(app.rootStore.environment.api, 'getServerDrivenUIScreen')
    .mockResolvedValueOnce({ kind: 'cannot-connect', temporary: true })
    .mockResolvedValue({ kind: 'ok', data: { component: { type: 'tolva-text', text: 'Old Mill' } } })
  await app.do(() => navigationPush('serverDrivenScreen', { url: '/matches/1' }))
  screen.getByText('Error Loading Content')
  await screen.findByText('Old Mill', {}, { timeout: 10_000 })
})
