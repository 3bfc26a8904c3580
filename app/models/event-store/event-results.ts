import type {
  EventResultRecord,
  EventResultsRecord,
  EventStructureRecord,
  GroupResultMemberRecord,
} from 'app/api/records/event-results'
import { applySnapshot, getSnapshot, type Instance, types } from 'mobx-state-tree'
import { safeBoolean, safeNumber, safeServerDate, safeString, safeTypeDefault } from '../helpers/fields'
import { stringToNumberHash } from './event-structures'

/** Progress of one action, or one entry of a leaderboard. */
export const EventResultModel = types.model('EventResult', {
  actionId: safeString(),
  actionHeader: safeString(),
  userCount: safeNumber(),
  /** The user's own count is part of it. */
  groupCount: safeNumber(),
  userDisplayValue: safeString(),
  groupDisplayValue: safeString(),
  goal: safeNumber(),
  completed: safeBoolean(),
  /** 0 means unranked. */
  position: safeNumber(),
  value: safeNumber(null),
  displayValue: safeString('-'),
  inRewardTier: safeBoolean(),
  isTied: safeBoolean(),
  gameName: safeString(),
  profilePicUrl: safeString(),
  user_id: safeString(),
  username: safeString(),
  actionCounts: types.frozen<Readonly<Record<string, number>>>({}),
  groupId: safeString(),
  groupName: safeString(),
  /** Plain records, as there may be thousands: creating models would freeze the app briefly at every update. */
  members: types.frozen<readonly GroupResultMemberRecord[]>([]),
  currentStreak: safeNumber(),
  longestStreak: safeNumber(),
  actionTakenThisWindow: safeBoolean(),
  windowEndTimestamp: safeServerDate(),
})
export interface EventResult extends Instance<typeof EventResultModel> {}

/** Identifies an entry within its leaderboard. Entries have no id: users and groups can be in several. */
const ownerOf = ({ user_id, groupId, actionId }: Pick<EventResultRecord, 'user_id' | 'groupId' | 'actionId'>) =>
  user_id || groupId || actionId

/** A challenge, a streak or a leaderboard. The event, its results and its rewards each hold copies. */
export const EventStructureModel = types
  .model('EventStructure', {
    id: types.identifier,
    type: types.string,
    how_many: types.number,
    title: types.string,
    sub_title: types.string,
    img_url: types.maybeNull(types.string),
    /** The first one is the heading of a leaderboard's values. */
    actionHeaders: types.map(types.string),
    displayType: types.maybeNull(types.string),
    streak_period_type: safeString(),
    results: types.array(EventResultModel),
    /** The user's own entry of a leaderboard. */
    myResult: safeTypeDefault(EventResultModel, null),
    is_locked: safeBoolean(),
    order_index: safeNumber(null),
    /** `results` may hold fewer. */
    totalResultsCount: safeNumber(),
    lastUpdatedAt: safeServerDate(),
    grouping_sub_leaderboard: safeBoolean(),
    start_timestamp_override: safeServerDate(),
    end_timestamp_override: safeServerDate(),
  })
  .views((self) => ({
    get orderIndexForSort() {
      return self.order_index ?? stringToNumberHash(self.id)
    },
    get isStreakStructure() {
      return Boolean(self.streak_period_type)
    },
    get isTimeBoxedStructure() {
      return Boolean(self.start_timestamp_override && self.end_timestamp_override)
    },
    get isCompleted() {
      if (self.type.includes('leaderboard')) return self.myResult?.inRewardTier ?? false
      return self.results.length > 0 && self.results.every(({ completed }) => completed)
    },
  }))
  .actions((self) => ({
    /** Keeps the objects of known entries, even if they move, so that only changed rows re-render. */
    update({ results = [], ...structure }: EventStructureRecord) {
      const known = new Map(self.results.map((entry) => [ownerOf(entry), entry]))
      const entries = results.map((record) => {
        const entry = known.get(ownerOf(record))
        known.delete(ownerOf(record))
        if (!entry) return record
        applySnapshot(entry, record)
        return entry
      })
      applySnapshot(self, { ...structure, results: getSnapshot(self.results) })
      self.results.replace(entries as EventResult[])
    },
  }))
export interface EventStructure extends Instance<typeof EventStructureModel> {}

export const EventResultsModel = types
  .model('EventResultsModel', {
    structures: types.array(EventStructureModel),
    results_state: types.maybeNull(types.string),
    /** The server is reading the players' statistics. */
    isPullingStats: safeBoolean(),
    statsPullerUpdatedAtTimestamp: safeServerDate(),
  })
  .actions((self) => ({
    update({ structures = [], ...results }: EventResultsRecord) {
      const known = new Map(self.structures.map((structure) => [structure.id, structure]))
      const next = structures.map((record) => {
        const structure = known.get(record.id)
        structure?.update(record)
        return structure ?? record
      })
      applySnapshot(self, { ...results, structures: getSnapshot(self.structures) })
      self.structures.replace(next as EventStructure[])
    },
  }))
export interface EventResults extends Instance<typeof EventResultsModel> {}
