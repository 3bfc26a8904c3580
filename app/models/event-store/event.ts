import type { EventRewardRecord } from 'app/api/records/event-rewards'
import type { EventRecord } from 'app/api/records/events'
import { isNotFound, type Result } from 'app/api/result'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { applySnapshot, cast, flow, getSnapshot, getType, type Instance, isAlive } from 'mobx-state-tree'
import {
  askedAt,
  callApi,
  callApiLatest,
  type Flow,
  invalidate,
  okIfMade,
  type Stale,
  trackLatest,
} from '../helpers/call-api'
import { isValid, replaceItems } from '../helpers/lists'
import { loadPage, PaginationInfoModel } from '../helpers/pagination'
import { setters } from '../helpers/setters'
import { clientFieldNames } from './event-base'
import { EventResultsModel } from './event-results'
import { EventWithTeamsModel } from './event-with-teams'

/** Where the user saved an event. */
export type SaveSource = 'event-details' | 'events-tab' | 'community'

type Answer = Flow<Result | Stale>

const MEDIA_PER_PAGE = 7
const LEADERBOARD_LIMIT = 250

type Flag = 'loadingEvent' | 'loadingJoin' | 'loadingRequirements' | 'loadingRewards' | 'loadingResults'

/** Sets the flag while the request is pending. */
function* whileWaiting<R extends { kind: string }>(
  self: Instance<typeof EventWithTeamsModel>,
  flag: Flag,
  asking: Flow<R>,
  showLoader = true,
): Flow<R> {
  self[flag] = showLoader
  const result = yield* asking
  if (isAlive(self)) self[flag] = false
  return result
}

/** Fields that other requests change as well. */
const sharedFields = ['hasUserJoined', 'hasUserSaved', 'requirements', 'rewards'] as const

export const EventModel = EventWithTeamsModel.volatile(() => ({ isSaving: false }))
  .views((self) => ({
    /** Keeps changes that the user made to rewards after the list was requested. */
    withChangedRewards: (rewards: EventRewardRecord[], moment: number) =>
      rewards.map((reward) => {
        const known = self.getReward(reward.id)
        return known && !trackLatest(known, 'record', moment)() ? getSnapshot(known) : reward
      }),
  }))
  .actions((self) => ({
    ...setters(self, 'latestResultsDatapushTimestamp'),
    /**
     * Replaces the event with the server's record, except for fields that separate requests load. A record requested
     * before the user joined, saved, met a requirement or claimed a reward must not undo that.
     */
    patchEvent(event: EventRecord, moment: number) {
      if (!trackLatest(self, 'record', moment)()) return
      const known = getSnapshot(self)
      const newer = sharedFields.filter((name) => !trackLatest(self, name, moment)())
      const kept = Object.fromEntries([...clientFieldNames, ...newer].map((name) => [name, known[name]]))
      applySnapshot(self, { ...event, rewards: self.withChangedRewards(event.rewards ?? [], moment), ...kept })
    },
    fetchEventPublicTeamOptions: flow(function* (requirementId: string): Answer {
      const result = yield* callApiLatest(self, 'sides', (api) =>
        api.fetchEventPublicTeamOptions(self.id, requirementId),
      )
      if (result.kind === 'ok') replaceItems(self.publicTeamOptions, result.publicTeamOptions)
      return result
    }),
  }))
  .actions((self) => ({
    /** Loads the public teams, and so the user's own, if the event has any. */
    fetchSide() {
      if (self.publicTeamRequirement) void self.fetchEventPublicTeamOptions(self.publicTeamRequirement.id)
    },
  }))
  .actions((self) => ({
    fetchEventRequirements: flow(function* (showLoader = true): Answer {
      const asking = callApiLatest(self, 'requirements', (api) => api.fetchEventRequirements(self.id))
      const result = yield* whileWaiting(self, 'loadingRequirements', asking, showLoader)
      if (result.kind !== 'ok') return result
      replaceItems(self.requirements, result.requirements)
      self.fetchSide()
      return result
    }),
    setJoined(hasJoined: boolean) {
      self.hasUserJoined = hasJoined
      invalidate(self, 'hasUserJoined')
    },
    fetchEventRewards: flow(function* (showLoader = true): Answer {
      const asking = callApiLatest(self, 'rewards', (api) => api.fetchEventRewards(self.id))
      const result = yield* whileWaiting(self, 'loadingRewards', asking, showLoader)
      if (result.kind === 'ok') replaceItems(self.rewards, self.withChangedRewards(result.rewards, askedAt(result)))
      return result
    }),
    fetchResults: flow(function* (showLoader = true): Answer {
      const limit: number | undefined = self.rootStore.featureFlagStore.getFeatureFlagNumber('leaderboardResultsLimit')
      const options = { leaderboardResultsLimit: limit ?? LEADERBOARD_LIMIT }
      const asking = callApiLatest(self, 'results', (api) => api.fetchEventResults(self.id, options))
      const result = yield* whileWaiting(self, 'loadingResults', asking, showLoader)
      if (result.kind !== 'ok' || !isValid(EventResultsModel, result.results)) return result
      if (self.results) self.results.update(result.results)
      else self.results = cast(result.results)
      return result
    }),

    fetchEventRepresentCommunityOptions: flow(function* (requirementId: string): Answer {
      const result = yield* callApiLatest(self, 'communities to represent', (api) =>
        api.fetchEventRepresentCommunityOptions(self.id, requirementId),
      )
      if (result.kind === 'ok') replaceItems(self.representCommunityOptions, result.communityOptions)
      return result
    }),

    /** Loads more of the event's media for one of its open pages. */
    fetchMedia: flow(function* (key: string, refresh = false): Flow<Result | Stale | undefined> {
      const pages = self.paginationInfoMap.get(key) ?? PaginationInfoModel.create({ limit: MEDIA_PER_PAGE })
      self.paginationInfoMap.set(key, pages)
      return yield* loadPage(pages, {
        refresh,
        load: ({ limit, offset }) => callApi(self, (api) => api.fetchEventMedia(self.id, limit, offset)),
        show({ data }, put) {
          const { mediaStore } = self.rootStore
          const posts = data.media ?? []
          for (const post of posts) mediaStore.addMedia(post)
          if (!self.mediaMap.has(key)) self.mediaMap.set(key, [])
          const list = self.mediaMap.get(key)
          if (list)
            put(
              list,
              posts.flatMap(({ id }) => mediaStore.media.get(id) ?? []),
            )
        },
      })
    }),
  }))
  .actions((self) => ({
    refreshMedia: (key: string) => self.fetchMedia(key, true),
  }))
  .actions((self) => ({
    fetchEvent: flow(function* (): Answer {
      const result = yield* whileWaiting(
        self,
        'loadingEvent',
        callApi(self, (api) => api.fetchEvent(self.id)),
      )
      // A user who was banned from the event's community no longer takes part.
      if (isNotFound(result) && isAlive(self)) {
        self.setJoined(false)
        self.currentTeam = null
        self.pendingInvites.clear()
      }
      if (result.kind !== 'ok') return result
      if (isValid(getType(self), result.event)) self.patchEvent(result.event, askedAt(result))
      if (self.isTeamEvent) void self.fetchCurrentTeam()
      self.fetchSide()
      return result
    }),
    chooseEventRepresentCommunity: flow(function* (requirementId: string, communityId: string): Answer {
      const choosing = callApi(self, (api) => api.chooseEventRepresentCommunity(self.id, requirementId, communityId))
      const result = yield* okIfMade(self, choosing, async () => {
        await self.fetchEventRepresentCommunityOptions(requirementId)
        return (
          isAlive(self) &&
          self.representCommunityOptions.some((one) => one.community_id === communityId && one.isSelected)
        )
      })
      if (result.kind === 'ok') yield self.fetchEventRepresentCommunityOptions(requirementId)
      return result
    }),
    chooseEventPublicTeam: flow(function* (requirementId: string, optionId: string): Answer {
      const choosing = callApi(self, (api) => api.chooseEventPublicTeam(self.id, requirementId, optionId))
      const result = yield* okIfMade(self, choosing, async () => {
        await self.fetchEventPublicTeamOptions(requirementId)
        return isAlive(self) && self.selectedPublicTeam?.id === optionId
      })
      if (result.kind === 'ok') yield self.fetchEventPublicTeamOptions(requirementId)
      return result
    }),
    /**
     * Sends one request at a time. Calls during one only change what is sent next; the first call returns the final
     * result.
     */
    setSaved: flow(function* (isWanted: boolean, source: SaveSource): Answer {
      self.pendingSaved = isWanted
      if (self.isSaving) return { kind: 'stale' }
      self.isSaving = true
      for (;;) {
        const saved: boolean = self.pendingSaved ?? isWanted
        const result = yield* callApi(self, (api) => (saved ? api.saveEvent(self.id) : api.unsaveEvent(self.id)))
        if (result.kind === 'stale') return result
        if (result.kind === 'ok') {
          self.hasUserSaved = saved
          invalidate(self, 'hasUserSaved')
          trackHeapEvent({ name: saved ? 'event-saved' : 'event-unsaved', payload: { source, event_id: self.id } })
        }
        if (self.pendingSaved !== saved) continue
        self.pendingSaved = null
        self.isSaving = false
        return result
      }
    }),
  }))
  .actions((self) => ({
    setEntered: flow(function* (isIn: boolean): Answer {
      const entering = callApi(self, (api) => (isIn ? api.joinEvent(self.id) : api.leaveEvent(self.id)))
      const isMade = async () => {
        await self.fetchEvent() // it also updates the requirements
        return isAlive(self) && Boolean(self.hasUserJoined) === isIn
      }
      const result = yield* whileWaiting(self, 'loadingJoin', okIfMade(self, entering, isMade))
      if (result.kind !== 'ok') return result
      self.setJoined(isIn)
      void self.fetchEvent()
      return result
    }),
  }))
  .actions((self) => ({
    saveEvent: (source: SaveSource) => self.setSaved(true, source),
    unsaveEvent: (source: SaveSource) => self.setSaved(false, source),
    joinEvent: () => self.setEntered(true),
    leaveEvent: () => self.setEntered(false),
    async fetchObject() {
      await self.fetchEvent()
    },
    afterAttach() {
      if (self.community_id) void self.rootStore.communityStore.getCommunity(self.community_id)
      if (self.isTeamEvent) void self.fetchCurrentTeam()
    },
  }))

export interface Event extends Instance<typeof EventModel> {}
