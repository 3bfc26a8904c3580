import { type LegalDocument, legalPdfUrls } from 'app/config/links'
import { basicPushNav, type Navigation, show } from './steps'

export const goToEventDetailsScreen = basicPushNav('eventDetailsScreen')
export const goToMutualFriendsScreen = basicPushNav('mutualFriendsListScreen')
export const goToMutualGamesScreen = basicPushNav('mutualGamesListScreen')
export const goToAllBadgesScreen = basicPushNav('allBadgesScreen')
export const goToApplauseScreen = basicPushNav('applauseScreen')
export const goToTaggedScreen = basicPushNav('taggedScreen')
export const goToCreatePostScreen = basicPushNav('createPostScreen')
export const goToCreatePostTaggingScreen = basicPushNav('createPostTaggingScreen')
export const goToCreatePostAllowCommentsScreen = basicPushNav('createPostAllowCommentsScreen')
export const goToUserProfileEditScreen = basicPushNav('userProfileEditScreen')
export const goToPrivacyVisibilityScreen = basicPushNav('privacyVisibilityScreen')
export const goToAccountPrivacyScreen = basicPushNav('accountPrivacyScreen')
export const goToGameStatCardsSettingsScreen = basicPushNav('gameStatCardsSettingsScreen')
export const goToGroupDetailsScreen = basicPushNav('groupDetailsScreen')
export const goToGroupDetailsMemberListScreen = basicPushNav('groupDetailsMemberListScreen')
export const goToInviteGroupMembersScreen = basicPushNav('inviteGroupMembersScreen')
export const goToGroupDetailsManageRolesScreen = basicPushNav('groupDetailsManageRolesScreen')
export const goToGroupDetailsMutualGamesScreen = basicPushNav('groupDetailsMutualGamesScreen')
export const goToGroupDetailsMutualGameMembersScreen = basicPushNav('groupDetailsMutualGameMembersScreen')
export const goToDMScreen = basicPushNav('dmScreen')
export const goToDMRequestsScreen = basicPushNav('dmRequestsScreen')
export const goToDMUsersScreen = basicPushNav('dmUsersScreen')
export const goToBadgeManagementScreen = basicPushNav('badgeManagementScreen')
export const goToAddFriendsScreen = basicPushNav('addFriendsScreen')
export const goToGameConnectAutoJoinScreen = basicPushNav('gameConnectAutoJoinScreen')
export const goToPdfViewerScreen = basicPushNav('pdfViewerScreen')
export const goToAlertScreen = basicPushNav('alertScreen')
export const goToCommunityRulesScreen = basicPushNav('communityRules')
export const goToSpecialTextInputScreen = basicPushNav('specialTextInputScreen')

/** Shows the current tile of the home feed. */
export const goToHomeContentScreen = (navigation: Navigation) => show(navigation, 'homeContentScreen', undefined)

export const goToLegalDocument = (navigation: Navigation, document: LegalDocument) =>
  goToPdfViewerScreen(navigation, { HEADER_TX: `pdfViewerScreen.${document}`, PDF_URL: legalPdfUrls[document] })
