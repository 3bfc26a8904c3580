import type { CommunityMemberRoleRecord } from 'app/api/records/community-settings'
import type { Instance } from 'mobx-state-tree'
import type { CommunityPermission } from '../community-store/community'
import { AdministeredCommunityModel } from './administered-community'
import { buttonActions } from './button-actions'
import { communityActions } from './community-actions'
import { memberActions } from './member-actions'
import { isReport } from './moderation-records'
import { ownershipActions } from './ownership-actions'
import { reviewActions } from './review-actions'
import { ruleActions } from './rule-actions'
import { spotlightActions } from './spotlight-actions'

/** The settings of one community at a time, for its staff. The actions are split into files by topic. */
export const CommunitySettingsStoreModel = AdministeredCommunityModel.views((self) => ({
  get owner(): CommunityMemberRoleRecord | undefined {
    return self.communityMembersRoles.find(({ role }) => role === 'owner')
  },
  checkCommunityPermissions: (permission: CommunityPermission): boolean =>
    self.rootStore.communityStore.checkCommunityPermissions(self.communityId, permission),
  /** Whom an item of the review queue is about. */
  getCommunityReviewUsername(id: string): string | null {
    const item = self.communityReports.find((one) => one.id === id)
    if (!item) return null
    return (isReport(item) ? item.reportedUser?.username : item.poster.name) || null
  },
}))
  .actions(communityActions)
  .actions(memberActions)
  .actions(reviewActions)
  .actions(ruleActions)
  .actions(ownershipActions)
  .actions(buttonActions)
  .actions(spotlightActions)

export interface CommunitySettingsStore extends Instance<typeof CommunitySettingsStoreModel> {}
