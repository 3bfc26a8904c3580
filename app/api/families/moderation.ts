import type {
  CommunityLogRecord,
  CommunityMemberRoleRecord,
  MemberOverviewRecord,
  PenaltyType,
  ReviewActionRecord,
  ReviewCountsRecord,
  RoleAssignment,
} from 'app/api/records/community-settings'
import type { UserMediaRecord } from 'app/api/records/posts'
import type { Http } from '../http'
import { path } from '../path'

const readLog = (data: CommunityLogRecord[]) => ({ data })

/** Members and content of a community, for its moderators. */
export const moderation = ({ get, post, remove }: Http) => ({
  fetchRoles: () => get('/roles/communities', (roles: string[]) => ({ roles })),
  fetchCommunityMemberRoles: (communityId: string) =>
    get(path`/communities/${communityId}/roles`, (communityMembersRoles: CommunityMemberRoleRecord[]) => ({
      communityMembersRoles,
    })),
  /** Also adds new members, with the role "member". */
  changeCommunityMemberRole: (communityId: string, roles: RoleAssignment[]) =>
    post(path`/communities/${communityId}/roles`, { roles }),
  removeCommunityMember: (communityId: string, userId: string) =>
    remove(path`/communities/${communityId}/roles/${userId}`),

  fetchReviewActionsCount: (communityId: string) =>
    get(path`/communities/${communityId}/review-actions/counts`, (data: ReviewCountsRecord) => ({ data })),
  fetchReviewActions: (communityId: string) =>
    get(path`/communities/${communityId}/review-actions`, (data: ReviewActionRecord[]) => ({ data })),
  communityReportDismiss: (communityId: string, reportId: string) =>
    post(path`/communities/${communityId}/user-reports/${reportId}/dismiss`),
  communityReportTakeAction: (communityId: string, reportId: string, penaltyType: PenaltyType) =>
    post(path`/communities/${communityId}/user-reports/${reportId}/take-action`, { penalty_type: penaltyType }),

  /** Pending posts, or those reviewed since `reviewedTimestamp`. */
  fetchCommunityTaggedMedia: (communityId: string, approved = false, rejected = false, reviewedTimestamp?: number) =>
    get(path`/communities/${communityId}/tagged-media`, (taggedMedia: UserMediaRecord[]) => ({ taggedMedia }), {
      params: { approved, rejected, reviewedTimestamp },
    }),
  /** Fails if the post has changed since the moderator read it: `readVersion` is the `updated_at` that it had then. */
  approveTaggedMedia: (communityId: string, mediaId: string, readVersion?: number) =>
    post(path`/communities/${communityId}/tagged-media/${mediaId}/approve`, { updated_at: readVersion }),
  rejectCommunityTaggedMedia: (communityId: string, mediaId: string, penaltyType?: PenaltyType) =>
    post(path`/communities/${communityId}/tagged-media/${mediaId}/reject`, { penalty_type: penaltyType }),

  fetchUserByCommuntyId: (userId: string, communityId: string) =>
    get(path`/communities/${communityId}/users/${userId}/overview`, (data: MemberOverviewRecord) => ({ data })),
  fetchActivityLogs: (communityId: string) => get(path`/communities/${communityId}/activity-logs`, readLog),
  fetchViolationsLogs: (communityId: string, userId: string) =>
    get(path`/communities/${communityId}/activity-logs/${userId}/violations`, readLog),

  setTimeoutToUser: (communityId: string, userId: string) =>
    post(path`/communities/${communityId}/users/${userId}/timeouts`, undefined, (data: unknown) => ({ data })),
  deleteUserTimeout: (communityId: string, userId: string) =>
    remove(path`/communities/${communityId}/users/${userId}/timeouts`),
  banCommunityUser: (communityId: string, userId: string) =>
    post(path`/communities/${communityId}/users/${userId}/ban`),
  unbanCommunityUser: (communityId: string, userId: string) =>
    post(path`/communities/${communityId}/users/${userId}/unban`),
})
