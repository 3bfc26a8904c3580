import type { RoleAssignment } from 'app/api/records/community-settings'
import { cast, flow } from 'mobx-state-tree'
import { callApi, callApiLatest, okIfGone, send } from '../helpers/call-api'
import { isValid, onlyValid, replaceItems } from '../helpers/lists'
import { type AdministeredCommunity, type Answer, askAbout } from './administered-community'
import { CommunitySettingsUserModel, CommunityViolationLogModel } from './moderation-records'

/** Actions on a single member take the community's id, since it needn't be the one being edited. */
export const memberActions = (self: AdministeredCommunity) => ({
  fetchCommunityMemberRoles: flow(function* (): Answer {
    const result = yield* askAbout(self, 'member roles', (api, id) => api.fetchCommunityMemberRoles(id))
    if (result.kind === 'ok') replaceItems(self.communityMembersRoles, result.communityMembersRoles)
    return result
  }),
  fetchCommunityUsers: flow(function* (): Answer {
    const result = yield* askAbout(self, 'users', (api, id) => api.fetchCommunityUsers(id))
    if (result.kind === 'ok') replaceItems(self.communityUsers, result.communityUsers)
    return result
  }),
  fetchRoles: flow(function* (): Answer {
    const result = yield* callApiLatest(self, 'roles', (api) => api.fetchRoles())
    if (result.kind === 'ok') replaceItems(self.roles, result.roles)
    return result
  }),
  setRolesFilter(roles: string[]) {
    self.selectedRolesFilter = cast(roles)
  },
  /** Also adds the user's friends who aren't members yet. */
  changeCommunityMemberRole: (communityId: string, roles: RoleAssignment[]) =>
    send(callApi(self, (api) => api.changeCommunityMemberRole(communityId, roles))),

  fetchUserByCommunityId: flow(function* (userId: string, communityId: string): Answer {
    const result = yield* callApiLatest(self, 'member', (api) => api.fetchUserByCommuntyId(userId, communityId))
    if (result.kind !== 'ok') return result
    if (!isValid(CommunitySettingsUserModel, result.data)) return { kind: 'bad-data' }
    self.currentCommunityUser = cast(result.data)
    return result
  }),
  removeCommunityMember: (communityId: string, userId: string) =>
    send(okIfGone(callApi(self, (api) => api.removeCommunityMember(communityId, userId)))),
  setUserTimeout: (communityId: string, userId: string) =>
    send(callApi(self, (api) => api.setTimeoutToUser(communityId, userId))),
  deleteUserTimeout: (communityId: string, userId: string) =>
    send(okIfGone(callApi(self, (api) => api.deleteUserTimeout(communityId, userId)))),
  banUser: (communityId: string, userId: string) =>
    send(callApi(self, (api) => api.banCommunityUser(communityId, userId))),
  unbanUser: (communityId: string, userId: string) =>
    send(callApi(self, (api) => api.unbanCommunityUser(communityId, userId))),

  fetchActivityLogs: flow(function* (): Answer {
    const result = yield* askAbout(self, 'activity', (api, id) => api.fetchActivityLogs(id))
    if (result.kind === 'ok') replaceItems(self.activityLogs, result.data)
    return result
  }),
  fetchViolationLogs: flow(function* (communityId: string, userId: string): Answer {
    const result = yield* callApiLatest(self, `violations of ${userId}`, (api) =>
      api.fetchViolationsLogs(communityId, userId),
    )
    if (result.kind !== 'ok') return result
    const others = self.violationLogs.filter(({ user_id }) => user_id !== userId) // their page may be open below
    replaceItems(self.violationLogs, [...others, ...onlyValid(CommunityViolationLogModel, result.data)])
    return result
  }),
})
