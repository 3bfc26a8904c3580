import { flow } from 'mobx-state-tree'
import { ask } from '../helpers/ask'
import type { AdministeredCommunity, Answer } from './administered-community'

export const ownershipActions = (self: AdministeredCommunity) => ({
  transferOwnership: flow(function* (communityId: string, userId: string): Answer {
    const result = yield* ask(self, (api) => api.transferOwnership(communityId, userId))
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
