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
import { callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { plainModel, record, text } from '../helpers/plain-model'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { SpotlightUserModel, TwitchChannelModel } from './appearance-records'
import {
  CommunityReviewActionModel,
  CommunitySettingsUserModel,
  CommunityViolationLogModel,
} from './moderation-records'

/** Plain records, since there may be thousands. */
const CommunityMemberRolesModel = plainModel<CommunityMemberRoleRecord>(
  'CommunityMemberRoles',
  record<CommunityMemberRoleRecord>({ user_id: text, username: text, profilePicUrl: text, role: text }),
)

/** State of the settings pages, for one community at a time. */
export const AdministeredCommunityModel = types
  .model('CommunitySettingsStore', {
    communityId: types.maybe(types.string),
    community: types.maybe(CommunityModel),
    /** Including drafts. */
    communityRules: types.array(CommunityRuleModel),
    /** Rules that any community can adopt. */
    communityRecommendedRules: types.array(CommunityRecommendedRuleModel),
    /** Which buttons the community's page shows. */
    communityActionButtonSettings: types.maybeNull(types.frozen<ActionButtonSettings>()),
    /** The community's streamers; undefined until loaded. */
    communityTwitchChannels: types.maybe(types.array(TwitchChannelModel)),
    /** Channels that members have linked. */
    usersTwitchChannels: types.array(TwitchChannelModel),
    /** Ids of the featured events, undefined until loaded; `communityEvents` has those of all events. */
    communityCurrentEvent: types.maybe(types.array(types.string)),
    communityEvents: types.array(types.string),
    communitySpotlightGroups: types.maybeNull(types.frozen<SpotlightGroupsRecord>()),
    communitySpotlightUsers: types.array(SpotlightUserModel),
    communityMembersRoles: types.array(CommunityMemberRolesModel),
    communityUsers: types.array(CommunityUsersModel),
    /** All roles except "owner". */
    roles: types.array(types.string),
    /** The roles shown in the member list; empty for all. */
    selectedRolesFilter: types.array(types.string),
    /** The user whose overview was loaded last; not necessarily a member. */
    currentCommunityUser: types.maybeNull(CommunitySettingsUserModel),
    violationLogs: types.array(CommunityViolationLogModel),
    activityLogs: types.array(CommunityViolationLogModel),
    /** Reports, and posts that wait for approval. */
    communityReports: types.array(CommunityReviewActionModel),
    /** Undefined until loaded: 0 would mean that nothing is pending. */
    communityReportsCount: types.maybe(types.number),
    communityPostRequestsCount: types.maybe(types.number),
  })
  .extend(withEnvironment)
  .extend(withRootStore)

export interface AdministeredCommunity extends Instance<typeof AdministeredCommunityModel> {}

export type Answer = Flow<Result | Stale>

/**
 * Loads data about the current community: the response is stale once another one is set. Changes take the community's
 * id instead.
 */
export function* askAbout<R extends Result>(
  self: AdministeredCommunity,
  name: string,
  call: (api: Api, communityId: string) => Promise<R>,
): Flow<R | Stale | Problem> {
  const { communityId } = self
  if (!communityId) return { kind: 'not-found' }
  return yield* callApiLatest(
    self,
    name,
    (api) => call(api, communityId),
    () => self.communityId,
  )
}
