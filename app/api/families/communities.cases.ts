import type { Cases } from '../testing/cases'
import type { communities } from './communities'

export const communitiesCases: Cases<typeof communities> = {
  fetchCommunity: [
    { args: ['communityId'], asks: 'GET /communities/communityId', gives: 'community' },
    { args: ['../events?id=1'], asks: 'GET /communities/..%2Fevents%3Fid%3D1', gives: 'community' },
    { args: ['..'], asks: 'GET /communities/%252E%252E', gives: 'community' },
  ],
  fetchCommunities: [
    { args: [['a', 'b&c']], asks: 'GET /communities?community_ids=a,b%26c', gives: 'communities' },
    { args: [[]], asks: 'GET /communities?community_ids=', gives: 'communities' },
  ],
  fetchGameCommunities: { args: ['gameId'], asks: 'GET /communities?game_id=gameId', gives: 'communities' },
  fetchUserCommunities: { args: ['userId'], asks: 'GET /users/userId/communities', gives: 'communities' },
  getDefaultCommunities: { args: ['gameId'], asks: 'GET /games/gameId/default-communities', gives: 'communities' },
  fetchCommunityPermissions: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/permissions',
    gives: 'permissions',
  },
  getCommunityAgeVerificationStatus: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/age-verification-status',
    gives: 'data',
  },
  fetchCommunityRules: [
    { args: ['communityId'], asks: 'GET /communities/communityId/rules', gives: 'communityRules' },
    {
      args: ['communityId', 1],
      asks: 'GET /communities/communityId/rules?includeUnpublished=1',
      gives: 'communityRules',
    },
  ],
  fetchCommunityBadges: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/badges',
    gives: 'communityBadges',
  },
  fetchCommunityAchievements: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/achievements',
    gives: 'communityAchievements',
  },
  fetchActionButtons: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/action-buttons',
    gives: 'actionButtons',
  },
  getSpotlightUsers: { args: ['communityId'], asks: 'GET /communities/communityId/spotlight-users', gives: 'data' },
  fetchCommunityUsers: [
    { args: ['communityId'], asks: 'GET /communities/communityId/users', gives: 'communityUsers' },
    { args: ['communityId', 'an'], asks: 'GET /communities/communityId/users?q=an', gives: 'communityUsers' },
  ],
  fetchCommunityMedia: {
    args: [{ community_id: 'communityId' }],
    asks: 'GET /communities/communityId/media?limit=20&offset=0',
    gives: 'data',
  },
  deleteCommunityMedia: { args: ['communityId', 'mediaId'], asks: 'DELETE /communities/communityId/media/mediaId' },
  joinCommunity: [
    { args: ['communityId', 'code'], asks: 'POST /communities/communityId/join', sends: { code: 'code' } },
    { args: ['communityId'], asks: 'POST /communities/communityId/join', sends: {} },
  ],
  leaveCommunity: { args: ['communityId'], asks: 'POST /communities/communityId/leave' },
  submitCommunityCode: {
    args: ['communityId', 'code'],
    asks: 'POST /communities/communityId/code',
    sends: { code: 'code' },
  },
  communityVerifyEmail: {
    args: ['communityId', 'email'],
    asks: 'POST /communities/communityId/verify-email',
    sends: { email: 'email' },
  },
  communityVerifyEmailCode: {
    args: ['communityId', 'code'],
    asks: 'POST /communities/communityId/verify-email-code',
    sends: { code: 'code' },
  },
  respondToCommunityInvite: [
    { args: ['inviteId', true], asks: 'POST /community-invites/inviteId/accept' },
    { args: ['inviteId', false], asks: 'POST /community-invites/inviteId/decline' },
  ],
  inviteFriendsToCommunity: {
    args: ['communityId', ['a', 'b']],
    asks: 'POST /communities/communityId/invites',
    sends: { userIds: ['a', 'b'] },
  },
}
