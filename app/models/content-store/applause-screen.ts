import type { ObjectType } from 'app/api/records/object-types'
import type { Result } from 'app/api/result'
import { compareText } from 'app/utils/compare-text'
import { cast, flow, type Instance, types } from 'mobx-state-tree'
import { callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { safeNumber, safeString } from '../helpers/fields'
import { onlyValid } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { UserWithSocialInfoModel } from '../records/user-with-social-info'

const ApplauseUserModel = UserWithSocialInfoModel.named('ApplauseUserCounts').props({
  /** How often this person applauded. */
  count: safeNumber(),
})
interface ApplauseUser extends Instance<typeof ApplauseUserModel> {}

const ApplauseModel = types.model('Applause', {
  totalApplause: safeNumber(),
  userApplause: safeNumber(),
  users: types.array(ApplauseUserModel),
})

const nameOf = ({ username }: ApplauseUser) => (username ?? '').toLowerCase()

/** Who applauded an object. */
export const ApplauseScreenModel = types
  .model('ApplauseScreen', {
    key: types.identifier,
    object_type: safeString(),
    object_id: safeString(),
    applause: types.optional(ApplauseModel, {}),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** Sorted by applause, highest first. */
    get sortedUserApplauseArray(): ApplauseUser[] {
      return self.applause.users
        .slice()
        .sort((a, b) => (b.count ?? 0) - (a.count ?? 0) || compareText(nameOf(a), nameOf(b)))
    },
  }))
  .actions((self) => ({
    fetchApplause: flow(function* (): Flow<Result | Stale> {
      const { object_type, object_id } = self
      const result = yield* callApiLatest(self, 'applause', (api) =>
        api.fetchApplause(object_type as ObjectType, object_id ?? ''),
      )
      if (result.kind === 'ok') {
        const { users, ...counts } = result.applause
        self.applause = cast({ ...counts, users: onlyValid(ApplauseUserModel, users) })
      }
      return result
    }),
  }))
