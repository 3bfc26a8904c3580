import type { CommunityRecord } from 'app/api/records/communities'
import type { Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { filledNumber, filledString, safeArray, safeServerDate } from '../helpers/fields'
import { replaceItems } from '../helpers/lists'
import { patchRecord } from '../helpers/patch-record'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const text = types.maybeNull(types.string)

export const CommunityRuleModel = types.model('CommunityRule', {
  id: types.identifier,
  title: types.string,
  description: text,
  img_url: text,
  community_id: types.string,
  published: filledNumber(),
  order_index: filledNumber(),
  community_rules_recommended_id: text,
})
export interface CommunityRule extends Instance<typeof CommunityRuleModel> {}

export const CommunityRecommendedRuleModel = types.model('CommunityRecommendedRule', {
  id: types.identifier,
  title: types.string,
  description: text,
  slug: types.string,
  img_url: text,
  priority: types.number,
})

/** A community as the signed-in user sees it. */
export const CommunityModel = types
  .model('Community', {
    id: types.identifier,
    name: types.string,
    description: filledString(),
    img_url: filledString(),
    /** Ids. */
    games: safeArray(types.string),
    /** What the user may do here. */
    permissions: safeArray(types.string),
    userCount: types.maybeNull(types.number),
    banner_img_url: text,
    bio: text,
    store_url: text,
    website_url: text,
    is_private: types.optional(types.maybeNull(types.number), 0),
    is_deactivated: filledNumber(),
    /** "owner", "admin", "moderator", "content-poster", "tagger", "member" or "banned". */
    userRole: text,
    /** How a private community is entered: "code" or "email". */
    entry_type: text,
    entry_code: text,
    private_message: text,
    rules: types.array(CommunityRuleModel),
    recommendedRules: types.array(CommunityRecommendedRuleModel),
    min_age_requirement: types.maybeNull(types.number),
    /** "unverified", "pending", "verified" or "not-eligible". */
    min_age_status: types.maybe(types.maybeNull(types.string)),
    dynamicLinkUrl: text,
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isOwner() {
      return self.userRole === 'owner'
    },
    get isOwnerAdmin() {
      return ['owner', 'admin'].includes(self.userRole ?? '')
    },
    get isOwnerAdminMod() {
      return ['owner', 'admin', 'moderator'].includes(self.userRole ?? '')
    },
    get isUserMember(): boolean {
      return self.rootStore.communityStore.hasJoinedCommunity(self.id)
    },
  }))
  .views((self) => ({
    /** What the user must enter to join: "code", or "email" for an address. */
    get entryAsked() {
      return self.is_private && !self.isUserMember ? self.entry_type : null
    },
  }))
  .actions((self) => ({
    showChanges: (record: CommunityRecord) => patchRecord(self, record),
    fetchRules: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'rules', (api) => api.fetchCommunityRules(self.id))
      if (result.kind === 'ok') replaceItems(self.rules, result.communityRules)
      return result
    }),
    fetchAgeVerificationStatus: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'age', (api) => api.getCommunityAgeVerificationStatus(self.id))
      if (result.kind === 'ok') self.min_age_status = result.data.status
      return result
    }),
  }))
export interface Community extends Instance<typeof CommunityModel> {}

const LiveChannelModel = types.model('LiveChannel', {
  id: types.string,
  user_id: text,
  channel_name: types.string,
  twitch_user_id: types.string,
  stream_status: types.string,
  updated_at: safeServerDate(),
  created_at: safeServerDate(),
  username: text,
  profilePicUrl: text,
})

/** The buttons of a community's header; one that is off is left out. */
export const ActionButtonsModel = types.model('ActionButtons', {
  store: types.maybe(types.model({ store_url: text })),
  website: types.maybe(types.model({ website_url: text })),
  liveNow: types.maybe(types.model({ twitchChannels: types.array(LiveChannelModel) })),
  specialEvent: types.maybe(types.model({ event_id: text })),
})

export const CommunityBadgeModel = types.model('CommunityBadge', {
  id: types.identifier,
  slug: types.string,
  display_name: types.string,
  description: types.string,
  short_description: text,
  img_url: types.string,
  earn_action: types.string,
  earn_condition: types.string,
  community_id: types.string,
  game_id: text,
})

export const CommunityAchievementModel = types.model('CommunityAchievement', {
  title: filledString(),
  subtitle: filledString(),
  img_url: filledString(),
})

export const CommunityUsersModel = types.model('CommunityUser', {
  user_id: types.string,
  username: types.string,
  profilePicUrl: filledString(),
})

/** What a community may allow its members. */
export type CommunityPermission =
  | 'view_community'
  | 'post_to_community'
  | 'comment_community'
  | 'applause_community'
  | 'send_community_invite'
  | 'post_for_community'
  | 'mod_community'
  | 'manage_community'
  | 'deactivate_community'
  | 'transfer_ownership'

/** May contain permissions that only later versions know. */
export const CommunityPermissionsModel = types
  .model('CommunityPermissions', { community_id: types.identifier, permissions: types.array(types.string) })
  .views((self) => ({ hasPermission: (permission: CommunityPermission) => self.permissions.includes(permission) }))
