import type { CommunityUserReport } from 'app/models/community-settings-store/moderation-records'
import type { UserMedia } from 'app/models/records/user-media'
import { createContext, use } from 'react'

interface ReportScreenContext {
  /** Part of a name. */
  search: string
  communityId: string
  onPressApprove: (post: UserMedia) => void
  onPressDeny: (postId: string) => void
  onPressKeep: (report: CommunityUserReport) => void
  onPressRemove: (report: CommunityUserReport) => void
}

const nothing = () => {}

/** What the rows of the review queue share. */
export const ReportScreenContext = createContext<ReportScreenContext>({
  search: '',
  communityId: '',
  onPressApprove: nothing,
  onPressDeny: nothing,
  onPressKeep: nothing,
  onPressRemove: nothing,
})

export const useReportScreenContext = () => use(ReportScreenContext)
