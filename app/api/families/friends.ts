import type {
  ContactMatches,
  ContactRecord,
  FriendRecord,
  FriendRequestRecord,
  FriendWithGamesRecord,
  UserFollowRecord,
  UserStatusRecord,
} from 'app/api/records/people'
import type { Http } from '../http'
import { path } from '../path'

export const friends = ({ get, post, remove }: Http) => ({
  fetchUserFollows: (userId: string) =>
    get(path`/user/${userId}/follow`, (userFollows: UserFollowRecord[]) => ({ userFollows })),
  followUser: (userId: string) => post(path`/user/${userId}/follow`),
  unfollowUser: (userId: string) => remove(path`/user/${userId}/follow`),

  getFriends: () => get('/friends', (friends: FriendRecord[]) => ({ friends })),
  getUserMutualFriends: (userId: string) =>
    get(path`/friends/${userId}/mutual`, (mutualFriends: FriendRecord[]) => ({ mutualFriends })),
  fetchFriendsWithGames: (gameIds: string[]) =>
    get('/friends/with-games', (friends: FriendWithGamesRecord[]) => ({ friends }), { params: { game_ids: gameIds } }),
  removeFriendship: (userId: string) => remove(path`/friends/${userId}`),

  getFriendRequests: () =>
    get('/friend-requests', (requests: FriendRequestRecord[]) => ({
      friendRequests: requests.map((request) => ({ ...request, createdAt: new Date(request.createdAt) })),
    })),
  sendFriendRequests: (userIds: string[]) => post('/friend-requests', { userIds }),
  acceptFriendRequest: (friendRequestId: string) => post(path`/friend-requests/${friendRequestId}/accept`),
  declineFriendRequest: (friendRequestId: string) => post(path`/friend-requests/${friendRequestId}/decline`),
  /** Cancels a request that the user sent. */
  removeFriendRequest: (friendRequestId: string) => remove(path`/friend-requests/${friendRequestId}`),

  uploadContacts: (contacts: ContactRecord[]) =>
    post(
      '/upload-contacts',
      { contacts },
      ({ possibleFriends, existingFriendNumbers, pendingFriendNumbers }: ContactMatches) => ({
        possibleFriends,
        existingFriendNumbers,
        pendingFriendNumbers,
      }),
      { expects: 'record' },
    ),

  getUserStatuses: (userIds: string[]) =>
    get('/user-statuses', (userStatuses: UserStatusRecord[]) => ({ userStatuses }), { params: { userIds } }),
})
