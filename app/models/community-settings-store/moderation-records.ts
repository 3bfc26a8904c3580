import { translate, txKey } from 'app/i18n/translate'
import { type Instance, types } from 'mobx-state-tree'
import { filledString, safeBoolean, safeServerDate, safeTypeDefault } from '../helpers/fields'
import { CommentModel } from '../records/comment'
import { UserMediaModel } from '../records/user-media'

const text = types.maybeNull(types.string)

const LogUserModel = types.model('LogUserModel', {
  user_id: types.string,
  username: types.string,
  profilePicUrl: filledString(),
})
const logUser = safeTypeDefault(LogUserModel, null)

/** A report to a community's staff. */
export const CommunityUserReportModel = types
  .model('CommunityUserReportModel', {
    id: types.string,
    community_id: text,
    reported_user_id: text,
    reporter_user_id: text,
    media_id: text,
    comment_id: text,
    game_id: text,
    sub_category: text,
    category: types.maybe(types.string),
    /** In the reporter's own words. */
    message: text,
    rule_id: text,
    penalty_type: text,
    penalty_by_user_id: text,
    updated_at: safeServerDate(),
    created_at: safeServerDate(),
    reportedUser: logUser,
    reporterUser: logUser,
    media: types.maybeNull(UserMediaModel),
    comment: types.maybeNull(CommentModel),
    /** The staff may take the content down. */
    canRemove: safeBoolean(),
  })
  .views((self) => ({
    get categoryText() {
      return self.category && translate(txKey(`reportSheet.${self.category}`), { defaultTx: 'reportSheet.other' })
    },
  }))
export interface CommunityUserReport extends Instance<typeof CommunityUserReportModel> {}

/** An entry of the activity log. */
export const CommunityViolationLogModel = types.model('CommunityViolationLogModel', {
  id: types.string,
  community_id: types.string,
  /** Whom it is about. */
  user_id: types.string,
  activity_type: types.string,
  staff_user_id: text,
  media_id: text,
  community_user_report_id: text,
  to_role: text,
  from_role: text,
  created_at: safeServerDate(),
  updated_at: safeServerDate(),
  user: logUser,
  staffUser: logUser,
  communityUserReport: types.maybeNull(CommunityUserReportModel),
})
export interface CommunityViolationLog extends Instance<typeof CommunityViolationLogModel> {}

/** A user, member or not, with the details that a community's staff see. */
export const CommunitySettingsUserModel = types
  .model('CommunitySettingsUserModel', {
    user_id: types.string,
    username: types.string,
    profilePicUrl: filledString(),
    accountCreatedAt: types.string,
    friendsCountRange: types.string,
    communityPostCount: types.number,
    violationsCount: types.number,
    joinedCommunityAt: text,
    communityRole: text,
    /** The end of a running timeout. */
    timeoutUntil: text,
  })
  .views((self) => ({
    get isBanned() {
      return self.communityRole === 'banned'
    },
    get isMember() {
      return Boolean(self.communityRole)
    },
  }))
export interface CommunitySettingsUser extends Instance<typeof CommunitySettingsUserModel> {}

/** A post that waits for approval, or a report. */
export const CommunityReviewActionModel = types.union(
  { dispatcher: (record: object) => ('poster' in record ? UserMediaModel : CommunityUserReportModel) },
  UserMediaModel,
  CommunityUserReportModel,
)
export type CommunityReviewAction = Instance<typeof CommunityReviewActionModel>

export const isReport = (item: CommunityReviewAction): item is CommunityUserReport => !('poster' in item)
