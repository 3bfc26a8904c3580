import type { GolfCell, GolfHole, GolfRoundStats, GolfScorecard, GolfStatCard, GolfText } from 'app/api/records/golf'
import { flow, type Instance, types } from 'mobx-state-tree'
import { callApi } from '../helpers/call-api'
import { safeString } from '../helpers/fields'
import { type FilteredLoading, loadFilteredPage } from '../helpers/filtered-page'
import { isValid, replaceItems } from '../helpers/lists'
import { PaginationInfoModel } from '../helpers/pagination'
import { firstFit, listOf, mapOf, number, orNull, plainModel, type Read, record, text } from '../helpers/plain-model'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { MatchHistoryRowUIModel } from '../server-driven-ui/match-history-row'
import { MiniStatCardModel } from '../server-driven-ui/stats-card'
import { OfferedFiltersModel } from './server-driven-match-history-screen'

const textOrEmpty = orNull(text, '')
const textOrNull = orNull(text, null)

/** Reads an absent value as an empty record. */
const filled =
  <T>(read: Read<T>): Read<T | null> =>
  (value = {}) =>
    value === null ? null : read(value)

const readHole = record<GolfHole>({
  text: textOrEmpty,
  leftIcon: textOrNull,
  rightIcon: textOrNull,
  symbol: textOrNull,
})

const readScores = record<NonNullable<GolfScorecard['scores']>>({
  holes: mapOf(readHole),
  scoreOut: textOrNull,
  scoreIn: textOrNull,
  tot: textOrNull,
  skins: textOrNull,
})

const readColoredText = orNull(firstFit<GolfText>(text, record({ text: textOrEmpty, color: textOrNull })), '')

const readStatCard = record<GolfStatCard>({
  title: filled(record({ text: textOrEmpty, leftImage: textOrNull, rightImage: textOrNull })),
  image: textOrNull,
  stats: listOf(record({ stat: readColoredText, label: readColoredText })),
})

export const PGAScorecardModel = plainModel(
  'PGAScorecard',
  record<GolfScorecard>({
    scorecardId: text,
    statCard: filled(readStatCard),
    position: orNull(number, 0),
    displayPosition: orNull(text, '-'),
    tolvaUserID: textOrEmpty,
    tolvaID: textOrEmpty,
    gameName: textOrEmpty,
    totalScore: textOrEmpty,
    scores: filled(readScores),
  }),
)

const readRows = listOf(
  listOf(
    firstFit<GolfCell>(text, record({ text: textOrNull, tx: textOrNull, leftIcon: textOrNull, rightIcon: textOrNull })),
  ),
)

export const PGARoundStatsModel = plainModel(
  'PGARoundStats',
  record<GolfRoundStats>({
    navBarSubtitle: textOrEmpty,
    header: filled(record({ title: textOrNull, subtitle: textOrNull, image: textOrNull })),
    roundStatResults: readRows,
    scoring: readRows,
    courseCondition: readRows,
  }),
)

export const PGAScoreboardModel = types
  .model('PGARoundScoreboard', {
    navBarSubtitle: safeString(),
    scorecards: types.array(PGAScorecardModel),
    /** Empty for the scorecard of the user whose round it is. */
    selectedScorecardId: safeString(),
  })
  .actions((self) => ({
    setSelectedScorecardId(id: string) {
      self.selectedScorecardId = id
    },
  }))
  .views((self) => ({
    selectedFor(userId: string) {
      const { selectedScorecardId: id } = self
      return self.scorecards.find((card) => (id ? card.scorecardId === id : card.tolvaUserID === userId))
    },
  }))

export interface PGAScoreboard extends Instance<typeof PGAScoreboardModel> {}

export const PGARoundDetailsModel = types.model('PGARoundDetails', {
  scoreboard: types.optional(types.maybeNull(PGAScoreboardModel), {}),
  roundStats: types.optional(types.maybeNull(PGARoundStatsModel), {}),
})

/** A user's rounds. */
export const PGARoundHistoryModel = types
  .model('PGARoundHistory', {
    user_id: types.identifier,
    highlightsTitle: safeString(),
    highlights: types.array(MiniStatCardModel),
    history: types.array(MatchHistoryRowUIModel),
    filters: types.optional(OfferedFiltersModel, {}),
    pagination: types.optional(PaginationInfoModel, { limit: 20 }),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    fetchRoundHistory: flow(function* ({ refresh = true, filters = {} }: FilteredLoading = {}) {
      const { pagination, user_id } = self
      return yield* loadFilteredPage(pagination, {
        refresh,
        filters,
        load: (page) => callApi(self, (api) => api.fetchPGARoundHistory({ user_id, ...page, filters })),
        show({ data }, put) {
          self.highlightsTitle = data.highlightsTitle ?? ''
          replaceItems(self.highlights, data.highlights ?? [])
          if (isValid(OfferedFiltersModel, data.filters ?? {})) self.filters = data.filters ?? {}
          put(self.history, data.history ?? [])
        },
      })
    }),
  }))

export interface PGARoundHistory extends Instance<typeof PGARoundHistoryModel> {}
