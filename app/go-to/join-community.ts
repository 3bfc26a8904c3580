import { type NavigationAction, StackActions } from '@react-navigation/native'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import type { RouteParams } from 'app/navigators/routes'
import { RootNavigation } from './root-navigation'
import { debounceNav, type Navigation } from './steps'

type Params = Omit<RouteParams['communityRules'], 'isForAccept'>

/** The first step of joining a community: the code or e-mail address that it requires, else its rules. */
function getFirstPage(params: Params): [name: keyof RouteParams, params: object] {
  const { code, communityId, communityInviteId } = params
  const community = RootStoreSingleton.rootStore?.communityStore.communities.get(communityId)
  const asked = code || communityInviteId ? null : community?.entryAsked
  if (asked === 'code') return ['exclusiveCommunityCode', params]
  if (asked === 'email') return ['verifyEmailScreen', { ...params, type: 'community-verification' }]
  return ['communityRules', { ...params, isForAccept: true }]
}

/** For the pages that ask for a code. Not debounced: a code may be entered and checked within the debounce time. */
export const goOnJoiningCommunity = (params: Params) =>
  RootNavigation.dispatch(StackActions.push(...getFirstPage(params)))

/** For every "Join" button. If the community hasn't loaded yet, the rules page loads it. */
export const goToJoinCommunity = debounceNav((_: Navigation, params: Params) => goOnJoiningCommunity(params))

/** For the rules page, when the loaded community turns out to require a code or an e-mail address first. */
export const replaceByFirstPage = (rulesPage: { dispatch: (action: NavigationAction) => void }, params: Params) =>
  rulesPage.dispatch(StackActions.replace(...getFirstPage(params)))
