import type { Api } from 'app/api/api'
import type {
  ActionButtonSettings,
  CommunityMemberRoleRecord,
  SpotlightGroupsRecord,
} from 'app/api/records/community-settings'
import type { Problem, Result } from 'app/api/result'
import { type Instance, types } from 'mobx-state-tree'
import {
  CommunityModel,
  CommunityRecommendedRuleModel,
  CommunityRuleModel,
  CommunityUsersModel,
} from '../community-store/community'
import { askLatest, type Flow, type Stale } from '../helpers/ask'
import { plainModel, record, text } from '../helpers/plain-model'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { SpotlightUserModel, TwitchChannelModel } from './appearance-records'
import {
  CommunityReviewActionModel,
  CommunitySettingsUserModel,
  CommunityViolationLogModel,
} from './moderation-records'

/** There may be thousands. */
const CommunityMemberRolesModel = plainModel<CommunityMemberRoleRecord>(
  'CommunityMemberRoles',
  record<CommunityMemberRoleRecord>({ user_id: text, username: text, profilePicUrl: text, role: text }),
)

/** What the settings' pages know of the one community that they are open for. */
export const AdministeredCommunityModel = types
  .model('CommunitySettingsStore', {
    communityId: types.maybe(types.string),
    community: types.maybe(CommunityModel),
    /** With the drafts. */
    communityRules: types.array(CommunityRuleModel),
    /** What any community may adopt. */
    communityRecommendedRules: types.array(CommunityRecommendedRuleModel),
    /** Which buttons the community's page shows. */
    communityActionButtonSettings: types.maybeNull(types.frozen<ActionButtonSettings>()),
    /** Its streamers; unknown until they are loaded. */
    communityTwitchChannels: types.maybe(types.array(TwitchChannelModel)),
    /** Those that members have linked. */
    usersTwitchChannels: types.array(TwitchChannelModel),
    /** Ids of its featured events, unknown until they are loaded, and of all. */
    communityCurrentEvent: types.maybe(types.array(types.string)),
    communityEvents: types.array(types.string),
    communitySpotlightGroups: types.maybeNull(types.frozen<SpotlightGroupsRecord>()),
    communitySpotlightUsers: types.array(SpotlightUserModel),
    communityMembersRoles: types.array(CommunityMemberRolesModel),
    communityUsers: types.array(CommunityUsersModel),
    /** All that there are, but the owner's. */
    roles: types.array(types.string),
    /** The member list shows these only; none means all. */
    selectedRolesFilter: types.array(types.string),
    /** Whose overview was loaded last. */
    currentCommunityUser: types.maybeNull(CommunitySettingsUserModel),
    violationLogs: types.array(CommunityViolationLogModel),
    activityLogs: types.array(CommunityViolationLogModel),
    /** Reports, and posts that wait for approval. */
    communityReports: types.array(CommunityReviewActionModel),
    /** Unknown until they are loaded: a zero would say that nothing waits. */
    communityReportsCount: types.maybe(types.number),
    communityPostRequestsCount: types.maybe(types.number),
  })
  .extend(withEnvironment)
  .extend(withRootStore)

export interface AdministeredCommunity extends Instance<typeof AdministeredCommunityModel> {}

export type Answer = Flow<Result | Stale>

/** For what is loaded about this community: once it is left for another one, the answer is stale. Changes name theirs. */
export function* askAbout<R extends Result>(
  self: AdministeredCommunity,
  name: string,
  call: (api: Api, communityId: string) => Promise<R>,
): Flow<R | Stale | Problem> {
  const { communityId } = self
  if (!communityId) return { kind: 'not-found' }
  return yield* askLatest(
    self,
    name,
    (api) => call(api, communityId),
    () => self.communityId,
  )
}
