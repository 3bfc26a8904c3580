import type { EventRecord } from 'app/api/records/events'
import type { Result } from 'app/api/result'
import type { LoadState } from 'app/utils/load-state'
import { applySnapshot, cast, flow, type Instance, types } from 'mobx-state-tree'
import { askedAt, callApi, callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { onlyValid, replaceItems } from '../helpers/lists'
import { nextSequence } from '../helpers/sequence'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { type Event, EventModel } from './event'
import { EventListModel as list } from './event-list'
import { EventRewardModel } from './event-reward'

export const EventStoreModel = types
  .model('EventStore', {
    /** Each event once; the lists refer to it. */
    events: types.map(EventModel),
    /** The user's next events on the Events tab, or those that `myEventsTitle` describes. */
    userEvents: list,
    featuredEvents: list,
    recommendedEvents: list,
    hasMoreUserEvents: false,
    /** The last part of the heading's translation key. */
    myEventsTitle: '',
    /** Events that the user has joined, unless their results became final more than a day ago. */
    userCurrentEvents: list,
    upcomingEvents: list,
    savedEvents: list,
    pastEvents: list,
    userCommunityEvents: types.map(types.model({ community_id: types.identifier, events: list })),
    /** Rewards that were won, but not shown yet. */
    newPopupRewards: types.array(EventRewardModel),
  })
  .volatile(() => ({
    currentEventsState: undefined as LoadState,
    loadingCommunityEvents: false,
    loadingMyEvents: false,
    loadingNewPopupRewards: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getEvent: (id?: string | null): Event | undefined => self.events.get(id ?? ''),
    /** Events from the last `fetchCommunityEvents`. */
    getEventsForCommunity: (communityId: string): Event[] => self.userCommunityEvents.get(communityId)?.events ?? [],
    get isLoadingCommunityEvents() {
      return self.loadingCommunityEvents
    },
    get isLoadingMyEvents() {
      return self.loadingMyEvents
    },
    get hasNewRewards() {
      return self.newPopupRewards.length > 0
    },
  }))
  .actions((self) => ({
    /** Adds or updates events from a response (see `askedAt`). Returns the ids of the valid ones. */
    addEvents(events: EventRecord[] | null | undefined, moment: number): string[] {
      const added = onlyValid(EventModel, events ?? [])
      const fresh = added.filter(({ id }) => !self.events.has(id))
      for (const event of added) self.events.get(event.id)?.patchEvent(event, moment)
      self.events.merge(Object.fromEntries(fresh.map((event) => [event.id, event])))
      return added.map(({ id }) => id)
    },
  }))
  .actions((self) => ({
    addEvent: (event?: EventRecord | null) => void self.addEvents(event && [event], nextSequence()),
    fetchEvent: flow(function* (id: string): Flow<Result | Stale> {
      const result = yield* callApi(self, (api) => api.fetchEvent(id))
      if (result.kind !== 'ok') return result
      const [added] = self.addEvents([result.event], askedAt(result))
      self.getEvent(id)?.fetchSide()
      return added ? result : { kind: 'bad-data' }
    }),
    fetchUserCurrentEvents: flow(function* (userId: string): Flow<string[]> {
      self.currentEventsState = 'pending'
      const result = yield* callApiLatest(self, 'current events', (api) => api.fetchUserCurrentEvents(userId))
      if (result.kind !== 'stale') self.currentEventsState = result.kind === 'ok' ? 'done' : 'error'
      if (result.kind !== 'ok') return []
      const ids = self.addEvents(result.events, askedAt(result))
      self.userCurrentEvents = cast(ids)
      return ids
    }),
    fetchCommunityEvents: flow(function* (community_id: string): Flow<Result | Stale> {
      self.loadingCommunityEvents = true
      const result = yield* callApiLatest(self, `events of ${community_id}`, (api) =>
        api.fetchCommunityEvents(community_id),
      )
      self.loadingCommunityEvents = false
      if (result.kind === 'ok')
        self.userCommunityEvents.put({ community_id, events: self.addEvents(result.events, askedAt(result)) })
      return result
    }),
    /** Loads the events that the community features, and returns their ids. */
    fetchCommunityCurrentEvents: flow(function* (communityId: string): Flow<string[]> {
      const result = yield* callApi(self, (api) => api.fetchCommunityCurrentEvent(communityId))
      return result.kind === 'ok' ? self.addEvents(result.events, askedAt(result)) : []
    }),
    fetchEventsTabEvents: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'events tab', (api) => api.fetchEventsTabEvents())
      if (result.kind !== 'ok') return result
      for (const name of ['userEvents', 'featuredEvents', 'recommendedEvents'] as const)
        self[name] = cast(self.addEvents(result[name], askedAt(result)))
      self.hasMoreUserEvents = result.hasMoreUserEvents ?? false
      self.myEventsTitle = result.myEventsTitle ?? ''
      return result
    }),
    fetchMyEvents: flow(function* (showLoader = true): Flow<Result | Stale> {
      self.loadingMyEvents = showLoader
      const result = yield* callApiLatest(self, 'my events', (api) => api.fetchMyEvents())
      self.loadingMyEvents = false
      if (result.kind !== 'ok') return result
      for (const name of ['upcomingEvents', 'savedEvents', 'pastEvents'] as const)
        self[name] = cast(self.addEvents(result[name], askedAt(result)))
      return result
    }),
    fetchNewPopupRewards: flow(function* (showLoader = true): Flow<Result | Stale> {
      self.loadingNewPopupRewards = showLoader
      const result = yield* callApiLatest(self, 'new rewards', (api) => api.fetchEventNewPopupRewards())
      self.loadingNewPopupRewards = false
      if (result.kind !== 'ok' || !result.rewards?.length) return result
      replaceItems(self.newPopupRewards, result.rewards)
      if (self.hasNewRewards) self.rootStore.popupStore.addPopup('EVENT_REWARD_POPUP')
      return result
    }),
    clearNewPopupRewards: () => self.newPopupRewards.clear(),
    clearUserData() {
      applySnapshot(self, {})
      self.currentEventsState = undefined
      self.loadingCommunityEvents = false
      self.loadingMyEvents = false
      self.loadingNewPopupRewards = false
    },
  }))

export interface EventStore extends Instance<typeof EventStoreModel> {}
