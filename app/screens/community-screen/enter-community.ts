import { goToCommunityRulesScreen } from 'app/navigators/go-to'
import { navigate } from 'app/navigators/navigate'
import type { CommunityAccess } from './get-access'

/** Opens the way in: the rules, after a code where one is asked for. */
export function enterCommunity(communityId: string, { isStudent, isExclusive }: CommunityAccess) {
  if (isStudent) navigate('verifyEmailScreen', { communityId, type: 'community-verification' })
  else if (isExclusive) navigate('exclusiveCommunityCode', { communityId })
  else goToCommunityRulesScreen(null, { communityId, isForAccept: true, source: 'community-screen' })
}
