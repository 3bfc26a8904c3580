import type { NavigationProp, RouteProp } from '@react-navigation/native'
import type { MatchGame } from 'app/api/records/match-stats'
import type { ObjectType } from 'app/api/records/object-types'
import type { UserMediaRecord } from 'app/api/records/posts'
import type { ShareObject } from 'app/api/records/share-object'
import type { TaggedScreenItem } from 'app/components/media/tagged-screen-data'
import type { TxKey } from 'app/i18n/translate'
import type { CommunityJoinSource } from 'app/models/community-store/community-store'
import { drawer } from './home-drawer'
import { tabs } from './home-tabs'
import { eagerRoute, lazyRoute, type ParamsOf, type Route, type Routes, withOptions } from './route'
import { stack } from './stack'

/*
 * Every route of the app with its params. The first pages, signed in and signed out, are imported here; all other
 * screens are loaded lazily from `app/navigators/screens`.
 */

interface Person {
  id: string
  username: string
  profilePicUrl?: string | null
  verified?: boolean | number | null
}

export interface ConversationMember {
  user_id: string
  username: string
  profilePicUrl?: string | null
  verified?: boolean | number | null
}

interface CommunityEntry {
  communityId: string
  afterAcceptScreen?: 'homeContentScreen'
  onJoinCommunity?: () => void
  source?: CommunityJoinSource
}

/** A verified e-mail address gives access to a community, or proves an invitation to the app. */
type EmailVerification = (CommunityEntry & { type: 'community-verification' }) | { type: 'invitation-verification' }

interface PostTags {
  people?: string[]
  games?: string[]
  communities?: string[]
  events?: string[]
}

const noSwipeBack = { gestureEnabled: false }
/** For pages with swipeable rows: newer iPhones go back on a swipe anywhere, so closing a row would leave the page. */
const backFromEdge = { fullScreenGestureEnabled: false }

const inviteFriendsByScreen = lazyRoute()
const inviteFriendsScreen = lazyRoute<{ isOnboarding?: boolean } | undefined>()
const pdfViewerScreen = lazyRoute<{ HEADER_TX?: TxKey; PDF_URL?: string }>({ presentation: 'modal' })
const taggedScreen = lazyRoute<{ items: TaggedScreenItem[]; mediaId?: string }>()
const userProfileEditScreen = lazyRoute<{ userProfileScreenKey?: string } | undefined>()
const verifyEmailScreen = lazyRoute<EmailVerification>()
/** `email` isn't saved, so it is missing when the page is restored. */
const verifyEmailCodeScreen = lazyRoute<EmailVerification & { email?: string }>()
const dmInboxScreen = lazyRoute(backFromEdge)

const gamesRoutes = {
  addGamesScreen: lazyRoute<{ signUp?: boolean; backTitle?: string } | undefined>(),
  gameVerificationScreen: lazyRoute(),
  cs2VerificationScreen: lazyRoute<object | undefined>(),
}
const GamesNavigator = stack(gamesRoutes)

const settingsRoutes = {
  settingsScreen: lazyRoute(),
  gamesStack: GamesNavigator,
  aboutTolvaScreen: lazyRoute(),
  submitFeedbackScreen: lazyRoute(),
  additionalConnectionsScreen: lazyRoute(),
  notificationsSettingsScreen: lazyRoute(),
  notificationSettingsCategoryScreen: lazyRoute<{ category: string }>(),
  notificationSettingsSubcategoryScreen: lazyRoute<{ category: string; subcategory: string }>(),
  adminSettingsScreen: lazyRoute(),
  loginAsUserScreen: lazyRoute(),
  inviteFriendsByScreen,
  manageAccountScreen: lazyRoute(),
  deleteAccountScreen: lazyRoute(),
  playgroundScreen: lazyRoute(),
  serverDrivenUITestingScreen: lazyRoute(),
  serverDrivenUIComponentScreen: lazyRoute(),
  serverDrivenUIJSXScreen: lazyRoute(),
  generateEventLinkScreen: lazyRoute(),
  manualGameConnectScreen: lazyRoute(),
}
const SettingsNavigator = stack(settingsRoutes)

const exclusiveCommunityCode = lazyRoute<CommunityEntry>()

const userProfileRoutes = {
  userProfileScreen: lazyRoute<
    | {
        userId?: string
        /** Shown until the profile has loaded. */
        username?: string | null
        profilePicUrl?: string | null
      }
    | undefined
  >(),
  userMatchHistory: lazyRoute<{ userId: string; gameId: MatchGame }>(),
  matchDetails: lazyRoute<{ userId: string; gameId: MatchGame; matchId: string }>(),
  taggedScreen,
  mutualGamesListScreen: lazyRoute<{ userProfileScreenKey: string }>(),
}
const UserProfileNavigator = stack(userProfileRoutes)

const communityRoutes = {
  communityScreen: lazyRoute<{ communityId: string; initialRouteName?: string }>(),
  exclusiveCommunityCode,
  communityPastEventsScreen: lazyRoute<{ communityId: string }>(),
  allCommunityUsersScreen: lazyRoute<{ communityScreenKey: string }>(),
}
const CommunityNavigator = stack(communityRoutes)

const communitySettingsRoutes = {
  communitySettingsScreen: lazyRoute<{ communityId: string }>(),
  communityManageRoles: lazyRoute(),
  communityFeaturedMembers: lazyRoute<{ spotlightKey: string }>(),
  communityAddUsers: lazyRoute(),
  communityAddFeaturedMembers: lazyRoute<{ spotlightKey: string }>(),
  communityActionButtonSettings: lazyRoute(backFromEdge),
  communityEditRules: lazyRoute(backFromEdge),
  recommendedRulesScreen: lazyRoute(),
  addRule: lazyRoute<
    | {
        isEditRule?: boolean
        ruleTitle?: string
        ruleDescription?: string
        ruleImage?: string
        ruleId?: string
        published?: number
        isRecommended?: boolean
      }
    | undefined
  >(),
  tolvaUser: lazyRoute(),
  addEvent: lazyRoute(),
  communityName: lazyRoute(),
  communityGeneralSettings: lazyRoute(noSwipeBack),
  communityTransferOwnershipScreen: lazyRoute<{ communityId: string }>(),
  userOverview: lazyRoute<{ userId: string; communityId: string }>(),
  violationLogScreen: lazyRoute<{ userId: string; communityId: string }>(),
  assignRoleScreen: lazyRoute<{ userId: string }>(),
  reviewReportScreen: lazyRoute<{ community_id: string; defaultActionType?: 'Violation' | 'Media' }>(),
  activityLogScreen: lazyRoute<{ community_id: string }>(),
  spotlightScreen: lazyRoute(),
}
const CommunitySettingsNavigator = stack(communitySettingsRoutes)

const discoverTabRoutes = {
  userProfileNavigator: UserProfileNavigator,
  discoverScreen: lazyRoute<{ initialSeeAllOption?: 'PEOPLE' | 'COMMUNITIES'; inTabNavigator?: boolean } | undefined>(),
  communityNav: CommunityNavigator,
}
const DiscoverTabStackNavigator = stack(discoverTabRoutes, { initialRouteName: 'discoverScreen', ...noSwipeBack })

const eventsTabRoutes = {
  eventsScreen: lazyRoute(),
  myEventsScreen: lazyRoute(),
}
const EventsTabStackNavigator = stack(eventsTabRoutes)

const lfgRoutes = {
  LFG: lazyRoute(),
  waitingForOthersScreen: lazyRoute(),
  addInGameScreen: lazyRoute(),
}
const LFGNavigator = stack(lfgRoutes, noSwipeBack)

const homeTabRoutes = {
  homeScreen: eagerRoute(() => require('app/screens/home-screen/home-screen').HomeScreen, noSwipeBack),
  userProfileNavigator: UserProfileNavigator,
  // Covers the tab's content, but not the tab bar.
  homeContentScreen: lazyRoute({ presentation: 'containedModal' }),
  communityNav: CommunityNavigator,
  groupScreen: lazyRoute<{ groupId: string }>(),
}
const HomeTabStackNavigator = stack(homeTabRoutes, noSwipeBack)

const tabRoutes = {
  'Home Tab': HomeTabStackNavigator,
  'Discover Tab': DiscoverTabStackNavigator,
  'Events Tab': EventsTabStackNavigator,
  'Messages Tab': { getComponent: () => dmInboxScreen.getComponent('dmInboxScreen') },
  'Profile Tab': UserProfileNavigator,
}
const homeRoutes = {
  'Home Tabs': tabs(tabRoutes),
  'LFG Stack': LFGNavigator,
}
const HomeLFGStackNavigator = stack(homeRoutes, noSwipeBack)
const inTabs: Routes = { ...tabRoutes, ...homeTabRoutes, ...discoverTabRoutes }
const swipedStacks = Object.keys(inTabs).filter((name) => inTabs[name]?.isSwiped)
const HomeNavigator = drawer({ 'Home Drawer': HomeLFGStackNavigator }, swipedStacks)

/** Routes while signed in. */
export const signedInRoutes = {
  homeStack: withOptions(HomeNavigator, { ...noSwipeBack, animationTypeForReplace: 'push' }),
  discoverStack: withOptions(DiscoverTabStackNavigator, { ...noSwipeBack, animationTypeForReplace: 'push' }),
  lfgPreferencesScreen: lazyRoute(noSwipeBack),
  valorantPreferencesScreen: lazyRoute(noSwipeBack),
  lfgHandoffScreen: lazyRoute(),
  communityRules: lazyRoute<CommunityEntry & { isForAccept?: boolean; code?: string; communityInviteId?: string }>(),
  exclusiveCommunityCode,
  settingsStack: SettingsNavigator,
  userProfileEditScreen: withOptions(userProfileEditScreen, noSwipeBack),
  privacyVisibilityScreen: lazyRoute(),
  accountPrivacyScreen: lazyRoute(),
  gameStatCardsSettingsScreen: lazyRoute(),
  specialTextInputScreen: lazyRoute<{
    headerTx?: TxKey
    initialValue?: string
    placeholderTx?: TxKey
    autoCorrect?: boolean
    multiline?: boolean
    maxLength?: number
    /** Allows saving an empty text, which otherwise counts as unchanged. */
    canBeEmpty?: boolean
    descriptionTx?: TxKey
    /** Saves the text, then closes the page or reports an error. Lost if the app restarts on this page. */
    handleDone?: (value: string, setLoading: (isLoading: boolean) => void, setErrorTx: (tx?: TxKey) => void) => void
  }>(),
  communitySettingsStack: withOptions(CommunitySettingsNavigator, noSwipeBack),
  communityInviteScreen: lazyRoute<{ communityScreenKey: string }>(),
  eventInviteScreen: lazyRoute<{ eventId: string; onFriendsInvited?: () => void }>(),
  pdfViewerScreen,
  createPostScreen: lazyRoute<
    | (PostTags & {
        /** The post to edit, as a plain copy. */
        post?: UserMediaRecord
        entryPoint?: 'home' | 'profile' | 'community' | 'group' | 'share'
        communityId?: string
        groupId?: string
        shareObject?: ShareObject
        /** 1 or 0. */
        commenting_disabled?: number
      })
    | undefined
  >(),
  createPostTaggingScreen: lazyRoute<{
    tag?: keyof PostTags
    current?: string[]
    multiple?: boolean
    groupId?: string
    rejectedCommunityTagIds?: string[]
  }>(),
  createPostAllowCommentsScreen: lazyRoute<{ commenting_disabled?: number }>(),
  verifyEmailScreen,
  verifyEmailCodeScreen,
  allFriendsScreen: lazyRoute(),
  commentsScreen: lazyRoute<{
    objectType: ObjectType
    objectId: string
    scrollToCommentId?: string
    isSingleObject?: boolean
    userId?: string
    communityId?: string
    groupId?: string
    eventId?: string
  }>(backFromEdge),
  applauseScreen: lazyRoute<{ object_type: ObjectType; object_id: string }>(),
  taggedScreen,
  createGroupScreen: lazyRoute(),
  inviteGroupMembersScreen: lazyRoute<{ groupID: string; isNewGroup?: boolean }>(),
  gameUsersScreen: lazyRoute<{ groupId: string; gameId: string; gameName: string }>(),
  groupDetailsScreen: lazyRoute<{ groupId: string }>(),
  groupDetailsMemberListScreen: lazyRoute<{ groupId: string }>(),
  groupDetailsManageRolesScreen: lazyRoute<{ groupId: string }>(),
  groupDetailsMutualGamesScreen: lazyRoute<{ groupId: string }>(),
  groupDetailsMutualGameMembersScreen: lazyRoute<{ groupId: string; gameId: string; gameName: string }>(),
  dmScreen: lazyRoute<{
    dmContextId?: string | null
    newDMUsers?: ConversationMember[]
    newDMForAdminSupport?: boolean
    entryPoint?: 'lobby'
    groupId?: string
  }>(),
  dmInboxScreen,
  dmRequestsScreen: lazyRoute(),
  lobbyLeaderSettingsScreen: lazyRoute<{ reopenLobbySheet?: () => void } | undefined>(),
  dmUsersScreen: lazyRoute<{ dmContextId?: string | null; newDMUsers?: ConversationMember[] }>(),
  eventDetailsScreen: lazyRoute<{
    eventId: string
    initialTabName?: 'info' | 'results' | 'media'
    initialInfoSection?: string
  }>(),
  eventRequirementsScreen: lazyRoute<{ eventId: string }>(),
  eventRepresentCommunityScreen: lazyRoute<{ eventId: string; requirementId: string }>(),
  eventChoosePublicTeamScreen: lazyRoute<{ eventId: string; requirementId: string }>(),
  eventResultsAllMembersScreen: lazyRoute<{ eventId: string; groupId: string }>(),
  inviteFriendsByScreen,
  inviteFriendsScreen,
  nameATeamScreen: lazyRoute<{
    eventId: string
    teamId?: string
    doneNavigationScreen?: 'eventDetailsScreen' | 'joinTeamScreen' | 'viewTeamScreen'
    doneNavigationParams?: object
    teamCreatedCallbackId?: string
  }>(),
  inviteTeamScreen: lazyRoute<{
    eventId: string
    teamName?: string
    teamId?: string
    doneNavigationScreen?: 'eventDetailsScreen' | 'joinTeamScreen' | 'viewTeamScreen'
    doneNavigationParams?: object
    teamCreatedCallbackId?: string
  }>(),
  joinTeamScreen: lazyRoute<{ eventId: string }>(),
  viewTeamScreen: lazyRoute<{ eventId: string; teamId: string; teamInviteId?: string }>(),
  roundHistoryScreen: lazyRoute<{ userId: string; gameId?: string }>(),
  roundDetailsScreen: lazyRoute<{ userId: string; matchId: string }>(),
  serverDrivenMatchHistoryScreen: lazyRoute<{ game_id: string; user_id: string }>(),
  badgeManagementScreen: lazyRoute(),
  allBadgesScreen: lazyRoute<{ userId: string }>(),
  addFriendsScreen: lazyRoute(),
  mutualFriendsListScreen: lazyRoute<{ userProfileScreenKey?: string; mutualFriends?: Person[] }>(),
  gameConnectAutoJoinScreen: lazyRoute({ ...noSwipeBack, animation: 'fade', animationTypeForReplace: 'pop' }),
  alertScreen: lazyRoute(backFromEdge),
  serverDrivenScreen: lazyRoute<{ url?: string }>(),
}

const loginRoutes = {
  welcomeScreen: eagerRoute(() => require('app/screens/welcome-screen/welcome-screen').WelcomeScreen),
  loginPasswordScreen: lazyRoute(),
  confirmUsernameScreen: lazyRoute(),
  userProfileEditScreen,
  allowNotificationsScreen: lazyRoute(),
  validatePhoneNumberScreen: lazyRoute(),
  validatePhoneNumberCodeScreen: lazyRoute(),
  signupUsernameScreen: lazyRoute(),
  signupBirthdayScreen: lazyRoute(),
  /** `noInvite` is the kind of account for which the server found no invitation. */
  usernameReservedScreen: lazyRoute<{ noInvite?: 'Email' | 'Twitch' } | undefined>(),
  verifyEmailScreen,
  verifyEmailCodeScreen,
  gamesStack: GamesNavigator,
  pdfViewerScreen,
  inviteFriendsScreen,
}
export const LoginNavigator = stack(loginRoutes, noSwipeBack)

/** Routes while signed out. */
export const signedOutRoutes = { loginNavigator: withOptions(LoginNavigator, { animationTypeForReplace: 'pop' }) }

export type HomeTabParams = ParamsOf<typeof tabRoutes>
type AllRoutes = typeof signedInRoutes &
  typeof homeRoutes &
  typeof gamesRoutes &
  typeof settingsRoutes &
  typeof userProfileRoutes &
  typeof communityRoutes &
  typeof communitySettingsRoutes &
  typeof discoverTabRoutes &
  typeof eventsTabRoutes &
  typeof lfgRoutes &
  typeof homeTabRoutes &
  typeof loginRoutes
export type RouteParams = ParamsOf<AllRoutes>

/** Routes that need a screen in `app/navigators/screens`. */
export type LazyRouteName = keyof {
  [Name in keyof AllRoutes as AllRoutes[Name] extends Route<unknown, true> ? Name : never]: unknown
}

export type RouteName = keyof RouteParams

/** A route's params as arguments; optional where the route's are. */
export type ParamsGiven<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]]

declare global {
  namespace ReactNavigation {
    /** Types `useNavigation()` and the `navigation` of screens. */
    interface RootParamList extends RouteParams {}
  }
}

/** Props of a screen: `const EventDetailsScreen = ({ route }: ScreenProps<'eventDetailsScreen'>) => …` */
export interface ScreenProps<Name extends RouteName> {
  navigation: NavigationProp<ReactNavigation.RootParamList>
  route: RouteProp<RouteParams, Name>
}
