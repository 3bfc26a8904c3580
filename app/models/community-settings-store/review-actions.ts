import type { PenaltyType } from 'app/api/records/community-settings'
import { destroy, flow, type IStateTreeNode } from 'mobx-state-tree'
import { callApi, send } from '../helpers/call-api'
import { replaceItems } from '../helpers/lists'
import { type AdministeredCommunity, type Answer, askAbout } from './administered-community'

/** "not-found" usually means that a colleague has already handled the item. */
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
  approveTaggedMedia: (communityId: string, mediaId: string, readVersion?: number) =>
    send(callApi(self, (api) => api.approveTaggedMedia(communityId, mediaId, readVersion))),
  /** Rejects without a penalty. For rejections with one, see the community store. */
  rejectTaggedMedia: (communityId: string, mediaId: string) =>
    send(callApi(self, (api) => api.rejectCommunityTaggedMedia(communityId, mediaId))),
  communityReportDismiss: (communityId: string, reportId: string) =>
    send(callApi(self, (api) => api.communityReportDismiss(communityId, reportId))),
  communityReportTakeAction: (communityId: string, reportId: string, penalty: PenaltyType) =>
    send(callApi(self, (api) => api.communityReportTakeAction(communityId, reportId, penalty))),
  removeChild: (child: IStateTreeNode) => destroy(child),
})
