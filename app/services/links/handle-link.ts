import { MetricKinds } from 'app/api/families/metrics'
import { showFailure } from 'app/dialogs/show-failure'
import { goToGameConnectAutoJoinScreen } from 'app/go-to'
import { getActiveRouteName } from 'app/go-to/navigation-state'
import { RootNavigation } from 'app/go-to/root-navigation'
import type { Navigation } from 'app/go-to/steps'
import type { RootStore } from 'app/models/root-store/root-store'
import { closeBrowser } from 'app/platform/links/in-app-browser'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { connectsGame, getQueryParams, isSignOnReturn, withoutSecrets } from 'app/utils/link-formats'
import { linkKinds } from './link-kinds'

/** Drops ids with characters that would change a path on the server or in the live databases. */
const readId = (value = '') => {
  try {
    const id = decodeURIComponent(value)
    return /[./\\#$[\]]/.test(id) ? '' : id
  } catch {
    return ''
  }
}

const readValues = (link: string) =>
  Object.fromEntries(
    Object.entries(getQueryParams(link)).map(([key, value]) => [key, key.endsWith('Id') ? readId(value) : value]),
  ) as Record<string, string>

const connectRiotGame = async (
  { access_token = '', state }: Record<string, string>,
  { followRiotLink }: RootStore['gameVerificationStore'],
) => {
  const result = await followRiotLink(access_token, state)
  showFailure(result, { conflict: 'cs2VerificationScreen.conflictErrorText' })
  // Home opens this page by itself, but too early if the link has started the app.
  if (result?.kind === 'ok' && getActiveRouteName(RootNavigation.getRootState()) === 'homeScreen')
    goToGameConnectAutoJoinScreen()
}

/** Opens a link's target, or keeps the link until after the sign-in. Returns whether anything was opened. */
export const handleLink = (link: string | null | undefined, navigation: Navigation, stores: RootStore): boolean => {
  if (!link) return false
  closeBrowser()
  if (!navigation) {
    trackHeapEvent({ name: 'dynamic-link-failed', payload: { reason: 'navigation-null' } })
    return false
  }

  const { userStore, navigationStore, gameVerificationStore, environment } = stores
  void environment.api.recordMetric(MetricKinds.HandleDynamicLink, { dynamicLink: withoutSecrets(link) })
  // During onboarding games can be connected, but other pages don't exist yet.
  const canOpen = userStore.isLoggedIn && (!navigationStore.showAuthFlow || connectsGame(link))
  if (!canOpen) {
    // The sign-out has ended the game's sign-on, so its link would be useless later.
    if (!isSignOnReturn(link)) navigationStore.setDynamicLinkUrl(link)
    return false
  }

  trackHeapEvent({ name: 'dynamic-link-handled', payload: { url: withoutSecrets(link) } })
  const values = readValues(link)
  if (isSignOnReturn(link)) void connectRiotGame(values, gameVerificationStore)
  const fitting = linkKinds.filter(
    ({ linkType, needs }) => values.linkType === linkType && needs.every((key) => values[key]),
  )
  for (const { open } of fitting) open(values, navigation, stores)
  return fitting.length > 0
}
