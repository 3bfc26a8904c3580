import { flow } from 'mobx-state-tree'
import { callApi, okIfMade } from '../helpers/call-api'
import type { AdministeredCommunity, Answer } from './administered-community'

export const ownershipActions = (self: AdministeredCommunity) => ({
  transferOwnership: flow(function* (communityId: string, userId: string): Answer {
    const isOwner = async () => {
      const roles = await self.environment.api.fetchCommunityMemberRoles(communityId)
      return (
        roles.kind === 'ok' &&
        roles.communityMembersRoles.some(({ user_id, role }) => user_id === userId && role === 'owner')
      )
    }
    const transferring = callApi(self, (api) => api.transferOwnership(communityId, userId))
    const result = yield* okIfMade(self, transferring, isOwner)
    const { communitySettingsStore, communityStore } = self.rootStore
    if (result.kind === 'ok')
      yield Promise.all([
        communitySettingsStore.fetchCommunity(),
        communitySettingsStore.fetchCommunityMemberRoles(),
        communityStore.fetchCommunityPermissions(communityId),
      ])
    return result
  }),
})
