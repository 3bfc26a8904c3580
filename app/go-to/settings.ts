import type { RouteParams } from 'app/navigators/routes'
import { basicPushNavIn, debounceNav, type Navigation, push, show } from './steps'

export const goToCommunitySettingsScreen = basicPushNavIn('communitySettingsStack', 'communitySettingsScreen')
export const goToCommunityReviewReportScreen = basicPushNavIn('communitySettingsStack', 'reviewReportScreen')
export const goToCommunityActivityLogScreen = basicPushNavIn('communitySettingsStack', 'activityLogScreen')

export const goToCommunityUserOverview = basicPushNavIn('communitySettingsStack', 'userOverview')

export const goGameVerificationScreen = debounceNav((navigation: Navigation, params?: RouteParams['addGamesScreen']) =>
  push(navigation, 'settingsStack', { screen: 'gamesStack', params: { screen: 'addGamesScreen', params } }),
)

export const goToCS2VerificationScreen = debounceNav(
  (navigation: Navigation, params?: RouteParams['cs2VerificationScreen']) =>
    push(navigation, 'settingsStack', { screen: 'gamesStack', params: { screen: 'cs2VerificationScreen', params } }),
)

export const goToManageAccountScreen = basicPushNavIn('settingsStack', 'manageAccountScreen')
export const goToLoginAsUserScreen = basicPushNavIn('settingsStack', 'loginAsUserScreen')

export const goToNotificationSettingsScreen = (navigation: Navigation) =>
  show(navigation, 'settingsStack', { screen: 'notificationsSettingsScreen' })
