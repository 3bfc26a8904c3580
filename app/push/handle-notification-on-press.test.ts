import '@testing-library/react/dont-cleanup-after-each'
import { CommonActions } from '@react-navigation/native'
import { getActiveRoutes } from 'app/go-to/navigation-state'
import { RootNavigation } from 'app/go-to/root-navigation'
import {
  UserNotificationTypes as Types,
  type UserNotificationType,
} from 'app/models/notifications-store/notification-types'
import { openApp } from 'app/navigators/testing/open-app'
import { showAlert } from 'app/platform/overlays/dialogs'
import { handleNotificationOnPress } from './handle-notification-on-press'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))

/** Mounted once: each press starts from Home again. */
const app = openApp()
const home = app.container()?.getRootState()
afterAll(() => app.unmount())

let now = 0
beforeEach(() => {
  jest.mocked(showAlert).mockClear()
  now += 1000 // the helpers of navigation ignore double presses
  jest.spyOn(performance, 'now').mockImplementation(() => now)
})

/** Every field that a press may read, each with a distinct value. */
const data = {
  object_type: 'user-media',
  object_id: 'object',
  media_id: 'media',
  community_id: 'community',
  group_id: 'group',
  event_id: 'event',
  frined_user_id: 'friend',
  from_user_id: 'sender',
  root_object_type: 'user-activity',
  root_object_id: 'root',
  comment_id: 'comment',
}

/** Presses a notification, and returns the screens that it opened, bottom to top, each with its params. */
async function press(notificationData: Record<string, string>) {
  const { rootStore } = app
  rootStore.lobbyStore.clearShouldOpenLobby()
  await app.do(() => RootNavigation.dispatch(CommonActions.reset(home)))
  await app.do(() => handleNotificationOnPress({ notificationData, rootStore, navigation: undefined }))
  const pages = (RootNavigation.getRootState()?.routes ?? []).slice(1).map((route) => {
    const { name, params } = getActiveRoutes({ routes: [route] })?.at(-1) ?? {}
    return [name, ...Object.values(params ?? {})].join(' ')
  })
  if (rootStore.lobbyStore.shouldOpenLobby) pages.push('lobby')
  for (const [title] of jest.mocked(showAlert).mock.calls) pages.push(title)
  return pages
}

const aboutObject = ['commentsScreen object user-media true']
const friend = ['userProfileScreen friend']
const community = ['communityScreen community']
const event = ['eventDetailsScreen event']
const team = [...event, 'viewTeamScreen event object']

const pages: Record<UserNotificationType, string[]> = {
  friend_accept: friend,
  friend_request: friend,
  lobby_request: ['Tolva User\ninvited you to a lobby'],
  lobby_request_accept: ['lobby'],
  lobby_kick: aboutObject,
  lobby_join: ['lobby'],
  community_invite: community,
  community_invite_accept: community,
  community_media_tag_pending: [...community, 'reviewReportScreen community Media'],
  community_media_tag_approved: ['communityScreen object', 'commentsScreen media user-media'],
  community_media_tag_rejected: aboutObject,
  community_add_featured_member: community,
  community_media_created: [...community, 'commentsScreen media user-media'],
  community_media_approved: aboutObject,
  community_user_penalty: aboutObject,
  community_user_report: [...community, 'reviewReportScreen community Violation'],
  user_endorsement: ['userProfileScreen sender'],
  event_invite: event,
  event_results: event,
  event_starts_soon: event,
  event_ends_soon: event,
  event_started: event,
  event_reward_available: ['eventDetailsScreen event rewards'],
  event_team_invite: event,
  event_team_invite_decline: team,
  event_team_user_joined: team,
  event_team_user_left: team,
  event_team_removed: event,
  event_team_deleted: event,
  event_team_full: event,
  lfg_created: aboutObject,
  user_earned_badge: ['userProfileScreen', 'allBadgesScreen user-ana'],
  add_applause_post: aboutObject,
  add_applause_post_friend_follow: aboutObject,
  add_applause_featured_post: aboutObject,
  add_applause_featured_post_friend_follow: aboutObject,
  add_applause_comment: aboutObject,
  comment_created: aboutObject,
  comment_created_friend_follow: aboutObject,
  user_mentioned_in_comment: ['commentsScreen root user-activity comment'],
  user_featured_on_media: aboutObject,
  user_featured_on_media_friend_follow: aboutObject,
  followed_user_media_created: aboutObject,
  new_follower: aboutObject,
  group_invite: [' has invited you to join a Group: '],
  group_invite_accept: ['groupScreen group'],
  group_media_created: aboutObject,
  joined_tolva: aboutObject,
  new_direct_message: aboutObject,
  new_direct_message_media: aboutObject,
  new_direct_message_admin_support: aboutObject,
  public_profiles_update_alert: ['privacyVisibilityScreen'],
}

test.each(Object.values(Types))('%s', async (type) => {
  expect(await press({ ...data, notification_type: type })).toEqual(pages[type])
})

test.each([
  ['event', event],
  ['community', ['communityScreen object']],
  ['user', ['userProfileScreen object']],
  ['user-activity', ['commentsScreen object user-activity true']],
  ['direct-message-context', ['dmScreen object']],
  ['badge', []],
])('an unknown notification type opens its object’s page, if any: %s', async (object_type, opened) => {
  expect(await press({ ...data, object_type, notification_type: 'from_next_year' })).toEqual(opened)
})

test.each([
  ['comment_created', 'commentsScreen root user-media comment true'],
  ['user_mentioned_in_comment', 'commentsScreen root user-media comment'],
])('%s opens the post that the comment belongs to, even without its object type', async (type, page) => {
  const { root_object_type, ...comment } = { ...data, object_type: 'user-comment', notification_type: type }
  expect(await press({ ...comment, root_object_type: 'user-media' })).toEqual([page])
  now += 1000
  expect(await press(comment)).toEqual([page])
})

test('a notification about the open chat reopens it in place', async () => {
  const notificationData = { object_type: 'direct-message-context', object_id: 'chat' }
  const navigation = { getState: () => RootNavigation.getRootState() }
  await press(notificationData)
  const [, before] = navigation.getState()?.routes ?? []
  now += 1000
  await app.do(() => handleNotificationOnPress({ notificationData, rootStore: app.rootStore, navigation }))
  const [, after, ...more] = navigation.getState()?.routes ?? []
  expect([after?.name, after?.params, more]).toEqual([before?.name, before?.params, []])
  expect(after?.key).not.toBe(before?.key)
})
