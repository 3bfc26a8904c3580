import type { Cases } from '../testing/cases'
import type { moderation } from './moderation'

export const moderationCases: Cases<typeof moderation> = {
  fetchRoles: { asks: 'GET /roles/communities', gives: 'roles' },
  fetchCommunityMemberRoles: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/roles',
    gives: 'communityMembersRoles',
  },
  changeCommunityMemberRole: {
    args: ['communityId', ['a', 'b']],
    asks: 'POST /communities/communityId/roles',
    sends: { roles: ['a', 'b'] },
  },
  removeCommunityMember: { args: ['communityId', 'userId'], asks: 'DELETE /communities/communityId/roles/userId' },
  fetchReviewActionsCount: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/review-actions/counts',
    gives: 'data',
  },
  fetchReviewActions: { args: ['communityId'], asks: 'GET /communities/communityId/review-actions', gives: 'data' },
  communityReportDismiss: {
    args: ['communityId', 'reportId'],
    asks: 'POST /communities/communityId/user-reports/reportId/dismiss',
  },
  communityReportTakeAction: {
    args: ['communityId', 'reportId', 'penaltyType'],
    asks: 'POST /communities/communityId/user-reports/reportId/take-action',
    sends: { penalty_type: 'penaltyType' },
  },
  fetchCommunityTaggedMedia: [
    {
      args: ['communityId'],
      asks: 'GET /communities/communityId/tagged-media?approved=false&rejected=false',
      gives: 'taggedMedia',
    },
    {
      args: ['communityId', true, true, 5],
      asks: 'GET /communities/communityId/tagged-media?approved=true&rejected=true&reviewedTimestamp=5',
      gives: 'taggedMedia',
    },
  ],
  approveTaggedMedia: {
    args: ['communityId', 'mediaId', 5],
    asks: 'POST /communities/communityId/tagged-media/mediaId/approve',
    sends: { updated_at: 5 },
  },
  rejectCommunityTaggedMedia: [
    {
      args: ['communityId', 'mediaId', 'ban'],
      asks: 'POST /communities/communityId/tagged-media/mediaId/reject',
      sends: { penalty_type: 'ban' },
    },
    { args: ['communityId', 'mediaId'], asks: 'POST /communities/communityId/tagged-media/mediaId/reject', sends: {} },
  ],
  fetchUserByCommuntyId: {
    args: ['userId', 'communityId'],
    asks: 'GET /communities/communityId/users/userId/overview',
    gives: 'data',
  },
  fetchActivityLogs: { args: ['communityId'], asks: 'GET /communities/communityId/activity-logs', gives: 'data' },
  fetchViolationsLogs: {
    args: ['communityId', 'userId'],
    asks: 'GET /communities/communityId/activity-logs/userId/violations',
    gives: 'data',
  },
  setTimeoutToUser: {
    args: ['communityId', 'userId'],
    asks: 'POST /communities/communityId/users/userId/timeouts',
    gives: 'data',
  },
  deleteUserTimeout: { args: ['communityId', 'userId'], asks: 'DELETE /communities/communityId/users/userId/timeouts' },
  banCommunityUser: { args: ['communityId', 'userId'], asks: 'POST /communities/communityId/users/userId/ban' },
  unbanCommunityUser: { args: ['communityId', 'userId'], asks: 'POST /communities/communityId/users/userId/unban' },
}
