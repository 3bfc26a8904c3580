import type { RouteParams, ScreenProps } from 'app/navigators/routes'
import type { ComponentType } from 'react'
import { late } from './late'

/** The screens by their routes' names. A route that is missing here says that it is being built. */
export const pages: { [Name in keyof RouteParams]?: ComponentType<ScreenProps<Name>> } = {
  pdfViewerScreen: late(() => import('app/screens/pdf-viewer-screen'), 'PdfViewerScreen'),
  settingsScreen: late(() => import('app/screens/settings-screen'), 'UserSettingsScreen'),
  aboutTolvaScreen: late(() => import('app/screens/about-tolva-screen'), 'AboutTolvaScreen'),
  submitFeedbackScreen: late(() => import('app/screens/submit-feedback-screen'), 'SubmitFeedbackScreen'),
  specialTextInputScreen: late(() => import('app/screens/special-text-input-screen'), 'SpecialTextInputScreen'),
  lobbyLeaderSettingsScreen: late(
    () => import('app/screens/lobby-leader-settings-screen'),
    'LobbyLeaderSettingsScreen',
  ),
  addFriendsScreen: late(() => import('app/screens/add-friends-screen'), 'AddFriendsScreen'),
  allFriendsScreen: late(() => import('app/screens/friend-lists/all-friends-screen'), 'AllFriendsScreen'),
  mutualFriendsListScreen: late(
    () => import('app/screens/friend-lists/mutual-friends-list-screen'),
    'MutualFriendsListScreen',
  ),
  inviteFriendsByScreen: late(() => import('app/screens/invite-friends-by-screen'), 'InviteFriendsByScreen'),
}
