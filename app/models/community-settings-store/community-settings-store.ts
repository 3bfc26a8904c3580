import type { Api } from 'app/api/api'
import type { RoleAssignment } from 'app/api/records/community-settings'
import type { Problem, Result } from 'app/api/result'
import { applySnapshot, cast, flow, type Instance, types } from 'mobx-state-tree'
import { CommunityModel, CommunityUsersModel } from '../community-store/community'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { fits, replaceItems } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

type Answer = Flow<Result | Stale>

const CommunityMemberRolesModel = CommunityUsersModel.named('CommunityMemberRoles').props({ role: types.string })

/** The community whose staff are at work on it, one at a time. */
export const CommunitySettingsStoreModel = types
  .model('CommunitySettingsStore', {
    communityId: types.maybe(types.string),
    community: types.maybe(CommunityModel),
    communityMembersRoles: types.array(CommunityMemberRolesModel),
    communityUsers: types.array(CommunityUsersModel),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => {
    /** An answer for a community that was left for another one is stale. */
    function* askAbout<R extends Result>(call: (api: Api, id: string) => Promise<R>): Flow<R | Stale | Problem> {
      const id = self.communityId
      if (!id) return { kind: 'not-found' }
      const result = yield* ask(self, (api) => call(api, id))
      return id === self.communityId ? result : { kind: 'stale' }
    }
    return {
      clearUserData() {
        applySnapshot(self, {})
      },
      fetchCommunity: flow(function* (): Answer {
        const result = yield* askAbout((api, id) => api.fetchCommunity(id))
        if (result.kind === 'ok' && fits(CommunityModel, result.community)) self.community = cast(result.community)
        return result
      }),
      fetchCommunityMemberRoles: flow(function* (): Answer {
        const result = yield* askAbout((api, id) => api.fetchCommunityMemberRoles(id))
        if (result.kind === 'ok') replaceItems(self.communityMembersRoles, result.communityMembersRoles)
        return result
      }),
      fetchCommunityUsers: flow(function* (): Answer {
        const result = yield* askAbout((api, id) => api.fetchCommunityUsers(id))
        if (result.kind === 'ok') replaceItems(self.communityUsers, result.communityUsers)
        return result
      }),
      /** Makes others members, too. */
      changeCommunityMemberRole: flow(function* (roles: RoleAssignment[]): Answer {
        return yield* askAbout((api, id) => api.changeCommunityMemberRole(id, roles))
      }),
    }
  })
  .actions((self) => ({
    setCommunity: flow(function* (communityId: string): Flow {
      if (communityId === self.communityId) return
      self.clearUserData()
      self.communityId = communityId
      yield self.fetchCommunity()
      void self.fetchCommunityMemberRoles()
    }),
  }))

export interface CommunitySettingsStore extends Instance<typeof CommunitySettingsStoreModel> {}
