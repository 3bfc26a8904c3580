import { path, toUrl } from 'app/api/path'
import { isMatchGame, type MatchGame } from 'app/api/records/match-stats'
import { CS2_GAME_ID } from 'app/config/build-config'
import { getSelectedTab, pushHome } from './home'
import { debounceNav, getOpenRoute, type Navigation, push } from './steps'

interface Match {
  userId: string
  gameId: string
  matchId: string
}

export const goToMatchDetailsScreen = debounceNav((navigation: Navigation, params: Match & { gameId: MatchGame }) => {
  const profile = { screen: 'userProfileNavigator', params: { screen: 'matchDetails', params } } as const
  const tab = getSelectedTab()
  if (tab === 'Profile Tab') push(navigation, 'matchDetails', params)
  else if (tab) push(navigation, 'Home Tabs', { screen: 'Home Tab', params: profile })
  else pushHome(navigation, 'Home Tab', profile)
})

export const goToPGA2k23RoundDetailsScreen = debounceNav(
  (navigation: Navigation, params: { userId: string; matchId: string }) => {
    const open = getOpenRoute(navigation)
    const isOpen = open?.params?.userId === params.userId && open.params.matchId === params.matchId
    if (open?.name !== 'roundDetailsScreen' || !isOpen) push(navigation, 'roundDetailsScreen', params)
  },
)

export const goToServerDrivenScreen = debounceNav((navigation: Navigation, { url }: { url: string }) => {
  const open = getOpenRoute(navigation)
  if (open?.name !== 'serverDrivenScreen' || open.params?.url !== url) push(navigation, 'serverDrivenScreen', { url })
})

/** The ids may come from another user's link: `path` encodes them, so that they can't lead to another path. */
export const goToServerDrivenMatchDetails = (navigation: Navigation, { userId, gameId, matchId }: Match) =>
  goToServerDrivenScreen(navigation, {
    url: toUrl(path`/server-driven-ui/games/${gameId}/${userId}/match-details/${matchId}`),
  })

export const goToGenericMatchDetailsScreen = debounceNav((navigation: Navigation, match: Match) => {
  const { userId, gameId, matchId } = match
  if (isMatchGame(gameId)) goToMatchDetailsScreen(navigation, { ...match, gameId })
  else if (gameId === 'pga-tour-2k23-id') goToPGA2k23RoundDetailsScreen(navigation, { userId, matchId })
  else if (gameId === CS2_GAME_ID) goToServerDrivenMatchDetails(navigation, match)
})
