import type { LazyRouteName, ScreenProps } from 'app/navigators/routes'
import type { ComponentType } from 'react'
import { lazyScreen as lazy } from './lazy-screen'

/** The screens of all lazy routes, by route name. */
export const screens: { [Name in LazyRouteName]: ComponentType<ScreenProps<Name>> } = {
  alertScreen: lazy(() => import('app/screens/alerts-screen/alert-screen'), 'AlertScreen'),
  notificationsSettingsScreen: lazy(
    () => import('app/screens/notification-settings/notification-settings-screen'),
    'NotificationSettingsScreen',
  ),
  notificationSettingsCategoryScreen: lazy(
    () => import('app/screens/notification-settings/notification-settings-category-screen'),
    'NotificationSettingsCategoryScreen',
  ),
  notificationSettingsSubcategoryScreen: lazy(
    () => import('app/screens/notification-settings/notification-settings-subcategory-screen'),
    'NotificationSettingsSubcategoryScreen',
  ),
  userProfileEditScreen: lazy(
    () => import('app/screens/user-profile-edit-screen/user-profile-edit-screen'),
    'UserProfileEditScreen',
  ),
  privacyVisibilityScreen: lazy(
    () => import('app/screens/privacy-settings/privacy-visibility-screen'),
    'PrivacyVisibilityScreen',
  ),
  accountPrivacyScreen: lazy(
    () => import('app/screens/privacy-settings/account-privacy-screen'),
    'AccountPrivacyScreen',
  ),
  gameStatCardsSettingsScreen: lazy(
    () => import('app/screens/privacy-settings/game-stat-cards-settings-screen'),
    'GameStatCardsSettingsScreen',
  ),
  badgeManagementScreen: lazy(
    () => import('app/screens/badge-management-screen/badge-management-screen'),
    'BadgeManagementScreen',
  ),
  allBadgesScreen: lazy(() => import('app/screens/all-badges-screen'), 'AllBadgesScreen'),
  pdfViewerScreen: lazy(() => import('app/screens/pdf-viewer-screen'), 'PdfViewerScreen'),
  settingsScreen: lazy(() => import('app/screens/settings-screen/user-settings-screen'), 'UserSettingsScreen'),
  addGamesScreen: lazy(
    () => import('app/screens/signup-add-games-screen/signup-add-games-screen'),
    'SignupAddGamesScreen',
  ),
  gameConnectAutoJoinScreen: lazy(
    () => import('app/screens/game-connect-auto-join-screen/game-connect-auto-join-screen'),
    'GameConnectAutoJoinScreen',
  ),
  cs2VerificationScreen: lazy(
    () => import('app/screens/cs2-verification-screen/cs2-verification-screen'),
    'CS2VerificationScreen',
  ),
  manualGameConnectScreen: lazy(() => import('app/screens/manual-game-connect-screen'), 'ManualGameConnectScreen'),
  gameVerificationScreen: lazy(
    () => import('app/screens/game-verification-screen/game-verification-screen'),
    'GameVerificationScreen',
  ),
  additionalConnectionsScreen: lazy(
    () => import('app/screens/additional-connections-screen'),
    'AdditionalConnectionsScreen',
  ),
  manageAccountScreen: lazy(() => import('app/screens/manage-account-screen'), 'ManageAccountScreen'),
  deleteAccountScreen: lazy(
    () => import('app/screens/delete-account-screen/delete-account-screen'),
    'DeleteAccountScreen',
  ),
  adminSettingsScreen: lazy(() => import('app/screens/admin-screens/admin-settings-screen'), 'AdminSettingsScreen'),
  loginAsUserScreen: lazy(() => import('app/screens/admin-screens/login-as-user-screen'), 'LoginAsUserScreen'),
  generateEventLinkScreen: lazy(
    () => import('app/screens/admin-screens/generate-event-link-screen'),
    'GenerateEventLinkScreen',
  ),
  playgroundScreen: lazy(() => import('app/screens/playground-screen'), 'PlaygroundScreen'),
  loginPasswordScreen: lazy(() => import('app/screens/password-sign-in/login-screen'), 'LoginScreen'),
  signupUsernameScreen: lazy(
    () => import('app/screens/password-sign-in/signup-username-screen'),
    'SignupUsernameScreen',
  ),
  confirmUsernameScreen: lazy(
    () => import('app/screens/password-sign-in/onboarding-confirm-username-screen'),
    'OnboardingConfirmUsernameScreen',
  ),
  signupBirthdayScreen: lazy(
    () => import('app/screens/password-sign-in/signup-birthday-screen'),
    'SignupBirthdayScreen',
  ),
  validatePhoneNumberScreen: lazy(
    () => import('app/screens/password-sign-in/validate-phone-number-screen'),
    'ValidatePhoneNumberScreen',
  ),
  validatePhoneNumberCodeScreen: lazy(
    () => import('app/screens/password-sign-in/validate-phone-number-code-screen'),
    'ValidatePhoneNumberCodeScreen',
  ),
  allowNotificationsScreen: lazy(
    () => import('app/screens/password-sign-in/allow-notifications-screen'),
    'AllowNotificationsScreen',
  ),
  usernameReservedScreen: lazy(
    () => import('app/screens/username-reserved-screen/username-reserved-screen'),
    'UsernameReservedScreen',
  ),
  aboutTolvaScreen: lazy(() => import('app/screens/about-tolva-screen'), 'AboutTolvaScreen'),
  submitFeedbackScreen: lazy(
    () => import('app/screens/submit-feedback-screen/submit-feedback-screen'),
    'SubmitFeedbackScreen',
  ),
  serverDrivenScreen: lazy(() => import('app/screens/server-driven-screen/server-driven-screen'), 'ServerDrivenScreen'),
  serverDrivenUITestingScreen: lazy(
    () => import('app/screens/server-driven-developer-screens/testing-screen'),
    'ServerDrivenUITestingScreen',
  ),
  serverDrivenUIComponentScreen: lazy(
    () => import('app/screens/server-driven-developer-screens/example-screens'),
    'ServerDrivenUIComponentScreen',
  ),
  serverDrivenUIJSXScreen: lazy(
    () => import('app/screens/server-driven-developer-screens/example-screens'),
    'ServerDrivenUIJSXScreen',
  ),
  serverDrivenMatchHistoryScreen: lazy(
    () => import('app/screens/server-driven-match-history-screen'),
    'ServerDrivenMatchHistoryScreen',
  ),
  specialTextInputScreen: lazy(
    () => import('app/screens/special-text-input-screen/special-text-input-screen'),
    'SpecialTextInputScreen',
  ),
  discoverScreen: lazy(() => import('app/screens/discover-screen/discover-screen'), 'DiscoverScreen'),
  homeContentScreen: lazy(() => import('app/screens/home-content-screen/home-content-screen'), 'HomeContentScreen'),
  dmInboxScreen: lazy(() => import('app/screens/dm-inbox-screen/dm-inbox-screen'), 'DMInboxScreen'),
  dmRequestsScreen: lazy(() => import('app/screens/dm-inbox-screen/dm-requests-screen'), 'DMRequestsScreen'),
  dmUsersScreen: lazy(() => import('app/screens/dm-users-screen'), 'DMUsersScreen'),
  groupScreen: lazy(() => import('app/screens/group-screen/group-screen'), 'GroupScreen'),
  createGroupScreen: lazy(() => import('app/screens/create-group-screen/create-group-screen'), 'CreateGroupScreen'),
  inviteGroupMembersScreen: lazy(() => import('app/screens/invite-group-members-screen'), 'InviteGroupMembersScreen'),
  gameUsersScreen: lazy(() => import('app/screens/group-details-screen/game-users-screen'), 'GameUsersScreen'),
  groupDetailsScreen: lazy(() => import('app/screens/group-details-screen/group-details-screen'), 'GroupDetailsScreen'),
  groupDetailsMemberListScreen: lazy(
    () => import('app/screens/group-details-screen/group-details-member-list-screen'),
    'GroupDetailsMemberListScreen',
  ),
  groupDetailsManageRolesScreen: lazy(
    () => import('app/screens/group-details-screen/group-details-manage-roles-screen'),
    'GroupDetailsManageRolesScreen',
  ),
  groupDetailsMutualGamesScreen: lazy(
    () => import('app/screens/group-details-screen/group-details-mutual-games-screen'),
    'GroupDetailsMutualGamesScreen',
  ),
  groupDetailsMutualGameMembersScreen: lazy(
    () => import('app/screens/group-details-screen/group-details-mutual-game-members-screen'),
    'GroupDetailsMutualGameMembersScreen',
  ),
  createPostScreen: lazy(() => import('app/screens/create-post-screen/create-post-screen'), 'CreatePostScreen'),
  createPostTaggingScreen: lazy(
    () => import('app/screens/create-post-screen/create-post-tagging-screen'),
    'CreatePostTaggingScreen',
  ),
  createPostAllowCommentsScreen: lazy(
    () => import('app/screens/create-post-screen/create-post-allow-comments-screen'),
    'CreatePostAllowCommentsScreen',
  ),
  taggedScreen: lazy(() => import('app/screens/tagged-screen/tagged-screen'), 'TaggedScreen'),
  LFG: lazy(() => import('app/screens/looking-for-group-screen/looking-for-group-screen'), 'LookingForGroupScreen'),
  lfgPreferencesScreen: lazy(
    () => import('app/screens/lfg-preferences/lfg-preferences-screen'),
    'LFGPreferencesScreen',
  ),
  valorantPreferencesScreen: lazy(
    () => import('app/screens/lfg-preferences/valorant-preferences-screen'),
    'ValorantPreferencesScreen',
  ),
  waitingForOthersScreen: lazy(
    () => import('app/screens/lfg-group-screens/wait-for-others-screen'),
    'WaitForOthersScreen',
  ),
  addInGameScreen: lazy(() => import('app/screens/lfg-group-screens/add-in-game-screen'), 'AddInGameScreen'),
  lfgHandoffScreen: lazy(() => import('app/screens/lfg-handoff-screen/lfg-handoff-screen'), 'LFGHandoffScreen'),
  lobbyLeaderSettingsScreen: lazy(
    () => import('app/screens/lobby-leader-settings-screen'),
    'LobbyLeaderSettingsScreen',
  ),
  mutualGamesListScreen: lazy(() => import('app/screens/mutual-games-list-screen'), 'MutualGamesListScreen'),
  addFriendsScreen: lazy(() => import('app/screens/add-friends-screen/add-friends-screen'), 'AddFriendsScreen'),
  allFriendsScreen: lazy(() => import('app/screens/friend-lists/all-friends-screen'), 'AllFriendsScreen'),
  mutualFriendsListScreen: lazy(
    () => import('app/screens/friend-lists/mutual-friends-list-screen'),
    'MutualFriendsListScreen',
  ),
  applauseScreen: lazy(() => import('app/screens/applause-screen'), 'ApplauseScreen'),
  communityRules: lazy(
    () => import('app/screens/community-rules-screen/community-rules-screen'),
    'CommunityRulesScreen',
  ),
  exclusiveCommunityCode: lazy(
    () => import('app/screens/exclusive-community-code-screen'),
    'ExclusiveCommunityCodeScreen',
  ),
  verifyEmailScreen: lazy(() => import('app/screens/verify-email/verify-email-screen'), 'VerifyEmailScreen'),
  verifyEmailCodeScreen: lazy(
    () => import('app/screens/verify-email/verify-email-code-screen'),
    'VerifyEmailCodeScreen',
  ),
  communitySettingsScreen: lazy(
    () => import('app/screens/community-settings/community-settings-screen'),
    'CommunitySettingsScreen',
  ),
  communityName: lazy(() => import('app/screens/community-settings/community-name-screen'), 'CommunityNameScreen'),
  communityGeneralSettings: lazy(
    () => import('app/screens/community-settings/community-general-settings'),
    'CommunityGeneralSettings',
  ),
  communityTransferOwnershipScreen: lazy(
    () => import('app/screens/community-settings/transfer-ownership-screen'),
    'TransferOwnershipScreen',
  ),
  communityActionButtonSettings: lazy(
    () => import('app/screens/community-settings/links/community-links-screen'),
    'CommunityLinksScreen',
  ),
  tolvaUser: lazy(() => import('app/screens/community-settings/links/tolva-user-screen'), 'TolvaUserScreen'),
  addEvent: lazy(() => import('app/screens/community-settings/links/add-event-screen'), 'AddEventScreen'),
  spotlightScreen: lazy(() => import('app/screens/community-settings/spotlight/spotlight-screen'), 'SpotlightScreen'),
  communityFeaturedMembers: lazy(
    () => import('app/screens/community-settings/spotlight/manage-members-screen'),
    'ManageMembersScreen',
  ),
  communityAddFeaturedMembers: lazy(
    () => import('app/screens/community-settings/spotlight/add-featured-members-screen'),
    'AddFeaturedMembersScreen',
  ),
  communityEditRules: lazy(
    () => import('app/screens/community-settings/rules/community-rules-edit-screen'),
    'CommunityRulesEditScreen',
  ),
  addRule: lazy(() => import('app/screens/community-settings/rules/add-rule-screen'), 'AddRuleScreen'),
  recommendedRulesScreen: lazy(
    () => import('app/screens/community-settings/rules/recommended-rules-screen'),
    'RecommendedRulesScreen',
  ),
  reviewReportScreen: lazy(
    () => import('app/screens/community-settings/review/review-report-screen'),
    'ReviewReportScreen',
  ),
  communityManageRoles: lazy(
    () => import('app/screens/community-settings/members/manage-people-screen'),
    'ManagePeopleScreen',
  ),
  userOverview: lazy(() => import('app/screens/community-settings/members/user-overview'), 'UserOverview'),
  assignRoleScreen: lazy(() => import('app/screens/community-settings/members/assign-role-screen'), 'AssignRoleScreen'),
  activityLogScreen: lazy(() => import('app/screens/community-settings/logs/activity-log-screen'), 'ActivityLogScreen'),
  violationLogScreen: lazy(
    () => import('app/screens/community-settings/logs/violation-log-screen'),
    'ViolationLogScreen',
  ),
  communityAddUsers: lazy(
    () => import('app/screens/community-settings/community-users-add-screen'),
    'CommunityUsersAddScreen',
  ),
  communityInviteScreen: lazy(() => import('app/screens/community-invite-screen'), 'CommunityInviteScreen'),
  allCommunityUsersScreen: lazy(
    () => import('app/screens/friend-lists/all-community-users-screen'),
    'AllCommunityUsersScreen',
  ),
  communityScreen: lazy(() => import('app/screens/community-screen/community-screen'), 'CommunityScreen'),
  communityPastEventsScreen: lazy(
    () => import('app/screens/community-screen/community-past-events-screen'),
    'CommunityPastEventsScreen',
  ),
  eventResultsAllMembersScreen: lazy(
    () => import('app/screens/event-results-all-members-screen'),
    'EventResultsAllMembersScreen',
  ),
  eventRequirementsScreen: lazy(
    () => import('app/screens/event-requirements-screen/event-requirements-screen'),
    'EventRequirementsScreen',
  ),
  eventRepresentCommunityScreen: lazy(
    () => import('app/screens/event-choices/event-represent-community-screen'),
    'EventRepresentCommunityScreen',
  ),
  eventChoosePublicTeamScreen: lazy(
    () => import('app/screens/event-choices/event-choose-public-team-screen'),
    'EventChoosePublicTeamScreen',
  ),
  nameATeamScreen: lazy(() => import('app/screens/event-team-screens/name-a-team-screen'), 'NameATeamScreen'),
  inviteTeamScreen: lazy(() => import('app/screens/event-team-screens/invite-team-screen'), 'InviteTeamScreen'),
  joinTeamScreen: lazy(() => import('app/screens/event-team-screens/join-team-screen'), 'JoinTeamScreen'),
  viewTeamScreen: lazy(() => import('app/screens/event-team-screens/view-team-screen'), 'ViewTeamScreen'),
  eventInviteScreen: lazy(() => import('app/screens/event-invite-screen'), 'EventInviteScreen'),
  eventsScreen: lazy(() => import('app/screens/events-screen/events-screen'), 'EventsScreen'),
  myEventsScreen: lazy(() => import('app/screens/my-events-screen/my-events-screen'), 'MyEventsScreen'),
  inviteFriendsByScreen: lazy(() => import('app/screens/invite-friends-by-screen'), 'InviteFriendsByScreen'),
  inviteFriendsScreen: lazy(
    () => import('app/screens/invite-friends-screen/invite-friends-screen'),
    'InviteFriendsScreen',
  ),
  // Browsers fetch the last ones first: most presses on Home lead there.
  dmScreen: lazy(() => import('app/screens/conversation-screen/conversation-screen'), 'DMScreen'),
  commentsScreen: lazy(() => import('app/screens/comments-screen/comments-screen'), 'CommentsScreen'),
  eventDetailsScreen: lazy(() => import('app/screens/event-details-screen/event-details-screen'), 'EventDetailsScreen'),
  userProfileScreen: lazy(() => import('app/screens/user-profile-screen/user-profile-screen'), 'UserProfile'),
  userMatchHistory: lazy(() => import('app/screens/user-match-history-screen/user-match-history'), 'UserMatchHistory'),
  matchDetails: lazy(() => import('app/screens/match-details-screen/match-details-screen'), 'MatchDetailsScreen'),
  roundHistoryScreen: lazy(() => import('app/screens/round-history-screen'), 'RoundHistoryScreen'),
  roundDetailsScreen: lazy(() => import('app/screens/round-details-screen/round-details-screen'), 'RoundDetailsScreen'),
}
