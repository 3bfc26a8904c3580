import { type NavigationAction, StackActions } from '@react-navigation/native'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import { RootNavigation } from '../root-navigation'
import type { RouteParams } from '../routes'
import { debounceNav, type Navigation } from './steps'

type Params = Omit<RouteParams['communityRules'], 'isForAccept'>

/** The first page on the way into a community: its rules, or before them what asks for a code or an address. */
function getFirstPage(params: Params): [name: keyof RouteParams, params: object] {
  const { code, communityId, communityInviteId } = params
  const community = RootStoreSingleton.rootStore?.communityStore.communities.get(communityId)
  const asked = code || communityInviteId ? null : community?.entryAsked
  if (asked === 'code') return ['exclusiveCommunityCode', params]
  if (asked === 'email') return ['verifyEmailScreen', { ...params, type: 'community-verification' }]
  return ['communityRules', { ...params, isForAccept: true }]
}

/** For the pages that ask for a code: it may be typed and checked within the pause of a double press. */
export const goOnJoiningCommunity = (params: Params) =>
  RootNavigation.dispatch(StackActions.push(...getFirstPage(params)))

/** The way in for every "Join" button. A community that isn't loaded yet is loaded by the page of its rules. */
export const goToJoinCommunity = debounceNav((_: Navigation, params: Params) => goOnJoiningCommunity(params))

/** For the page of the rules, once the community is loaded. */
export const replaceByFirstPage = (rulesPage: { dispatch: (action: NavigationAction) => void }, params: Params) =>
  rulesPage.dispatch(StackActions.replace(...getFirstPage(params)))
