import { flow } from 'mobx-state-tree'
import { change } from '../helpers/change'
import type { AdministeredCommunity, Answer } from './administered-community'

export const ownershipActions = (self: AdministeredCommunity) => ({
  transferOwnership: flow(function* (communityId: string, userId: string): Answer {
    const isOwner = async () => {
      const result = await self.environment.api.fetchCommunityMemberRoles(communityId)
      return (
        result.kind === 'ok' &&
        result.communityMembersRoles.some(({ user_id, role }) => user_id === userId && role === 'owner')
      )
    }
    const result = yield* change(self, (api) => api.transferOwnership(communityId, userId), isOwner)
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
