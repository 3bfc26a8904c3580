import type { RouteParams } from '../routes'
import { debounceNav, type Navigation, push, show } from './steps'

type Params<Route extends keyof RouteParams> = RouteParams[Route]

export const goToCommunitySettingsScreen = debounceNav(
  (navigation: Navigation, params: Params<'communitySettingsScreen'>) =>
    push(navigation, 'communitySettingsStack', { screen: 'communitySettingsScreen', params }),
)

export const goToCommunityReviewReportScreen = debounceNav(
  (navigation: Navigation, params: Params<'reviewReportScreen'>) =>
    push(navigation, 'communitySettingsStack', { screen: 'reviewReportScreen', params }),
)

export const goToCommunityActivityLogScreen = debounceNav(
  (navigation: Navigation, params: Params<'activityLogScreen'>) =>
    push(navigation, 'communitySettingsStack', { screen: 'activityLogScreen', params }),
)

export const goGameVerificationScreen = (navigation: Navigation, params?: Params<'addGamesScreen'>) =>
  push(navigation, 'settingsStack', { screen: 'gamesStack', params: { screen: 'addGamesScreen', params } })

export const goToCS2VerificationScreen = debounceNav(
  (navigation: Navigation, params?: Params<'cs2VerificationScreen'>) =>
    push(navigation, 'settingsStack', { screen: 'gamesStack', params: { screen: 'cs2VerificationScreen', params } }),
)

export const goToLoginAsUserScreen = (navigation?: Navigation) =>
  push(navigation, 'settingsStack', { screen: 'loginAsUserScreen' })

export const goToNotificationSettingsScreen = (navigation: Navigation) =>
  show(navigation, 'settingsStack', { screen: 'notificationsSettingsScreen' })
