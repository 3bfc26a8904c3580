import { aboutTolvaScreen } from './about-tolva-screen'
import { accountPrivacyScreen } from './account-privacy-screen'
import { actionButtons } from './action-buttons'
import { addFriends } from './add-friends'
import { addInGame } from './add-in-game'
import { addMediaActionMenu } from './add-media-action-menu'
import { additionalConnections } from './additional-connections'
import { ageVerification } from './age-verification'
import { alertScreen } from './alert-screen'
import { alerts } from './alerts'
import { allCommunityMembersScreen } from './all-community-members-screen'
import { allowNotificationsScreen } from './allow-notifications-screen'
import { appUpdateNoticePopUp } from './app-update-notice-pop-up'
import { applauseScreen } from './applause-screen'
import { beingBuilt } from './being-built'
import { comments } from './comments'
import { common } from './common'
import { community } from './community'
import { communityActivityLog } from './community-activity-log'
import { communityAddPeople } from './community-add-people'
import { communityEditRules } from './community-edit-rules'
import { communityEvents } from './community-events'
import { communityManageMember } from './community-manage-member'
import { communityManagePeople } from './community-manage-people'
import { communityName } from './community-name'
import { communityRules } from './community-rules'
import { communitySettings } from './community-settings'
import { communtityEventsScreen } from './communtity-events-screen'
import { countdown } from './countdown'
import { createGroupScreen } from './create-group-screen'
import { createLobby } from './create-lobby'
import { createPostScreen } from './create-post-screen'
import { cs2VerificationScreen } from './cs2-verification-screen'
import { deleteAccount } from './delete-account'
import { directMessageScreen } from './direct-message-screen'
import { discoverCommunities } from './discover-communities'
import { discoverScreen } from './discover-screen'
import { editRule } from './edit-rule'
import { endorseUser } from './endorse-user'
import { engagementStats } from './engagement-stats'
import { errors } from './errors'
import { eventDetails } from './event-details'
import { eventEntryRequirements } from './event-entry-requirements'
import { eventResults } from './event-results'
import { eventRewards } from './event-rewards'
import { eventTeamCreation } from './event-team-creation'
import { eventTeams } from './event-teams'
import { eventsScreen } from './events-screen'
import { exclusiveCommunityCode } from './exclusive-community-code'
import { friendActivity } from './friend-activity'
import { fullScreenLoaderOverlay } from './full-screen-loader-overlay'
import { gameConnect } from './game-connect'
import { gameSettingsModal } from './game-settings-modal'
import { gameStatCardsSettingsScreen } from './game-stat-cards-settings-screen'
import { gameUsersScreen } from './game-users-screen'
import { gameVerificationScreen } from './game-verification-screen'
import { globalVoice } from './global-voice'
import { groupDetailsManageRolesScreen } from './group-details-manage-roles-screen'
import { groupDetailsMemberListScreen } from './group-details-member-list-screen'
import { groupDetailsMutualGameMembersScreen } from './group-details-mutual-game-members-screen'
import { groupDetailsMutualGamesScreen } from './group-details-mutual-games-screen'
import { groupDetailsScreen } from './group-details-screen'
import { groupScreen } from './group-screen'
import { homeScreen } from './home-screen'
import { homeTabs } from './home-tabs'
import { inviteFriends } from './invite-friends'
import { inviteGroupMembersScreen } from './invite-group-members-screen'
import { lfgAssemblyScreen } from './lfg-assembly-screen'
import { lfgHandoffScreen } from './lfg-handoff-screen'
import { lobbyDetails } from './lobby-details'
import { lobbyLeaderSettings } from './lobby-leader-settings'
import { loginAsUserScreen } from './login-as-user-screen'
import { loginScreen } from './login-screen'
import { lookingForGroupPreferencesScreen } from './looking-for-group-preferences-screen'
import { lookingForGroupScreen } from './looking-for-group-screen'
import { maintenanceModal } from './maintenance-modal'
import { manualGameConnectScreen } from './manual-game-connect-screen'
import { matchDetails } from './match-details'
import { mediaActionMenu } from './media-action-menu'
import { memberRoles } from './member-roles'
import { mentionsView } from './mentions-view'
import { notFoundScreen } from './not-found-screen'
import { notificationSettings } from './notification-settings'
import { onboardingUsernameConfirm } from './onboarding-username-confirm'
import { pdfViewerScreen } from './pdf-viewer-screen'
import { penaltyInfo } from './penalty-info'
import { publicProfilesModal } from './public-profiles-modal'
import { reportReview } from './report-review'
import { reportSheet } from './report-sheet'
import { reviewItem } from './review-item'
import { roundDetails } from './round-details'
import { roundHistory } from './round-history'
import { secondExampleScreen } from './second-example-screen'
import { serverDrivenUIScreen } from './server-driven-ui-screen'
import { settings } from './settings'
import { shareHandler } from './share-handler'
import { shareSheet } from './share-sheet'
import { signupAddGamesScreen } from './signup-add-games-screen'
import { signupBirthdayScreen } from './signup-birthday-screen'
import { signupProfilePictureScreen } from './signup-profile-picture-screen'
import { signupUsernameScreen } from './signup-username-screen'
import { socialSideBar } from './social-side-bar'
import { specialTextInputScreen } from './special-text-input-screen'
import { spotlight } from './spotlight'
import { studentCommunityVerifyCode } from './student-community-verify-code'
import { studentCommunityVerifyEmail } from './student-community-verify-email'
import { submitFeedbackScreen } from './submit-feedback-screen'
import { updatedTermsPopUp } from './updated-terms-pop-up'
import { userEditProfileScreen } from './user-edit-profile-screen'
import { userMatchHistory } from './user-match-history'
import { userMedia } from './user-media'
import { userProfile } from './user-profile'
import { userProfilePersonalData } from './user-profile-personal-data'
import { userStats } from './user-stats'
import { usernameReserved } from './username-reserved'
import { useroverview } from './useroverview'
import { validatePhoneNumberCodeScreen } from './validate-phone-number-code-screen'
import { validatePhoneNumberScreen } from './validate-phone-number-screen'
import { valorantPreferencesScreen } from './valorant-preferences-screen'
import { verifiedNameScreen } from './verified-name-screen'
import { violationLogs } from './violation-logs'
import { waitForOthers } from './wait-for-others'
import { welcomeScreen } from './welcome-screen'

/** Every text of the app by section and key, as in `common.ok`. */
export const en = {
  homeTabs,
  beingBuilt,
  common,
  errors,
  secondExampleScreen,
  WelcomeScreen: welcomeScreen,
  loginScreen,
  validatePhoneNumberScreen,
  validatePhoneNumberCodeScreen,
  pdfViewerScreen,
  signupBirthdayScreen,
  allowNotificationsScreen,
  signupUsernameScreen,
  signupProfilePictureScreen,
  onboardingUsernameConfirm,
  signupAddGamesScreen,
  lookingForGroupScreen,
  lookingForGroupPreferencesScreen,
  lfgAssemblyScreen,
  waitForOthers,
  userEditProfileScreen,
  accountPrivacyScreen,
  gameStatCardsSettingsScreen,
  gameVerificationScreen,
  lfgHandoffScreen,
  discoverScreen,
  discoverCommunities,
  communityRules,
  createPostScreen,
  addMediaActionMenu,
  comments,
  countdown,
  community,
  communitySettings,
  communityManagePeople,
  communityAddPeople,
  communityEvents,
  userMatchHistory,
  matchDetails,
  userStats,
  lobbyDetails,
  endorseUser,
  communityManageMember,
  createLobby,
  userProfile,
  eventDetails,
  eventEntryRequirements,
  CommuntityEventsScreen: communtityEventsScreen,
  exclusiveCommunityCode,
  eventResults,
  eventRewards,
  eventTeamCreation,
  eventTeams,
  studentCommunityVerifyEmail,
  studentCommunityVerifyCode,
  addInGame,
  valorantPreferencesScreen,
  shareHandler,
  settings,
  submitFeedbackScreen,
  aboutTolvaScreen,
  ageVerification,
  additionalConnections,
  actionButtons,
  notificationSettings,
  deleteAccount,
  communityEditRules,
  editRule,
  homeScreen,
  friendActivity,
  usernameReserved,
  communityName,
  userProfilePersonalData,
  verifiedNameScreen,
  createGroupScreen,
  inviteGroupMembersScreen,
  groupScreen,
  gameUsersScreen,
  groupDetailsScreen,
  groupDetailsMemberListScreen,
  groupDetailsManageRolesScreen,
  groupDetailsMutualGamesScreen,
  groupDetailsMutualGameMembersScreen,
  specialTextInputScreen,
  directMessageScreen,
  globalVoice,
  lobbyLeaderSettings,
  gameConnect,
  eventsScreen,
  engagementStats,
  gameSettingsModal,
  loginAsUserScreen,
  inviteFriends,
  addFriends,
  useroverview,
  violationLogs,
  memberRoles,
  penaltyInfo,
  reportReview,
  reviewItem,
  spotlight,
  reportSheet,
  communityActivityLog,
  alertScreen,
  mediaActionMenu,
  allCommunityMembersScreen,
  alerts,
  socialSideBar,
  updatedTermsPopUp,
  appUpdateNoticePopUp,
  roundHistory,
  roundDetails,
  notFoundScreen,
  fullScreenLoaderOverlay,
  manualGameConnectScreen,
  maintenanceModal,
  mentionsView,
  applauseScreen,
  publicProfilesModal,
  serverDrivenUIScreen,
  cs2VerificationScreen,
  shareSheet,
  userMedia,
}
