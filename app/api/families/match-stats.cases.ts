import type { Cases } from '../testing/cases'
import type { matchStats } from './match-stats'

export const matchStatsCases: Cases<typeof matchStats> = {
  fetchUserStats: { args: ['userId'], asks: 'GET /user/userId/stats', gives: 'stats' },
  fetchStatsCardUI: { args: ['userId'], asks: 'GET /user/userId/stats-ui', gives: 'statsCards' },
  fetchValorantMatchHistory: {
    args: ['userId'],
    asks: 'GET /user/userId/stats/val/match-history',
    gives: 'matchHistory',
  },
  fetchValorantMatchHistorySummary: {
    args: ['userId'],
    asks: 'GET /user/userId/stats/val/match-history-summary',
    gives: 'matchHistorySummary',
  },
  fetchValorantMatchScoreboard: {
    args: ['userId', 'matchId'],
    asks: 'GET /user/userId/stats/val/match-scoreboard/matchId',
    gives: 'scoreboard',
  },
  fetchValorantMatchTimeline: {
    args: ['userId', 'matchId'],
    asks: 'GET /user/userId/stats/val/match-timeline/matchId',
    gives: 'timeline',
  },
  fetchLolMatchHistory: { args: ['userId'], asks: 'GET /user/userId/stats/lol/match-history', gives: 'matchHistory' },
  fetchLolMatchScoreboard: {
    args: ['userId', 'matchId'],
    asks: 'GET /user/userId/stats/lol/match-scoreboard/matchId',
    gives: 'scoreboard',
  },
  fetchPGARoundHistory: {
    args: [{ user_id: 'userId', filters: { course: ['a', 'b'], mode: [] } }],
    asks: 'GET /user/userId/stats/pga2k23/round-history?limit=20&offset=0&course=a,b',
    gives: 'data',
  },
  fetchPGARoundDetails: {
    args: ['userId', 'roundId'],
    asks: 'GET /user/userId/stats/pga2k23/round-details/roundId',
    gives: 'roundDetails',
  },
}
