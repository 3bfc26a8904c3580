import type { RootStore } from '../root-store/root-store'
import type { Notification } from './notification'
import type { UserNotificationType } from './notification-types'

interface Request {
  /** The user has already accepted elsewhere, e.g. on a profile: declining would undo that. */
  isAccepted(stores: RootStore, data: Record<string, string>): boolean
  decline(stores: RootStore, data: Record<string, string>): Promise<unknown>
}

const requests: Partial<Record<UserNotificationType, Request>> = {
  friend_request: {
    isAccepted: ({ friendsStore }, { frined_user_id = '' }) => friendsStore.areFriends(frined_user_id),
    decline: ({ friendsStore }, { friendship_id = '' }) => friendsStore.declineFriendRequest(friendship_id),
  },
  lobby_request: {
    isAccepted: ({ lobbyStore }, { from_user_id }) =>
      !!lobbyStore.lobby?.lobbyUsers.some(({ user_id }) => user_id === from_user_id),
    decline: ({ lobbyStore }, { lobby_request_id = '' }) => lobbyStore.declineLobbyRequest(lobby_request_id),
  },
  group_invite: {
    isAccepted: ({ groupStore }, { group_id = '' }) => groupStore.groups.has(group_id),
    decline: ({ groupStore }, { group_invite_id = '' }) => groupStore.declineGroupInvite(group_invite_id),
  },
  community_invite: {
    isAccepted: ({ communityStore }, { community_id = '' }) => communityStore.hasJoinedCommunity(community_id),
    decline: ({ communityStore }, { community_invite_id = '' }) =>
      communityStore.declineCommunityInvite(community_invite_id),
  },
}

/** Deleting the notification of an open request declines the request. */
export async function declineRequest(stores: RootStore, { notification_type, payload }: Notification) {
  const request = requests[notification_type as UserNotificationType]
  if (!request?.isAccepted(stores, payload)) await request?.decline(stores, payload)
}
