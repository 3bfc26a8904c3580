import { showFailure } from 'app/dialogs/show-failure'
import {
  goToCommentScreen,
  goToCommunityScreen,
  goToEventDetailsScreen,
  goToGenericMatchDetailsScreen,
  goToGroupScreen,
  goToManageAccountScreen,
  goToProfileScreen,
} from 'app/go-to'
import type { Navigation } from 'app/go-to/steps'
import type { RootStore } from 'app/models/root-store/root-store'

type Open<Key extends string> = (
  values: Record<Key, string> & { communityId?: string },
  navigation: Navigation,
  stores: RootStore,
) => void

/** Links without a required value do nothing. */
const kind = <Key extends string>(linkType: string, needs: Key[], open: Open<Key>) => ({
  linkType,
  needs: needs as string[],
  open: open as Open<string>,
})

const showPost = (navigation: Navigation, objectId: string, foundIn: object) =>
  goToCommentScreen(navigation, { objectId, objectType: 'user-media', ...foundIn })

/** All matching kinds are opened, in this order. */
export const linkKinds = [
  kind('gameAuth', ['claim_code', 'state'], ({ claim_code, state }, _, { gameVerificationStore }) => {
    void gameVerificationStore.followClaimLink(claim_code, state).then(showFailure)
  }),
  kind('userProfile', ['userId'], ({ userId }, navigation) => goToProfileScreen(navigation, { userId })),
  kind('community', ['communityId'], ({ communityId }, navigation) => goToCommunityScreen(navigation, { communityId })),
  kind('userMedia', ['userId', 'mediaId'], ({ userId, mediaId }, navigation) => {
    goToProfileScreen(navigation, { userId })
    showPost(navigation, mediaId, { userId })
  }),
  kind('communityMedia', ['communityId', 'mediaId'], ({ communityId, mediaId }, navigation) => {
    goToCommunityScreen(navigation, { communityId })
    showPost(navigation, mediaId, { communityId })
  }),
  kind('communityMedia', ['eventId', 'mediaId'], ({ eventId, mediaId, communityId }, navigation) => {
    goToEventDetailsScreen(navigation, { eventId })
    showPost(navigation, mediaId, { communityId, eventId })
  }),
  kind('userActivity', ['userId', 'activityId'], ({ userId, activityId }, navigation) => {
    goToProfileScreen(navigation, { userId })
    goToCommentScreen(navigation, { objectId: activityId, objectType: 'user-activity', userId })
  }),
  kind('communityEvent', ['eventId'], ({ eventId }, navigation) => goToEventDetailsScreen(navigation, { eventId })),
  kind('groupMedia', ['groupId', 'mediaId'], ({ groupId, mediaId }, navigation) => {
    goToGroupScreen(navigation, { groupId })
    showPost(navigation, mediaId, { groupId })
  }),
  kind('eventMedia', ['eventId', 'mediaId'], ({ eventId, mediaId }, navigation) => {
    goToEventDetailsScreen(navigation, { eventId })
    showPost(navigation, mediaId, { eventId })
  }),
  kind('connectCode', ['code'], ({ code }, _, { gameConnectStore }) => {
    setTimeout(() => void gameConnectStore.startGameConnect(code), 500)
  }),
  kind('manageAccount', [], (_, navigation) => goToManageAccountScreen(navigation)),
  kind('matchDetails', ['gameId', 'userId', 'matchId'], (match, navigation) =>
    goToGenericMatchDetailsScreen(navigation, match),
  ),
]
