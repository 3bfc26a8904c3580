import type { ReportPayload } from 'app/api/records/community-settings'
import type { ReportTarget } from 'app/models/report-store/report-store'
import { createContext } from 'react'
import type { ReportCategory } from './report-categories'

interface ReportMenuState {
  target?: ReportTarget
  /** Name of the reported user or community, or of the author of the post or comment. */
  username: string
  /** Leads to the category's own step, or sends the report if there is none. Without a category: back to the first. */
  setCategory: (category?: ReportCategory) => void
  finishReport: (payload: ReportPayload & { category: ReportCategory }) => void
  closeSheet: () => void
}

export const ReportMenuContext = createContext<ReportMenuState>({
  username: '',
  setCategory() {},
  finishReport() {},
  closeSheet() {},
})
