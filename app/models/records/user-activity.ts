import { ObjectTypes } from 'app/api/records/object-types'
import type { ActivityType } from 'app/api/records/posts'
import { applySnapshot, flow, getType, type Instance, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, okIfGone, send } from '../helpers/call-api'
import { safeServerDate } from '../helpers/fields'
import { isValid } from '../helpers/lists'
import { removeEverywhere } from '../helpers/remove-everywhere'
import { TolvaObjectModel } from './tolva-object'

const activityTypes: ActivityType[] = [
  'event_badge_equipped',
  'new_friend',
  'joined_community',
  'created_team',
  'game_achievement',
  'badge_earned',
  'user_endorsement',
  'community_event',
  'event_joined',
]

const ActivityJSONModel = types.model('ActivityJSONModel', {
  activityText: types.maybe(types.string),
  image: types.maybe(types.string),
  markdownText: types.maybe(types.string),
  entityText: types.maybe(types.string),
  entityIsVerified: types.maybe(types.boolean),
  entitySubText: types.maybeNull(types.string),
  footerText: types.maybe(types.string),
})

/** Something that a user did: made a friend, joined an event, earned a badge. */
export const UserActivityModel = TolvaObjectModel.named('UserActivity')
  .props({
    objectType: types.optional(types.literal(ObjectTypes.user_activity), ObjectTypes.user_activity),
    type: types.enumeration('ActivityTypes', activityTypes),
    /** Id of what the activity is about, such as the community that the user joined. */
    primary_id: types.maybe(types.string),
    secondary_id: types.maybeNull(types.string),
    json: ActivityJSONModel,
    created_at: safeServerDate(),
    occurred_at: types.maybe(types.string),
    commenting_disabled: types.number,
    is_public: types.number,
  })
  .actions((self) => ({
    fetchUserActivity: flow(function* (): Flow {
      const result = yield* callApiLatest(self, 'activity', (api) => api.fetchUserActivityItem(self.id))
      if (result.kind === 'ok' && isValid(getType(self), result.activity)) applySnapshot(self, result.activity)
    }),
    updateUserActivity: (changes: { commenting_disabled?: boolean | number; is_public?: boolean | number }) =>
      send(callApi(self, (api) => api.updateUserActivity(self.id, changes))),
    deleteUserActivity: flow(function* () {
      const { id, rootStore } = self
      const result = yield* okIfGone(callApi(self, (api) => api.deleteUserActivity(id)))
      if (result.kind === 'ok') removeEverywhere(rootStore, UserActivityModel, id)
      return result
    }),
  }))
  .actions((self) => ({
    fetchObject: (): Promise<void> => self.fetchUserActivity(),
    updateCommentingDisabled: (commenting_disabled: boolean | number) =>
      self.updateUserActivity({ commenting_disabled }),
    updateIsPublic: (is_public: boolean | number) => self.updateUserActivity({ is_public }),
  }))

export interface UserActivity extends Instance<typeof UserActivityModel> {}
