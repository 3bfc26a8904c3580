import type { Report } from 'app/api/records/community-settings'
import type { Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const REPORT_OBJECT_MENU = 'REPORT_OBJECT_MENU'

/** The object to report. */
export type ReportTarget =
  | { user: { user_id: string; username: string } }
  | { media: { media_id: string; username: string } }
  | { comment: { comment_id: string; username: string } }
  | { community: { community_id: string; name: string } }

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
    openReportMenu(target: ReportTarget) {
      self.target = target
      self.reportedIds.clear()
      self.rootStore.bottomSheetStore.openSheet(REPORT_OBJECT_MENU)
    },
    closeReportMenu() {
      self.rootStore.bottomSheetStore.closeSheet(REPORT_OBJECT_MENU)
    },
    reportUser: flow(function* (userId: string, report: Report): Flow<Result | Stale> {
      const result = yield* ask(self, (api) => api.reportUser(userId, report))
      self.reportedIds.push(userId)
      return result
    }),
    blockUser: flow(function* (userId: string): Flow<Result | Stale> {
      return yield* ask(self, (api) => api.blockUser(userId))
    }),
  }))

export interface ReportStore extends Instance<typeof ReportStoreModel> {}
