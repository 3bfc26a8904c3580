import { useNavigation } from '@react-navigation/native'
import { showFailure } from 'app/dialogs/show-failure'
import { requestFailures } from 'app/dialogs/situation-alerts'
import { useTask } from 'app/dialogs/use-task'
import { navigate } from 'app/go-to/navigate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'

/** Before another page opens, this one has to be gone. */
const CLOSING_MILLIS = 400

/** Joins the community or accepts an invitation to it, then opens what comes next. */
export function useJoinCommunity({
  communityId,
  communityInviteId,
  code,
  source = 'community-screen',
  onJoinCommunity,
  afterAcceptScreen,
}: RouteParams['communityRules']) {
  const { communityStore } = useStores()
  const navigation = useNavigation()
  const { isBusy: isJoining, run } = useTask()

  const join = async () => {
    const joinOrAccept = async () => {
      const result = communityInviteId
        ? await communityStore.acceptCommunityInvite(communityInviteId, { communityId, source })
        : await communityStore.joinCommunity(communityId, { source, code })
      if (result.kind === 'ok') await communityStore.fetchUserCommunities()
      return result
    }
    const hasJoined = await run(joinOrAccept, (result) =>
      showFailure(result, communityInviteId ? requestFailures : undefined),
    )
    if (!hasJoined || !navigation.isFocused()) return // the user has left, and stays where they are
    navigation.goBack()
    if (onJoinCommunity) return onJoinCommunity()
    if (afterAcceptScreen) setTimeout(() => navigate(afterAcceptScreen), CLOSING_MILLIS)
  }
  return { isJoining, join }
}
