import type { PenaltyType } from 'app/api/records/community-settings'
import { destroy, flow, type IStateTreeNode } from 'mobx-state-tree'
import { change } from '../helpers/change'
import { replaceItems } from '../helpers/lists'
import { type AdministeredCommunity, type Answer, askAbout } from './administered-community'
import { isPunished } from './is-punished'

/** What a colleague has settled first is "not found". */
export const reviewActions = (self: AdministeredCommunity) => ({
  fetchReviewActions: flow(function* (): Answer {
    const result = yield* askAbout(self, 'review', (api, id) => api.fetchReviewActions(id))
    if (result.kind === 'ok') replaceItems(self.communityReports, result.data)
    return result
  }),
  fetchReviewActionsCount: flow(function* (): Answer {
    const result = yield* askAbout(self, 'review counts', (api, id) => api.fetchReviewActionsCount(id))
    if (result.kind === 'ok') {
      self.communityReportsCount = result.data.communityUserReportCount
      self.communityPostRequestsCount = result.data.mediaCount
    }
    return result
  }),
  approveTaggedMedia: flow(function* (communityId: string, mediaId: string, readVersion?: number): Answer {
    return yield* change(self, (api) => api.approveTaggedMedia(communityId, mediaId, readVersion), 'repeat')
  }),
  /** Without a penalty; those of a post's menu go by the community store. */
  rejectTaggedMedia: flow(function* (communityId: string, mediaId: string): Answer {
    return yield* change(self, (api) => api.rejectCommunityTaggedMedia(communityId, mediaId), 'repeat')
  }),
  communityReportDismiss: flow(function* (communityId: string, reportId: string): Answer {
    return yield* change(self, (api) => api.communityReportDismiss(communityId, reportId), 'repeat')
  }),
  communityReportTakeAction: flow(function* (communityId: string, reportId: string, penalty: PenaltyType): Answer {
    return yield* change(
      self,
      (api) => api.communityReportTakeAction(communityId, reportId, penalty),
      () => isPunished(self, communityId, penalty, { community_user_report_id: reportId }),
    )
  }),
  removeChild: (child: IStateTreeNode) => destroy(child),
})
