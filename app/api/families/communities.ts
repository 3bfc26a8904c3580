import type { PageRequest } from 'app/api/records/common'
import type {
  ActionButtonsRecord,
  CommunityAchievementRecord,
  CommunityBadgeRecord,
  CommunityRecord,
  CommunityRuleRecord,
  CommunityUserRecord,
  SpotlightMembersRecord,
} from 'app/api/records/communities'
import type { MediaPage } from 'app/api/records/posts'
import type { Http } from '../http'
import { path } from '../path'

const readList = (communities: CommunityRecord[]) => ({ communities })

export const communities = ({ get, post, remove }: Http) => ({
  fetchCommunity: (communityId: string) =>
    get(path`/communities/${communityId}`, (community: CommunityRecord) => ({ community })),
  fetchCommunities: (communityIds: string[]) =>
    get('/communities', readList, { params: { community_ids: communityIds } }),
  fetchGameCommunities: (gameId: string) => get('/communities', readList, { params: { game_id: gameId } }),
  fetchUserCommunities: (userId: string) => get(path`/users/${userId}/communities`, readList),
  /** Suggested after connecting a game account. */
  getDefaultCommunities: (gameId: string) => get(path`/games/${gameId}/default-communities`, readList),

  fetchCommunityPermissions: (communityId: string) =>
    get(path`/communities/${communityId}/permissions`, (permissions: string[]) => ({ permissions })),
  getCommunityAgeVerificationStatus: (communityId: string) =>
    get(path`/communities/${communityId}/age-verification-status`, (data: { status: string }) => ({ data })),
  fetchCommunityRules: (communityId: string, includeUnpublished?: number) =>
    get(path`/communities/${communityId}/rules`, (communityRules: CommunityRuleRecord[]) => ({ communityRules }), {
      params: { includeUnpublished },
    }),

  fetchCommunityBadges: (communityId: string) =>
    get(path`/communities/${communityId}/badges`, (communityBadges: CommunityBadgeRecord[]) => ({ communityBadges })),
  fetchCommunityAchievements: (communityId: string) =>
    get(path`/communities/${communityId}/achievements`, (communityAchievements: CommunityAchievementRecord[]) => ({
      communityAchievements,
    })),
  fetchActionButtons: (communityId: string) =>
    get(path`/communities/${communityId}/action-buttons`, (actionButtons: ActionButtonsRecord) => ({ actionButtons })),
  getSpotlightUsers: (communityId: string) =>
    get(path`/communities/${communityId}/spotlight-users`, (data: SpotlightMembersRecord) => ({ data })),
  /** All members, or those whose name contains the text. */
  fetchCommunityUsers: (communityId: string, q?: string) =>
    get(path`/communities/${communityId}/users`, (communityUsers: CommunityUserRecord[]) => ({ communityUsers }), {
      params: { q },
    }),
  fetchCommunityMedia: ({ community_id, limit = 20, offset = 0 }: PageRequest & { community_id: string }) =>
    get(path`/communities/${community_id}/media`, (data: MediaPage) => ({ data }), { params: { limit, offset } }),
  deleteCommunityMedia: (communityId: string, mediaId: string) =>
    remove(path`/communities/${communityId}/media/${mediaId}`),

  joinCommunity: (communityId: string, code?: string) => post(path`/communities/${communityId}/join`, { code }),
  leaveCommunity: (communityId: string) => post(path`/communities/${communityId}/leave`),
  submitCommunityCode: (communityId: string, code: string) => post(path`/communities/${communityId}/code`, { code }),
  communityVerifyEmail: (communityId: string, email: string) =>
    post(path`/communities/${communityId}/verify-email`, { email }),
  communityVerifyEmailCode: (communityId: string, code: string) =>
    post(path`/communities/${communityId}/verify-email-code`, { code }),

  respondToCommunityInvite: (inviteId: string, accept: boolean) =>
    post(path`/community-invites/${inviteId}/${accept ? 'accept' : 'decline'}`),
  inviteFriendsToCommunity: (communityId: string, userIds: string[]) =>
    post(path`/communities/${communityId}/invites`, { userIds }),
})
