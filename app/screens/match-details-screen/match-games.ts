import type { MatchGame } from 'app/api/records/match-stats'
import type { Result } from 'app/api/result'
import type { TxKey } from 'app/i18n/translate'
import type { Stale } from 'app/models/helpers/call-api'
import type { UserStatsStore } from 'app/models/user-stats-store/user-stats-store'
import type { ComponentType } from 'react'
import type { MatchInfo } from './get-match-label'
import { LolMatchDetails } from './lol-match-details'
import { LolScoreboard } from './lol-scoreboard'
import { Timeline } from './timeline'
import { ValorantMatchDetails } from './valorant-match-details'
import { ValorantScoreboard } from './valorant-scoreboard'

type Load = (store: UserStatsStore, userId: string, matchId: string) => Promise<Result | Stale>

interface DetailsOfGame {
  loadScoreboard: Load
  loadTimeline?: Load
  getInfo(store: UserStatsStore, userId: string, matchId: string, isTimeline: boolean): MatchInfo
  /** The selected player's card, above the tabs. */
  Card: ComponentType
  tabs: { name: string; titleTx: TxKey; component: ComponentType }[]
}

export const matchGames: Record<MatchGame, DetailsOfGame> = {
  'valorant-id': {
    loadScoreboard: (store, userId, matchId) => store.fetchValorantMatchScoreboard(userId, matchId),
    loadTimeline: (store, userId, matchId) => store.fetchValorantMatchTimeline(userId, matchId),
    getInfo: (store, userId, matchId, isTimeline) =>
      store.shownFor(isTimeline ? 'valorantMatchTimeline' : 'valorantMatchScoreboard', userId, matchId)?.matchInfo,
    Card: ValorantMatchDetails,
    tabs: [
      { name: 'match.scoreboard', titleTx: 'matchDetails.scoreboard', component: ValorantScoreboard },
      { name: 'match.timeline', titleTx: 'matchDetails.timeline', component: Timeline },
    ],
  },
  'league-of-legends-id': {
    loadScoreboard: (store, userId, matchId) => store.fetchLolMatchScoreboard(userId, matchId),
    getInfo: (store, userId, matchId) => store.shownFor('lolMatchScoreboard', userId, matchId)?.matchInfo,
    Card: LolMatchDetails,
    tabs: [{ name: 'match.scoreboard', titleTx: 'matchDetails.scoreboard', component: LolScoreboard }],
  },
}
