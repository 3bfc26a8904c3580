import type { Api } from 'app/api/api'
import type { Result } from 'app/api/result'
import { applySnapshot, cast, flow } from 'mobx-state-tree'
import { CommunityModel } from '../community-store/community'
import { callApi, type Stale } from '../helpers/call-api'
import { isValid } from '../helpers/lists'
import { loadUntilAnswered } from '../helpers/retry'
import { type AdministeredCommunity, type Answer, askAbout } from './administered-community'

type CommunityChanges = Parameters<Api['updateCommunity']>[0]

export const communityActions = (self: AdministeredCommunity) => {
  let opening: Promise<Result | Stale> | undefined

  const clearUserData = () => {
    opening = undefined
    applySnapshot(self, {})
  }
  /** Also updates every other copy of the community. */
  const fetchCommunity = flow(function* (): Answer {
    const result = yield* askAbout(self, 'community', (api, id) => api.fetchCommunity(id))
    if (result.kind !== 'ok' || !isValid(CommunityModel, result.community)) return result
    if (!self.community) self.community = cast(result.community)
    self.rootStore.communityStore.showChanges(result.community)
    return result
  })

  /** Reloads the community after a change: a colleague may have changed other fields. */
  const changeCommunity = flow(function* (id: string, send: (api: Api) => Promise<Result>): Answer {
    const result = yield* callApi(self, send)
    const { communitySettingsStore, communityStore } = self.rootStore
    const fetchPermissions = () => communityStore.fetchCommunityPermissions(id)
    if (result.kind === 'ok')
      yield Promise.all([
        loadUntilAnswered(self, 'community', communitySettingsStore.fetchCommunity),
        loadUntilAnswered(communityStore, `permissions ${id}`, fetchPermissions),
      ])
    return result
  })

  return {
    clearUserData,
    fetchCommunity,
    updateCommunity: (changes: CommunityChanges) =>
      changeCommunity(changes.community_id, (api) => api.updateCommunity(changes)),
    deactivateCommunity: (id: string) => changeCommunity(id, (api) => api.deactivateCommunty(id)),
    reactivateCommunity: (id: string) => changeCommunity(id, (api) => api.reactivateCommunty(id)),

    /** Selects the community to edit, and clears the data of any other. */
    setCommunity(communityId: string): Promise<Result | Stale> {
      if (communityId !== self.communityId) {
        clearUserData()
        self.communityId = communityId
      }
      if (self.community) return Promise.resolve({ kind: 'ok' })
      if (opening) return opening
      const load = fetchCommunity().finally(() => {
        if (opening === load) opening = undefined
      })
      opening = load
      return load
    },
  }
}
