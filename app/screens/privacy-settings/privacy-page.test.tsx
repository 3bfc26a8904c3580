import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp, signedIn } from 'app/navigators/testing/open-app'
import { PrivacyVisibilityScreen } from './privacy-visibility-screen'

Object.assign(screens, { privacyVisibilityScreen: PrivacyVisibilityScreen })

test('a private profile isn’t shown as public when the settings fail to load', async () => {
  const app = openApp({ ...signedIn, userSettingsStore: { ownerId: 'user-ana' } })
  const load = jest.spyOn(app.rootStore.environment.api, 'getUserSettingsForNamespace')
  load.mockResolvedValue({ kind: 'server' })
  await app.do(() => navigationPush('privacyVisibilityScreen'))
  const retry = await screen.findByText('Try again')
  expect(screen.queryByText('Public')).toBeNull()

  load.mockResolvedValue({ kind: 'ok', settings: { 'user-profile-private': true } })
  fireEvent.click(retry)
  await screen.findByText('Private')
})
