import type { SpotlightGroupsRecord, SpotlightPlacement, SpotlightUserRecord } from 'app/api/records/community-settings'
import { moveTo } from 'app/utils/move-to'
import { flow } from 'mobx-state-tree'
import { callApi, invalidate, okIfGone } from '../helpers/call-api'
import { replaceItems } from '../helpers/lists'
import { type AdministeredCommunity, type Answer, askAbout } from './administered-community'

const inOrder = (placements: readonly SpotlightUserRecord[], group: string) =>
  placements
    .filter(({ spotlight_group }) => spotlight_group === group)
    .sort((one, other) => one.order_index - other.order_index)

/** The members that the community's page features, in groups. */
export const spotlightActions = (self: AdministeredCommunity) => {
  const fetchCommunitySpotlightUsers = flow(function* (): Answer {
    const result = yield* askAbout(self, 'spotlight', (api, id) => api.getSpotlightManage(id))
    if (result.kind === 'ok') replaceItems(self.communitySpotlightUsers, result.data)
    return result
  })
  const showOrder = (ids: string[]) => {
    invalidate(self, 'spotlight')
    for (const one of self.communitySpotlightUsers) if (ids.includes(one.id)) one.order_index = ids.indexOf(one.id)
  }

  return {
    fetchCommunitySpotlightUsers,
    fetchCommunitySpotlightGroups: flow(function* (): Answer {
      const result = yield* askAbout(self, 'spotlight groups', (api, id) => api.getSpotlightGroups(id))
      if (result.kind === 'ok') self.communitySpotlightGroups = result.data
      return result
    }),
    updateCommunitySpotlightGroups: flow(function* (communityId: string, settings: SpotlightGroupsRecord): Answer {
      invalidate(self, 'spotlight groups')
      const result = yield* callApi(self, (api) => api.patchSpotlightGroups(communityId, settings))
      if (result.kind === 'ok' && self.communityId === communityId) self.communitySpotlightGroups = result.data
      return result
    }),

    /** Adds a member to a group, or gives them another title there. */
    placeInSpotlight: flow(function* (communityId: string, placement: SpotlightPlacement): Answer {
      const result = yield* callApi(self, (api) => api.postSpotlightUsers(communityId, [placement]))
      yield fetchCommunitySpotlightUsers()
      return result
    }),
    deleteUserFromSpotlightGroup: flow(function* (
      communityId: string,
      { id, user_id, spotlight_group }: SpotlightUserRecord,
    ): Answer {
      const result = yield* okIfGone(
        callApi(self, (api) => api.delSpotlightUsers(communityId, id, [{ user_id, spotlight_group }])),
      )
      yield fetchCommunitySpotlightUsers()
      return result
    }),

    /** Optimistic. Applies the move to the server's latest order, so that colleagues' moves are kept. */
    moveInSpotlight: flow(function* (communityId: string, group: string, id: string, place: number): Answer {
      const before = inOrder(self.communitySpotlightUsers, group).map((one) => one.id)
      showOrder(moveTo(before, id, place))
      const latest = yield* callApi(self, (api) => api.getSpotlightManage(communityId))
      const present = latest.kind === 'ok' ? inOrder(latest.data, group) : []
      const moved = present.find((one) => one.id === id)
      const order = moved ? moveTo(present, moved, place) : present
      const placements = order.map(({ user_id, spotlight_group, title }, order_index) => ({
        user_id,
        spotlight_group,
        title,
        order_index,
      }))
      const result =
        latest.kind === 'ok' ? yield* callApi(self, (api) => api.postSpotlightUsers(communityId, placements)) : latest
      if (result.kind !== 'ok') showOrder(before)
      yield fetchCommunitySpotlightUsers()
      return result
    }),
  }
}
