import type { Api } from 'app/api/api'
import type { Problem, Result } from 'app/api/result'
import { isRecord } from 'app/utils/is-record'
import { applySnapshot, flow, type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import { callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { isValid } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { PGARoundDetailsModel, type PGARoundHistory, PGARoundHistoryModel } from './golf-records'
import {
  LolMatchHistoryModel,
  LolScoreboardModel,
  ValorantMatchHistoryModel,
  ValorantMatchHistorySummaryModel,
  ValorantScoreboardModel,
  ValorantTimelineResponseModel,
} from './match-records'

/** Each holds the last response, whichever user it is about. */
const slots = {
  valorantMatchHistory: types.optional(ValorantMatchHistoryModel, {}),
  valorantMatchHistorySummary: types.optional(ValorantMatchHistorySummaryModel, {}),
  valorantMatchScoreboard: types.optional(ValorantScoreboardModel, {}),
  valorantMatchTimeline: types.optional(ValorantTimelineResponseModel, {}),
  lolMatchHistory: types.optional(LolMatchHistoryModel, []),
  lolMatchScoreboard: types.optional(LolScoreboardModel, {}),
}
type Slot = keyof typeof slots

/** Each is about a single match, which counts as not loaded without `matchInfo`. */
const matchSlots = new Set<Slot>(['valorantMatchScoreboard', 'valorantMatchTimeline', 'lolMatchScoreboard'])

const subjectOf = (userId: string, matchId: string | number = '') => `${userId} ${matchId}`

/** Match data of the users being viewed. */
export const UserStatsStoreModel = types
  .model('UserStatusStore', {
    ...slots,
    pgaRoundHistory: types.map(PGARoundHistoryModel),
    pgaRoundDetails: types.map(PGARoundDetailsModel),
  })
  .volatile(() => ({ subjects: {} as Partial<Record<Slot, string>> }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** The content of a slot, or undefined if it is about another user or match. */
    shownFor<Name extends Slot>(slot: Name, userId: string, matchId?: string | number) {
      return self.subjects[slot] === subjectOf(userId, matchId) ? self[slot] : undefined
    },
  }))
  .actions((self) => {
    const asked = new Map<Slot, string>()

    function* fill<R extends Result>(
      slot: Slot,
      subject: string,
      call: (api: Api) => Promise<R>,
      payload: (result: Extract<R, { kind: 'ok' }>) => unknown,
    ): Flow<R | Stale | Problem> {
      asked.set(slot, subject)
      const result = yield* callApiLatest(self, slot, call, () => asked.get(slot))
      if (result.kind !== 'ok') return result
      const value = payload(result as Extract<R, { kind: 'ok' }>)
      if (!isValid(slots[slot], value)) return { kind: 'bad-data' }
      const isLoaded = !matchSlots.has(slot) || (isRecord(value) && Boolean(value.matchInfo))
      // Loaded details stay if the server now sends the same match without them.
      if (isLoaded || self.subjects[slot] !== subject) {
        Object.assign(self, { [slot]: value })
        self.subjects = { ...self.subjects, [slot]: subject }
      }
      return isLoaded ? result : { kind: 'bad-data' }
    }

    return {
      fetchValorantMatchHistory: flow(function* (userId: string) {
        return yield* fill(
          'valorantMatchHistory',
          subjectOf(userId),
          (api) => api.fetchValorantMatchHistory(userId),
          ({ matchHistory }) => matchHistory,
        )
      }),
      fetchValorantMatchHistorySummary: flow(function* (userId: string) {
        return yield* fill(
          'valorantMatchHistorySummary',
          subjectOf(userId),
          (api) => api.fetchValorantMatchHistorySummary(userId),
          ({ matchHistorySummary }) => matchHistorySummary,
        )
      }),
      fetchValorantMatchScoreboard: flow(function* (userId: string, matchId: string) {
        return yield* fill(
          'valorantMatchScoreboard',
          subjectOf(userId, matchId),
          (api) => api.fetchValorantMatchScoreboard(userId, matchId),
          ({ scoreboard }) => scoreboard,
        )
      }),
      fetchValorantMatchTimeline: flow(function* (userId: string, matchId: string) {
        return yield* fill(
          'valorantMatchTimeline',
          subjectOf(userId, matchId),
          (api) => api.fetchValorantMatchTimeline(userId, matchId),
          ({ timeline }) => timeline,
        )
      }),
      fetchLolMatchHistory: flow(function* (userId: string) {
        return yield* fill(
          'lolMatchHistory',
          subjectOf(userId),
          (api) => api.fetchLolMatchHistory(userId),
          ({ matchHistory }) => matchHistory,
        )
      }),
      fetchLolMatchScoreboard: flow(function* (userId: string, matchId: string | number) {
        return yield* fill(
          'lolMatchScoreboard',
          subjectOf(userId, matchId),
          (api) => api.fetchLolMatchScoreboard(userId, matchId),
          ({ scoreboard }) => scoreboard,
        )
      }),
      pgaRoundHistoryForUser(userId: string) {
        if (!self.pgaRoundHistory.has(userId)) self.pgaRoundHistory.put({ user_id: userId })
        return self.pgaRoundHistory.get(userId) as PGARoundHistory
      },
      fetchPGARoundDetails: flow(function* (userId: string, matchId: string): Flow<Result | Stale> {
        const result = yield* callApiLatest(self, `round ${matchId}`, (api) =>
          api.fetchPGARoundDetails(userId, matchId),
        )
        if (result.kind !== 'ok') return result
        if (!isValid(PGARoundDetailsModel, result.roundDetails)) return { kind: 'bad-data' }
        self.pgaRoundDetails.set(matchId, result.roundDetails as SnapshotIn<typeof PGARoundDetailsModel>)
        return result
      }),
      clearUserData() {
        asked.clear()
        applySnapshot(self, {})
        self.subjects = {}
      },
    }
  })

export interface UserStatsStore extends Instance<typeof UserStatsStoreModel> {}
