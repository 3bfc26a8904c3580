import type { EventRecord } from 'app/api/records/events'
import { applySnapshot, cast, flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { fitting } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { type Event, EventModel } from './event'

export const EventStoreModel = types
  .model('EventStore', {
    events: types.map(EventModel),
    /** Those that the user takes part in now. */
    userCurrentEvents: types.array(types.safeReference(EventModel)),
    userCommunityEvents: types.map(
      types.model({ community_id: types.identifier, events: types.array(types.safeReference(EventModel)) }),
    ),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getEvent: (id: string): Event | undefined => self.events.get(id),
    /** Those of the last `fetchCommunityEvents`. */
    getEventsForCommunity: (communityId: string): Event[] =>
      self.userCommunityEvents.get(communityId)?.events.filter((event) => event !== undefined) ?? [],
  }))
  .actions((self) => ({
    /** Returns the ids of those that the model takes. */
    addEvents(events: EventRecord[]) {
      const added = fitting(EventModel, events)
      for (const event of added) self.events.put(event)
      return added.map(({ id }) => id)
    },
  }))
  .actions((self) => ({
    fetchEvent: flow(function* (id: string) {
      const result = yield* ask(self, (api) => api.fetchEvent(id))
      if (result.kind === 'ok') self.addEvents([result.event])
      return result
    }),
    fetchUserCurrentEvents: flow(function* (userId: string): Flow<string[]> {
      const result = yield* ask(self, (api) => api.fetchUserCurrentEvents(userId))
      if (result.kind !== 'ok') return []
      const ids = self.addEvents(result.events)
      self.userCurrentEvents = cast(ids)
      return ids
    }),
    fetchCommunityEvents: flow(function* (community_id: string): Flow<string[]> {
      const result = yield* ask(self, (api) => api.fetchCommunityEvents(community_id))
      if (result.kind !== 'ok') return []
      const events = self.addEvents(result.events)
      self.userCommunityEvents.put({ community_id, events })
      return events
    }),
    clearUserData: () => applySnapshot(self, {}),
  }))

export interface EventStore extends Instance<typeof EventStoreModel> {}
