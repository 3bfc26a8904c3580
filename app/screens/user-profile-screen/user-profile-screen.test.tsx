import { fireEvent, screen } from '@testing-library/react'
import { goToProfileScreen } from 'app/go-to'
import { screens } from 'app/navigators/screens'
import { openApp, signedIn } from 'app/navigators/testing/open-app'
import { UserProfile } from './user-profile-screen'

jest.mock('app/dialogs/alerts')
Object.assign(screens, { userProfileScreen: UserProfile })

const ben = { user_id: 'user-ben', username: 'ben', profilePicUrl: '', private: true }

test('a profile that failed to load offers only a retry', async () => {
  const app = openApp({ ...signedIn, friendsStore: { friendsState: 'done' } })
  const getProfile = jest.spyOn(app.rootStore.environment.api, 'getUserProfile').mockResolvedValue({ kind: 'server' })
  await app.do(() => goToProfileScreen(null, { userId: 'user-ben', username: 'ben' }))
  const retry = await screen.findByText('Try again')
  expect(screen.queryByText('Send Friend Request')).toBeNull()
  expect(screen.queryByRole('button', { name: 'Actions' })).toBeNull()

  getProfile.mockResolvedValue({ kind: 'ok', userProfile: ben })
  fireEvent.click(retry)
  await screen.findByText('Send Friend Request')
  screen.getByRole('button', { name: 'Actions' })
})
