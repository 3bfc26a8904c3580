import type { Api } from 'app/api/api'
import type { EventRewardRecord } from 'app/api/records/event-rewards'
import type { EventRecord } from 'app/api/records/events'
import type { Result } from 'app/api/result'
import { trackHeapEvent } from 'app/platform/analytics'
import { applySnapshot, cast, flow, getSnapshot, getType, type Instance, isAlive } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { fits, replaceItems } from '../helpers/lists'
import { getMoment } from '../helpers/moment'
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

/** Sends a request, with the flag up meanwhile. */
function* load<R extends Result>(
  self: Instance<typeof EventWithTeamsModel>,
  flag: Flag,
  call: (api: Api) => Promise<R>,
  showLoader = true,
): Flow<R | Stale> {
  self[flag] = showLoader
  const result = yield* ask(self, call)
  if (isAlive(self)) self[flag] = false
  return result
}

export const EventModel = EventWithTeamsModel.volatile(() => ({
  saves: 0,
  /** When the record shown was asked for. */
  askedAt: 0,
  /** When single fields got newer values than the record's. */
  changedAt: new Map<'hasUserJoined' | 'hasUserSaved' | 'requirements', number>(),
}))
  .views((self) => ({
    /** What the user did with a reward since a list was asked for holds. */
    withChangedRewards: (rewards: EventRewardRecord[], askedAt: number) =>
      rewards.map((reward) => {
        const known = self.getReward(reward.id)
        return known && known.changedAt > askedAt ? getSnapshot(known) : reward
      }),
  }))
  .actions((self) => ({
    ...setters(self, 'latestResultsDatapushTimestamp'),
    /**
     * Takes the server's record whole, apart from what requests of their own have brought. One that was asked for before
     * the user joined, saved, met a requirement or claimed a reward must not undo that.
     */
    patchEvent(event: EventRecord, askedAt = getMoment()) {
      if (askedAt < self.askedAt) return
      self.askedAt = askedAt
      const known = getSnapshot(self)
      const newer = [...self.changedAt].flatMap(([name, changedAt]) => (changedAt > askedAt ? name : []))
      const kept = Object.fromEntries([...clientFieldNames, ...newer].map((name) => [name, known[name]]))
      applySnapshot(self, { ...event, rewards: self.withChangedRewards(event.rewards ?? [], askedAt), ...kept })
    },
    fetchEventRequirements: flow(function* (showLoader = true): Answer {
      const askedAt = getMoment()
      const result = yield* load(self, 'loadingRequirements', (api) => api.fetchEventRequirements(self.id), showLoader)
      if (result.kind !== 'ok' || askedAt < Math.max(self.askedAt, self.changedAt.get('requirements') ?? 0))
        return result
      replaceItems(self.requirements, result.requirements)
      self.changedAt.set('requirements', askedAt)
      return result
    }),
    setJoined(hasJoined: boolean) {
      self.hasUserJoined = hasJoined
      self.changedAt.set('hasUserJoined', getMoment())
    },
    fetchEventRewards: flow(function* (showLoader = true): Answer {
      const askedAt = getMoment()
      const result = yield* load(self, 'loadingRewards', (api) => api.fetchEventRewards(self.id), showLoader)
      if (result.kind === 'ok' && askedAt > self.askedAt)
        replaceItems(self.rewards, self.withChangedRewards(result.rewards, askedAt))
      return result
    }),
    fetchResults: flow(function* (showLoader = true): Answer {
      const limit: number | undefined = self.rootStore.featureFlagStore.getFeatureFlagNumber('leaderboardResultsLimit')
      const options = { leaderboardResultsLimit: limit ?? LEADERBOARD_LIMIT }
      const result = yield* load(self, 'loadingResults', (api) => api.fetchEventResults(self.id, options), showLoader)
      if (result.kind !== 'ok' || !fits(EventResultsModel, result.results)) return result
      if (self.results) self.results.update(result.results)
      else self.results = cast(result.results)
      return result
    }),

    fetchEventRepresentCommunityOptions: flow(function* (requirementId: string): Answer {
      const result = yield* ask(self, (api) => api.fetchEventRepresentCommunityOptions(self.id, requirementId))
      if (result.kind === 'ok') replaceItems(self.representCommunityOptions, result.communityOptions)
      return result
    }),
    fetchEventPublicTeamOptions: flow(function* (requirementId: string): Answer {
      const result = yield* ask(self, (api) => api.fetchEventPublicTeamOptions(self.id, requirementId))
      if (result.kind === 'ok') replaceItems(self.publicTeamOptions, result.publicTeamOptions)
      return result
    }),

    /** The next page of the media for one page of the event. */
    fetchMedia: flow(function* (key: string, refresh = false): Flow<Result | Stale | undefined> {
      const pages = self.paginationInfoMap.get(key) ?? PaginationInfoModel.create({ limit: MEDIA_PER_PAGE })
      self.paginationInfoMap.set(key, pages)
      return yield* loadPage(pages, {
        refresh,
        load: ({ limit, offset }) => ask(self, (api) => api.fetchEventMedia(self.id, limit, offset)),
        show({ data }, put) {
          const { mediaStore } = self.rootStore
          for (const post of data.media) mediaStore.addMedia(post)
          if (!self.mediaMap.has(key)) self.mediaMap.set(key, [])
          const list = self.mediaMap.get(key)
          if (list)
            put(
              list,
              data.media.flatMap(({ id }) => mediaStore.media.get(id) ?? []),
            )
        },
      })
    }),
  }))
  .actions((self) => ({
    refreshMedia: (key: string) => self.fetchMedia(key, true),
    fetchEvent: flow(function* (): Answer {
      const askedAt = getMoment()
      const result = yield* load(self, 'loadingEvent', (api) => api.fetchEvent(self.id))
      if (result.kind !== 'ok') return result
      if (fits(getType(self), result.event)) self.patchEvent(result.event, askedAt)
      if (self.isTeamEvent) void self.fetchCurrentTeam()
      if (self.publicTeamRequirement) void self.fetchEventPublicTeamOptions(self.publicTeamRequirement.id)
      return result
    }),
    chooseEventRepresentCommunity: flow(function* (requirementId: string, communityId: string): Answer {
      const result = yield* ask(self, (api) => api.chooseEventRepresentCommunity(self.id, requirementId, communityId))
      if (result.kind === 'ok') yield self.fetchEventRepresentCommunityOptions(requirementId)
      return result
    }),
    chooseEventPublicTeam: flow(function* (requirementId: string, optionId: string): Answer {
      const result = yield* ask(self, (api) => api.chooseEventPublicTeam(self.id, requirementId, optionId))
      if (result.kind === 'ok') yield self.fetchEventPublicTeamOptions(requirementId)
      return result
    }),
    setSaved: flow(function* (saved: boolean, source: SaveSource): Answer {
      const save = ++self.saves
      self.pendingSaved = saved
      const result = yield* ask(self, (api) => (saved ? api.saveEvent(self.id) : api.unsaveEvent(self.id)))
      if (result.kind === 'stale') return result
      if (save === self.saves) self.pendingSaved = null // an older call must not end what a newer one shows
      if (result.kind !== 'ok') return result
      self.hasUserSaved = saved
      self.changedAt.set('hasUserSaved', getMoment())
      trackHeapEvent({ name: saved ? 'event-saved' : 'event-unsaved', payload: { source, event_id: self.id } })
      return result
    }),
  }))
  .actions((self) => ({
    saveEvent: (source: SaveSource) => self.setSaved(true, source),
    unsaveEvent: (source: SaveSource) => self.setSaved(false, source),
    joinEvent: flow(function* (): Answer {
      const result = yield* load(self, 'loadingJoin', (api) => api.joinEvent(self.id))
      if (result.kind !== 'ok') return result
      self.setJoined(true)
      void self.fetchEvent()
      return result
    }),
    leaveEvent: flow(function* (): Answer {
      const result = yield* load(self, 'loadingJoin', (api) => api.leaveEvent(self.id))
      if (result.kind !== 'ok') return result
      self.setJoined(false)
      void self.fetchEvent()
      return result
    }),
    async fetchObject() {
      await self.fetchEvent()
    },
    afterAttach() {
      if (self.community_id) void self.rootStore.communityStore.getCommunity(self.community_id)
      if (self.isTeamEvent) void self.fetchCurrentTeam({ isShared: true })
    },
  }))

export interface Event extends Instance<typeof EventModel> {}
