import type { ObjectType } from 'app/api/records/object-types'
import type { TxKey } from 'app/i18n/translate'
import { drawer } from './home-drawer'
import { tabs } from './home-tabs'
import { firstScreen, type ParamsOf, type PropsOfScreen, soon, withOptions } from './route'
import { stack } from './stack'

/*
 * Every page of the app, under its route name, with what it is opened with.
 * The first page of each side stands here; the screens of all others, which come soon after it, in `app/late/pages`.
 */

interface Person {
  id: string
  username: string
  profilePicUrl?: string | null
  verified?: boolean | number | null
}

interface ConversationMember {
  user_id: string
  username: string
  profilePicUrl?: string | null
  verified?: boolean | number | null
}

interface EmailVerification {
  type: 'community-verification' | 'invitation-verification'
  communityId?: string
  onVerifyEmailFail?: () => void
}

interface PostTags {
  people?: string[]
  games?: string[]
  communities?: string[]
  events?: string[]
}

const noSwipeBack = { gestureEnabled: false }

const inviteFriendsByScreen = soon()
const inviteFriendsScreen = soon<{ isOnboarding?: boolean } | undefined>()
const pdfViewerScreen = soon<{ HEADER_TX?: TxKey; PDF_URL?: string }>({ presentation: 'modal' })
const taggedScreen = soon<{ items: { type: 'game' | 'event' | 'community' | 'user' }[]; mediaId?: string }>()
const userProfileEditScreen = soon<{ userProfileScreenKey?: string } | undefined>()
const verifyEmailScreen = soon<EmailVerification>()
const verifyEmailCodeScreen = soon<EmailVerification & { email: string }>()
const dmInboxScreen = soon()

const gamesRoutes = {
  addGamesScreen: soon<{ signUp?: boolean; backTitle?: string } | undefined>(),
  gameVerificationScreen: soon(),
  cs2VerificationScreen: soon<object | undefined>(),
}
const GamesNavigator = stack(gamesRoutes)

const settingsRoutes = {
  settingsScreen: soon(),
  gamesStack: GamesNavigator,
  aboutTolvaScreen: soon(),
  submitFeedbackScreen: soon(),
  additionalConnectionsScreen: soon(),
  notificationsSettingsScreen: soon(),
  notificationSettingsCategoryScreen: soon<{ category: string }>(),
  notificationSettingsSubcategoryScreen: soon<{ category: string; subcategory: string }>(),
  adminSettingsScreen: soon(),
  loginAsUserScreen: soon(),
  inviteFriendsByScreen,
  manageAccountScreen: soon(),
  deleteAccountScreen: soon(),
  playgroundScreen: soon(),
  serverDrivenUITestingScreen: soon(),
  serverDrivenUIComponentScreen: soon(),
  serverDrivenUIJSXScreen: soon(),
  generateEventLinkScreen: soon(),
  manualGameConnectScreen: soon(),
}
const SettingsNavigator = stack(settingsRoutes)

const userProfileRoutes = {
  userProfileScreen: soon<{ userId?: string } | undefined>(),
  userMatchHistory: soon<{ userId: string; gameId: string }>(),
  matchDetails: soon<{ userId: string; gameId: string; matchId: string }>(),
  taggedScreen,
  mutualGamesListScreen: soon<{ userProfileScreenKey: string }>(),
}
const UserProfileNavigator = stack(userProfileRoutes)

const communityRoutes = {
  communityScreen: soon<{ communityId: string; initialRouteName?: string }>(),
  exclusiveCommunityCode: soon<{ communityId: string }>(),
  communityPastEventsScreen: soon<{ communityId: string }>(),
  allCommunityUsersScreen: soon<{ communityScreenKey: string }>(),
}
const CommunityNavigator = stack(communityRoutes)

const communitySettingsRoutes = {
  communitySettingsScreen: soon<{ communityId: string }>(),
  communityManageRoles: soon(),
  communityFeaturedMembers: soon<{ spotlightKey: string }>(),
  communityAddUsers: soon(),
  communityAddFeaturedMembers: soon<{ spotlightKey: string }>(),
  communityActionButtonSettings: soon(),
  communityEditRules: soon(),
  recommendedRulesScreen: soon(),
  addRule: soon<
    | {
        isEditRule?: boolean
        ruleTitle?: string
        ruleDescription?: string
        ruleImage?: string
        ruleId?: string
        published?: boolean
        isRecommended?: boolean
      }
    | undefined
  >(),
  tolvaUser: soon(),
  addEvent: soon(),
  communityName: soon(),
  communityGeneralSettings: soon(noSwipeBack),
  communityTransferOwnershipScreen: soon<{ communityId: string }>(),
  userOverview: soon<{ userId: string; communityId: string }>(),
  violationLogScreen: soon<{ userId: string; communityId: string }>(),
  assignRoleScreen: soon<{ userId: string }>(),
  reviewReportScreen: soon<{ community_id: string; defaultActionType?: 'Violation' | 'Media' }>(),
  activityLogScreen: soon<{ community_id: string }>(),
  spotlightScreen: soon(),
}
const CommunitySettingsNavigator = stack(communitySettingsRoutes)

const discoverTabRoutes = {
  userProfileNavigator: UserProfileNavigator,
  discoverScreen: soon<{ initialSeeAllOption?: string; inTabNavigator?: boolean } | undefined>(),
  communityNav: CommunityNavigator,
}
const DiscoverTabStackNavigator = stack(discoverTabRoutes, { initialRouteName: 'discoverScreen', ...noSwipeBack })

const eventsTabRoutes = {
  eventsScreen: soon(),
  myEventsScreen: soon(),
}
const EventsTabStackNavigator = stack(eventsTabRoutes)

const lfgRoutes = {
  waitingForOthersScreen: soon(),
  addInGameScreen: soon(),
}
const LFGNavigator = stack(lfgRoutes, noSwipeBack)

const homeTabRoutes = {
  homeScreen: firstScreen(() => require('app/screens/home-screen').HomeScreen, noSwipeBack),
  userProfileNavigator: UserProfileNavigator,
  // Covers the tab's content while the tab bar stays.
  homeContentScreen: soon({ presentation: 'containedModal' }),
  communityNav: CommunityNavigator,
  groupScreen: soon<{ groupId: string }>(),
}
const HomeTabStackNavigator = stack(homeTabRoutes, noSwipeBack)

const tabRoutes = {
  'Home Tab': HomeTabStackNavigator,
  'Discover Tab': DiscoverTabStackNavigator,
  'Events Tab': EventsTabStackNavigator,
  'Messages Tab': dmInboxScreen,
  'Profile Tab': UserProfileNavigator,
}
const homeRoutes = {
  'Home Tabs': tabs(tabRoutes),
  'LFG Stack': LFGNavigator,
}
const HomeLFGStackNavigator = stack(homeRoutes, noSwipeBack)
const HomeNavigator = drawer({ 'Home Drawer': HomeLFGStackNavigator })

/** The app of somebody signed in. */
export const signedInRoutes = {
  homeStack: withOptions(HomeNavigator, { ...noSwipeBack, animationTypeForReplace: 'push' }),
  discoverStack: withOptions(DiscoverTabStackNavigator, { ...noSwipeBack, animationTypeForReplace: 'push' }),
  lfgPreferencesScreen: soon(noSwipeBack),
  valorantPreferencesScreen: soon(noSwipeBack),
  lfgHandoffScreen: soon(),
  communityRules: soon<{
    communityId: string
    isForAccept?: boolean
    afterAcceptScreen?: string
    code?: string
    onJoinCommunity?: () => void
    communityInviteId?: string
    source?: string
  }>(),
  settingsStack: SettingsNavigator,
  userProfileEditScreen: withOptions(userProfileEditScreen, noSwipeBack),
  privacyVisibilityScreen: soon(),
  accountPrivacyScreen: soon(),
  gameStatCardsSettingsScreen: soon(),
  specialTextInputScreen: soon<{
    headerTx?: TxKey
    initialValue?: string
    placeholderTx?: TxKey
    autoCorrect?: boolean
    multiline?: boolean
    maxLength?: number
    descriptionTx?: TxKey
    /** Saves the text, closes the page or tells why not. Lost when the app restarts on this page. */
    handleDone?: (value: string, setLoading: (isLoading: boolean) => void, setErrorTx: (tx?: TxKey) => void) => void
  }>(),
  communitySettingsStack: withOptions(CommunitySettingsNavigator, noSwipeBack),
  communityInviteScreen: soon<{ communityScreenKey: string }>(),
  eventInviteScreen: soon<{ eventId: string; onFriendsInvited?: () => void }>(),
  pdfViewerScreen,
  createPostScreen: soon<
    | (PostTags & {
        post?: object
        entryPoint?: 'home' | 'profile' | 'community' | 'group' | 'share'
        communityId?: string
        groupId?: string
        shareObject?: object
        commenting_disabled?: boolean
      })
    | undefined
  >(),
  createPostTaggingScreen: soon<{
    tag?: keyof PostTags
    current?: string[]
    multiple?: boolean
    groupId?: string
    rejectedCommunityTagIds?: string[]
  }>(),
  createPostAllowCommentsScreen: soon<{ commenting_disabled?: boolean }>(),
  verifyEmailScreen,
  verifyEmailCodeScreen,
  allFriendsScreen: soon(),
  commentsScreen: soon<{
    objectType: ObjectType
    objectId: string
    scrollToCommentId?: string
    isSingleObject?: boolean
    userId?: string
    communityId?: string
    groupId?: string
    eventId?: string
  }>(),
  applauseScreen: soon<{ object_type: ObjectType; object_id: string }>(),
  taggedScreen,
  createGroupScreen: soon(),
  inviteGroupMembersScreen: soon<{ groupID: string; isNewGroup?: boolean }>(),
  gameUsersScreen: soon<{ groupId: string; gameId: string; gameName: string }>(),
  groupDetailsScreen: soon<{ groupId: string }>(),
  groupDetailsMemberListScreen: soon<{ groupId: string }>(),
  groupDetailsManageRolesScreen: soon<{ groupId: string }>(),
  groupDetailsMutualGamesScreen: soon<{ groupId: string }>(),
  groupDetailsMutualGameMembersScreen: soon<{ groupId: string; gameId: string; gameName: string }>(),
  dmScreen: soon<{
    dmContextId?: string | null
    newDMUsers?: ConversationMember[]
    newDMForAdminSupport?: boolean
    entryPoint?: 'lobby'
    groupId?: string
  }>(),
  dmInboxScreen,
  dmRequestsScreen: soon(),
  lobbyLeaderSettingsScreen: soon<{ reopenLobbySheet?: () => void } | undefined>(),
  dmUsersScreen: soon<{ dmContextId?: string | null; newDMUsers?: ConversationMember[] }>(),
  eventDetailsScreen: soon<{
    eventId: string
    initialTabName?: 'info' | 'results' | 'media'
    initialInfoSection?: string
  }>(),
  eventRequirementsScreen: soon<{ eventId: string }>(),
  eventRepresentCommunityScreen: soon<{ eventId: string; requirementId: string }>(),
  eventChoosePublicTeamScreen: soon<{ eventId: string; requirementId: string }>(),
  eventResultsAllMembersScreen: soon<{ eventId: string; groupId: string }>(),
  inviteFriendsByScreen,
  inviteFriendsScreen,
  nameATeamScreen: soon<{
    eventId: string
    teamId?: string
    doneNavigationScreen?: string
    doneNavigationParams?: object
    teamCreatedCallbackId?: string
  }>(),
  inviteTeamScreen: soon<{
    eventId: string
    teamName?: string
    teamId?: string
    doneNavigationScreen?: string
    doneNavigationParams?: object
    teamCreatedCallbackId?: string
  }>(),
  joinTeamScreen: soon<{ eventId: string }>(),
  viewTeamScreen: soon<{ eventId: string; teamId: string; teamInviteId?: string }>(),
  roundHistoryScreen: soon<{ userId: string }>(),
  roundDetailsScreen: soon<{ userId: string; matchId: string }>(),
  serverDrivenMatchHistoryScreen: soon<{ game_id: string; user_id: string }>(),
  badgeManagementScreen: soon(),
  allBadgesScreen: soon<{ userId: string }>(),
  addFriendsScreen: soon(),
  mutualFriendsListScreen: soon<{ userProfileScreenKey?: string; mutualFriends?: Person[] }>(),
  gameConnectAutoJoinScreen: soon({ ...noSwipeBack, animation: 'fade', animationTypeForReplace: 'pop' }),
  alertScreen: soon(),
  serverDrivenScreen: soon<{ url?: string }>(),
}

const loginRoutes = {
  welcomeScreen: firstScreen(() => require('app/screens/welcome-screen').WelcomeScreen),
  loginPasswordScreen: soon(),
  confirmUsernameScreen: soon(),
  userProfileEditScreen,
  allowNotificationsScreen: soon(),
  validatePhoneNumberScreen: soon(),
  validatePhoneNumberCodeScreen: soon(),
  signupUsernameScreen: soon(),
  signupBirthdayScreen: soon(),
  usernameReservedScreen: soon(),
  verifyEmailScreen,
  verifyEmailCodeScreen,
  gamesStack: GamesNavigator,
  pdfViewerScreen,
  inviteFriendsScreen,
}
export const LoginNavigator = stack(loginRoutes, noSwipeBack)

/** The app of somebody who has yet to sign in. */
export const signedOutRoutes = { loginNavigator: withOptions(LoginNavigator, { animationTypeForReplace: 'pop' }) }

export type HomeTabParams = ParamsOf<typeof tabRoutes>
export type RouteParams = ParamsOf<typeof signedInRoutes> &
  ParamsOf<typeof homeRoutes> &
  ParamsOf<typeof gamesRoutes> &
  ParamsOf<typeof settingsRoutes> &
  ParamsOf<typeof userProfileRoutes> &
  ParamsOf<typeof communityRoutes> &
  ParamsOf<typeof communitySettingsRoutes> &
  ParamsOf<typeof discoverTabRoutes> &
  ParamsOf<typeof eventsTabRoutes> &
  ParamsOf<typeof lfgRoutes> &
  ParamsOf<typeof homeTabRoutes> &
  ParamsOf<typeof loginRoutes>

/** What a page is drawn with: `const EventDetailsScreen = ({ route }: ScreenProps<'eventDetailsScreen'>) => …` */
export type ScreenProps<Name extends keyof RouteParams> = PropsOfScreen<RouteParams[Name]>
