import { renderHook } from '@testing-library/react'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { useProfileMenu } from './use-profile-menu'

const friend = { id: 'user-ben', username: 'ben', profilePicUrl: null }
const request = { ...friend, id: 'request', userId: 'user-ben', createdAt: 0 }
const follow = { setting_name: 'follow', to_user_id: 'user-ben', user_id: 'user-ana' }

function getTitles(friendsStore: object, profile: object = {}, userId = 'user-ben') {
  const userProfile = { user_id: userId, username: 'ben', profilePicUrl: null, ...profile }
  const stores = RootStoreModel.create(
    {
      userStore: { id: 'user-ana' },
      friendsStore: { friendsState: 'done', ...friendsStore },
      navigationStore: { userProfileScreens: { page: { key: 'page', userId, userProfile } } },
    },
    new Environment(),
  )
  const page = stores.navigationStore.getOrCreateUserProfileScreen('page', userId)
  const { result } = renderHook(() => useProfileMenu(page, () => {}), {
    wrapper: ({ children }) => <RootStoreProvider value={stores}>{children}</RootStoreProvider>,
  })
  return result.current.flatMap((item) => (item ? item.titleTx?.split('.')[1] : [])).join()
}

test.each([
  ['a stranger', {}, {}, 'report,block,shareProfile,addFriend'],
  [
    'a verified friend whom the user follows',
    { friends: { 'user-ben': friend }, userFollows: [follow] },
    { userVerified: 1 },
    'mute,report,block,shareProfile,removeFriend,unfollow',
  ],
  [
    'a user who was sent a friend request',
    { friendRequests: { request: { ...request, sentByCurrentUser: true } }, userFollows: [follow] },
    {},
    'mute,report,block,shareProfile,cancelFriendRequest',
  ],
  [
    'a user who has sent a friend request',
    { friendRequests: { request: { ...request, sentByCurrentUser: false } } },
    {},
    'report,block,shareProfile,addFriend',
  ],
  ['a user, if friends failed to load', { friendsState: 'error' }, {}, 'report,block,shareProfile'],
  ['a blocked user', {}, { userSettings: { blocked: true, muted: false } }, 'report,unblock,shareProfile,addFriend'],
])('profile menu of %s', (_, friendsStore, profile, titles) => {
  expect(getTitles(friendsStore, profile)).toBe(titles)
})

test('one’s own profile can only be shared', () => {
  expect(getTitles({}, { userVerified: 1 }, 'user-ana')).toBe('shareProfile')
})
