import { generalErrorAlert } from 'app/dialogs/alerts'
import { goToProfileScreen } from 'app/go-to'
import { screens } from 'app/navigators/screens'
import { openApp, signedIn } from 'app/navigators/testing/open-app'
import { useProfilePage } from './use-profile-page'

jest.mock('app/dialogs/alerts')

const ben = { id: 'user-ben', username: 'ben', profilePicUrl: '', verified: 0 }

test('a profile reloads after a new friendship, not after each failed request for friends', async () => {
  const app = openApp({ ...signedIn, friendsStore: { friendsState: 'done' } })
  const { environment, friendsStore } = app.rootStore
  const getFriends = jest
    .spyOn(environment.api, 'getFriends')
    .mockResolvedValue({ kind: 'cannot-connect', temporary: true })
  const userProfile = { user_id: ben.id, username: ben.username, profilePicUrl: '', private: true }
  const getProfile = jest.spyOn(environment.api, 'getUserProfile').mockResolvedValue({ kind: 'ok', userProfile })
  const Page = () => String(useProfilePage('user-ben').isReady)
  Object.assign(screens, { userProfileScreen: Page })
  await app.do(() => goToProfileScreen(null, { userId: 'user-ben' }))

  for (const _ of [1, 2, 3]) await app.do(friendsStore.getFriends)
  expect(getProfile).toHaveBeenCalledTimes(1)

  getFriends.mockResolvedValue({ kind: 'ok', friends: [ben] })
  getProfile.mockResolvedValue({ kind: 'rejected' })
  await app.do(friendsStore.getFriends)
  expect(getProfile).toHaveBeenCalledTimes(2)
  expect(generalErrorAlert).not.toHaveBeenCalled()
})
