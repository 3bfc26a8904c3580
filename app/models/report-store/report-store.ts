import { type Instance, types } from 'mobx-state-tree'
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
  .model('ReportStore')
  .volatile(() => ({ target: undefined as ReportTarget | undefined }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    openReportMenu(target: ReportTarget) {
      self.target = target
      self.rootStore.bottomSheetStore.openSheet(REPORT_OBJECT_MENU)
    },
    closeReportMenu() {
      self.rootStore.bottomSheetStore.closeSheet(REPORT_OBJECT_MENU)
    },
  }))

export interface ReportStore extends Instance<typeof ReportStoreModel> {}
