import type { Cases } from '../testing/cases'
import type { friends } from './friends'

const matches = { possibleFriends: [1], existingFriendNumbers: ['2'], pendingFriendNumbers: ['3'] }

export const friendsCases: Cases<typeof friends> = {
  fetchUserFollows: { args: ['userId'], asks: 'GET /user/userId/follow', gives: 'userFollows' },
  followUser: { args: ['userId'], asks: 'POST /user/userId/follow' },
  unfollowUser: { args: ['userId'], asks: 'DELETE /user/userId/follow' },
  getFriends: { asks: 'GET /friends', gives: 'friends' },
  getUserMutualFriends: { args: ['userId'], asks: 'GET /friends/userId/mutual', gives: 'mutualFriends' },
  fetchFriendsWithGames: { args: [['a', 'b']], asks: 'GET /friends/with-games?game_ids=a,b', gives: 'friends' },
  removeFriendship: { args: ['userId'], asks: 'DELETE /friends/userId' },
  getFriendRequests: {
    asks: 'GET /friend-requests',
    reply: [{ id: 'r', createdAt: '2024-05-01T10:00:00.000Z' }],
    gives: { friendRequests: [{ id: 'r', createdAt: new Date(Date.UTC(2024, 4, 1, 10)) }] },
  },
  sendFriendRequests: { args: [['a', 'b']], asks: 'POST /friend-requests', sends: { userIds: ['a', 'b'] } },
  acceptFriendRequest: { args: ['friendRequestId'], asks: 'POST /friend-requests/friendRequestId/accept' },
  declineFriendRequest: { args: ['friendRequestId'], asks: 'POST /friend-requests/friendRequestId/decline' },
  removeFriendRequest: { args: ['friendRequestId'], asks: 'DELETE /friend-requests/friendRequestId' },
  uploadContacts: [
    {
      args: [[{ phone_number: '1' }]],
      asks: 'POST /upload-contacts',
      sends: { contacts: [{ phone_number: '1' }] },
      reply: { ...matches, id: 1 },
      gives: matches,
    },
    { args: [[]], asks: 'POST /upload-contacts', sends: { contacts: [] }, reply: null, gives: { kind: 'bad-data' } },
  ],
  getUserStatuses: { args: [['a', 'b']], asks: 'GET /user-statuses?userIds=a,b', gives: 'userStatuses' },
}
