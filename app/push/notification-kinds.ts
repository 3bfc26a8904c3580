import type { ObjectType } from 'app/api/records/object-types'
import {
  goToAllBadgesScreen,
  goToCommentScreen,
  goToCommunityReviewReportScreen,
  goToCommunityScreen,
  goToEventDetailsScreen,
  goToEventTeamScreen,
  goToGroupScreen,
  goToPrivacyVisibilityScreen,
  goToProfileScreen,
} from 'app/go-to'
import type { Navigation } from 'app/go-to/steps'
import {
  UserNotificationTypes as Types,
  type UserNotificationType,
} from 'app/models/notifications-store/notification-types'
import type { RootStore } from 'app/models/root-store/root-store'
import type { PushMessage } from 'app/platform/notifications/push.types'
import { latestOnly } from 'app/utils/latest-only'
import { wait } from 'app/utils/wait'
import { answerGroupInvite } from './group-invite'
import { answerLobbyRequest } from './lobby-request'
import { showPenalty } from './penalty-notice'

/** Milliseconds between two reloads of the same data during a burst of messages. */
export const BURST_PAUSE = 500

export interface NotificationPress {
  /** The push message's data, or that of a stored notification. */
  notificationData: PushMessage['data']
  rootStore: RootStore
  navigation: Navigation
}

interface Kind {
  /** Shown in the alerts if the server sent no picture. */
  icon?: 'CONTROLLER' | 'ATTENTION' | 'STAR'
  /** By default, a press opens the object that the notification is about. */
  open?: (press: NotificationPress) => unknown
  /** Shown over the screen that a press opens. */
  notice?: (data: PushMessage['data']) => void
  /** A press opens no screen that open sheets would cover, so they stay. */
  keepsSheets?: boolean
  /** Reloads what the arrival makes stale. */
  refresh?: (rootStore: RootStore, data: PushMessage['data']) => Promise<void> | void
}

type Open = NonNullable<Kind['open']>

const lobby = ({ lobbyStore }: RootStore) => lobbyStore.getCurrentLobby()
const reloadFriends = latestOnly(async ({ friendsStore }: RootStore) => {
  friendsStore.fetchFriendData()
  await wait(BURST_PAUSE)
})
const friends = (rootStore: RootStore) => void reloadFriends(rootStore)
/** Updates the members on open event and team screens. */
export const reloadEventTeam = ({ eventStore }: RootStore, { event_id }: PushMessage['data']) => {
  const event = eventStore.getEvent(event_id)
  void event?.fetchEvent() // with the user's team
  void event?.fetchEventTeamPendingInvites()
}

/** Reloads what the user may still do in the community. */
const membership = ({ communityStore }: RootStore, { community_id }: PushMessage['data']) => {
  void communityStore.showMemberships()
  if (community_id) void communityStore.fetchCommunityPermissions(community_id)
}

const openLobby: Open = ({ rootStore }) => rootStore.lobbyStore.openLobbyFromStore()
const openFriend: Open = ({ navigation, notificationData: { frined_user_id } }) =>
  goToProfileScreen(navigation, { userId: frined_user_id })
const openCommunity: Open = ({ navigation, notificationData: { community_id = '' } }) =>
  goToCommunityScreen(navigation, { communityId: community_id })
const openEvent: Open = ({ navigation, notificationData: { event_id = '' } }) =>
  goToEventDetailsScreen(navigation, { eventId: event_id })
const openEventTeam: Open = ({ navigation, notificationData: { event_id = '', object_id = '' } }) =>
  goToEventTeamScreen(navigation, event_id, object_id, { skipJoinTeamScreen: true })

const openCommunityPost =
  (key: 'community_id' | 'object_id'): Open =>
  ({ navigation, notificationData }) => {
    goToCommunityScreen(navigation, { communityId: notificationData[key] ?? '' })
    goToCommentScreen(navigation, { objectId: notificationData.media_id ?? '', objectType: 'user-media' })
  }
const openReview =
  (defaultActionType: 'Violation' | 'Media'): Open =>
  (press) => {
    openCommunity(press)
    const { community_id = '' } = press.notificationData
    goToCommunityReviewReportScreen(press.navigation, { community_id, defaultActionType })
  }

/** Every kind of notification that the app knows. */
const kinds: Record<UserNotificationType | 'lfg_matchup_found', Kind> = {
  [Types.FRIEND_ACCEPT_TYPE]: { open: openFriend, refresh: friends },
  [Types.FRIEND_REQUEST_TYPE]: { open: openFriend, refresh: friends },
  [Types.NEW_FOLLOWER]: { refresh: friends },
  [Types.USER_ENDORSEMENT_TYPE]: {
    open: ({ navigation, notificationData }) =>
      goToProfileScreen(navigation, { userId: notificationData.from_user_id }),
  },
  [Types.USER_EARNED_BADGE]: {
    icon: 'STAR',
    open: ({ navigation, rootStore }) => {
      const userId = rootStore.userStore.id ?? ''
      goToProfileScreen(navigation, { userId })
      goToAllBadgesScreen(navigation, { userId })
    },
  },
  [Types.JOINED_TOLVA]: {},
  [Types.PUBLIC_PROFILES_UPDATE_ALERT]: { open: ({ navigation }) => goToPrivacyVisibilityScreen(navigation) },

  [Types.LOBBY_REQUEST_TYPE]: { open: answerLobbyRequest, refresh: lobby },
  [Types.LOBBY_REQUEST_ACCEPT_TYPE]: { icon: 'STAR', open: openLobby, refresh: lobby },
  [Types.LOBBY_JOIN]: { open: openLobby, refresh: lobby },
  [Types.LOBBY_KICK]: {
    icon: 'ATTENTION',
    refresh: (rootStore) => {
      rootStore.lobbyStore.leaveLobbyVoice() // at once: the lobby may need several attempts to load
      return lobby(rootStore)
    },
  },
  [Types.LFG_CREATED_TYPE]: { refresh: ({ lfgStore }) => lfgStore.setInvitedAt(Date.now()) },
  lfg_matchup_found: {
    refresh: ({ lfgStore }, { lfg_event_id }) => lfgStore.showFoundGroup(lfg_event_id),
    keepsSheets: true,
  },

  [Types.COMMUNITY_INVITE_TYPE]: { open: openCommunity },
  [Types.COMMUNITY_INVITE_ACCEPT_TYPE]: { open: openCommunity },
  [Types.COMMUNITY_ADD_FEATURED_MEMBER_TYPE]: { open: openCommunity },
  [Types.COMMUNITY_MEDIA_TAG_PENDING_TYPE]: { open: openReview('Media') },
  [Types.COMMUNITY_MEDIA_TAG_APPROVED_TYPE]: { open: openCommunityPost('object_id') },
  [Types.COMMUNITY_MEDIA_TAG_REJECTED_TYPE]: {},
  [Types.COMMUNITY_MEDIA_CREATED]: { open: openCommunityPost('community_id') },
  [Types.COMMUNITY_MEDIA_APPROVED]: {},
  [Types.COMMUNITY_USER_PENALTY]: { icon: 'ATTENTION', notice: showPenalty, refresh: membership },
  [Types.COMMUNITY_USER_REPORT]: { open: openReview('Violation') },

  [Types.EVENT_INVITE_TYPE]: { icon: 'CONTROLLER', open: openEvent },
  [Types.EVENT_RESULTS_TYPE]: { icon: 'CONTROLLER', open: openEvent },
  [Types.EVENT_STARTS_SOON_TYPE]: { icon: 'CONTROLLER', open: openEvent },
  [Types.EVENT_STARTED_TYPE]: { icon: 'CONTROLLER', open: openEvent },
  [Types.EVENT_ENDS_SOON_TYPE]: { icon: 'CONTROLLER', open: openEvent },
  [Types.EVENT_REWARD_AVAILABLE]: {
    refresh: ({ eventStore }, { event_id }) => void eventStore.getEvent(event_id)?.fetchEvent(),
    open: ({ navigation, notificationData: { event_id = '' } }) =>
      goToEventDetailsScreen(navigation, { eventId: event_id, initialInfoSection: 'rewards' }),
  },
  [Types.EVENT_TEAM_INVITE]: { icon: 'CONTROLLER', open: openEvent, refresh: reloadEventTeam },
  [Types.EVENT_TEAM_INVITE_DECLINE]: { open: openEventTeam, refresh: reloadEventTeam },
  [Types.EVENT_TEAM_USER_JOINED]: { open: openEventTeam, refresh: reloadEventTeam },
  [Types.EVENT_TEAM_USER_LEFT]: { open: openEventTeam, refresh: reloadEventTeam },
  [Types.EVENT_TEAM_REMOVED]: { open: openEvent, refresh: reloadEventTeam },
  [Types.EVENT_TEAM_DELETED]: { open: openEvent, refresh: reloadEventTeam },
  [Types.EVENT_TEAM_FULL]: {
    open: (press) => {
      press.rootStore.callbackStore.setCallback(`show_event_joined_modal_${press.notificationData.event_id}`)
      openEvent(press)
    },
    refresh: reloadEventTeam,
  },

  [Types.GROUP_INVITE]: { open: answerGroupInvite },
  [Types.GROUP_INVITE_ACCEPT]: {
    open: ({ navigation, notificationData: { group_id = '' } }) => goToGroupScreen(navigation, { groupId: group_id }),
  },
  [Types.GROUP_MEDIA_CREATED]: {
    refresh: ({ navigationStore }, { group_id }) => {
      for (const page of navigationStore.groupScreens.values()) if (page.groupId === group_id) void page.showNewPosts()
    },
  },

  [Types.ADD_APPLAUSE_POST]: {},
  [Types.ADD_APPLAUSE_POST_FRIEND_FOLLOW]: {},
  [Types.ADD_APPLAUSE_FEATURED_POST]: {},
  [Types.ADD_APPLAUSE_FEATURED_POST_FRIEND_FOLLOW]: {},
  [Types.ADD_APPLAUSE_COMMENT]: {},
  [Types.COMMENT_CREATED]: {},
  [Types.COMMENT_CREATED_FRIEND_FOLLOW]: {},
  [Types.USER_MENTIONED_IN_COMMENT]: {
    open: ({ navigation, notificationData: { root_object_id = '', root_object_type = 'user-media', comment_id } }) =>
      goToCommentScreen(navigation, {
        objectId: root_object_id,
        objectType: root_object_type as ObjectType,
        scrollToCommentId: comment_id,
      }),
  },
  [Types.USER_FEATURED_ON_MEDIA]: {},
  [Types.USER_FEATURED_ON_MEDIA_FRIEND_FOLLOW]: {},
  [Types.FOLLOWED_USER_MEDIA_CREATED]: {},

  // A press on these is handled by their object type.
  [Types.NEW_DIRECT_MESSAGE]: {},
  [Types.NEW_DIRECT_MESSAGE_MEDIA]: {},
  // Unlike other messages, these also appear in the alerts.
  [Types.NEW_DIRECT_MESSAGE_ADMIN_SUPPORT]: {
    refresh: ({ notificationsStore }) => notificationsStore.getNewNotifications(),
  },
}

/** Kinds that this version of the app doesn't know get the default behaviour. */
export const getNotificationKind = (type = ''): Kind => (kinds as Record<string, Kind | undefined>)[type] ?? {}
