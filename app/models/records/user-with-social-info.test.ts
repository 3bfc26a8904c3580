import { generalErrorAlert } from 'app/dialogs/alerts'
import { applySnapshot, type Instance, types } from 'mobx-state-tree'
import { RootStoreModel } from '../root-store/root-store'
import { startStores } from '../testing/start-stores'
import { UserWithSocialInfoModel } from './user-with-social-info'

jest.mock('app/dialogs/alerts')

const cara = { id: 'user-cara', username: 'cara', verified: null }
const Root = RootStoreModel.props({ cara: types.optional(UserWithSocialInfoModel, cara) })

let app: Awaited<ReturnType<typeof startStores<Instance<typeof Root>>>>
beforeEach(async () => {
  app = await startStores(Root)
})
afterEach(async () => {
  await app.stop()
  jest.clearAllMocks()
})

test('a relation changes only once the server agrees; a failure shows an alert', async () => {
  const { cara, friendsStore } = app.stores
  await app.signIn('root')

  const adding = cara.addUser('add-friends')
  expect(cara.loading).toBe(true)
  await adding
  expect(cara).toMatchObject({ friendRequestSent: true, loading: false })
  await friendsStore.getFriendRequests()
  await cara.cancelFriendRequest()
  expect(cara.friendRequestSent).toBe(false)

  await cara.followUser('add-friends')
  await app.local.fail({ method: 'DELETE', path: '/user/*/follow', status: 500, times: 2 })
  await cara.unfollowUser()
  expect(cara).toMatchObject({ isFollowing: true, loading: false })
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  expect(friendsStore.doesFollowUser('user-cara')).toBe(true)
})

test('cancelling an unknown friend request sends nothing', async () => {
  await app.signIn('root')
  applySnapshot(app.stores.cara, { ...cara, friendRequestSent: true })
  await app.stores.cara.cancelFriendRequest()
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  expect(await app.askedBy('DELETE', '/friend-requests')).toEqual([])
})
