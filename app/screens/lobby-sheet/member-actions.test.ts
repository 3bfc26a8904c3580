import { generalErrorAlert } from 'app/dialogs/alerts'
import type { RootStore } from 'app/models/root-store/root-store'
import { wait } from 'app/utils/wait'
import type { MemberDetailsProps } from './lobby-member-details'
import { getMemberActions } from './member-actions'

jest.mock('app/dialogs/alerts')

test.each([
  ['ok', 0],
  ['server', 1],
  ['stale', 0],
])('a friend request that ends with "%s" brings %i alerts', async (kind, alerts) => {
  const no = () => false
  const stores = {
    userStore: { id: 'user-ana' },
    lobbyStore: { isLobbyLeader: false },
    friendsStore: {
      knowsFriends: true,
      areFriends: no,
      alreadySentFriendRequest: no,
      hasPendingFriendRequest: no,
      sendFriendRequests: async () => ({ kind }),
    },
  } as unknown as RootStore
  const props = { member: { user_id: 'user-root', username: 'root' } } as MemberDetailsProps
  jest.mocked(generalErrorAlert).mockClear()
  getMemberActions(stores, props)
    .find(({ title }) => title === 'Add Friend')
    ?.action?.()
  await wait(0)
  expect(generalErrorAlert).toHaveBeenCalledTimes(alerts)
})
