import type { ReportPayload } from 'app/api/records/community-settings'
import type { Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { callApi, type Flow, type Stale, send } from '../helpers/call-api'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { leaveOut } from './leave-out'

export const REPORT_OBJECT_MENU = 'REPORT_OBJECT_MENU'

/** The object to report. */
export type ReportTarget =
  | { user: { user_id: string; username: string } }
  | { media: { media_id: string; username: string } }
  | { comment: { comment_id: string; username: string } }
  | { community: { community_id: string; name: string } }

type Answer = Flow<Result | Stale>

export const ReportStoreModel = types
  .model('ReportStore', {
    /** People reported since the sheet was opened. */
    reportedIds: types.array(types.string),
  })
  .volatile(() => ({ target: undefined as ReportTarget | undefined }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    hasReported: (userId: string) => self.reportedIds.includes(userId),
  }))
  .actions((self) => ({
    clearReportData() {
      self.target = undefined
      self.reportedIds.clear()
    },
  }))
  .actions((self) => ({
    openReportMenu(target: ReportTarget) {
      self.clearReportData()
      self.target = target
      self.rootStore.bottomSheetStore.openSheet(REPORT_OBJECT_MENU)
    },
    closeReportMenu() {
      self.rootStore.bottomSheetStore.closeSheet(REPORT_OBJECT_MENU)
    },
    reportUser: flow(function* (userId: string, payload: ReportPayload): Answer {
      const result = yield* callApi(self, (api) => api.reportUser(userId, payload))
      if (result.kind === 'ok') self.reportedIds.push(userId)
      return result
    }),
    reportMedia: (mediaId: string, payload: ReportPayload) =>
      send(callApi(self, (api) => api.reportMedia(mediaId, payload))),
    reportComment: (commentId: string, payload: ReportPayload) =>
      send(callApi(self, (api) => api.reportComment(commentId, payload))),
    reportCommunity: (communityId: string, payload: ReportPayload) =>
      send(callApi(self, (api) => api.reportCommunity(communityId, payload))),
    blockUser: flow(function* (userId: string): Answer {
      const result = yield* callApi(self, (api) => api.blockUser(userId))
      if (result.kind !== 'ok') return result
      const { directMessageStore, discoverStore, userStore } = self.rootStore
      leaveOut(self.rootStore, userId)
      discoverStore.removePerson(userId)
      const chat = directMessageStore.getContextForUsers([userStore.id ?? '', userId])
      if (chat) directMessageStore.forgetUnsent(chat.id)
      return result
    }),
    clearUserData: () => self.clearReportData(),
  }))

export interface ReportStore extends Instance<typeof ReportStoreModel> {}
