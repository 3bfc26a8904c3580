import type { Cases } from '../testing/cases'
import type { serverDrivenUI } from './server-driven-ui'

export const serverDrivenUICases: Cases<typeof serverDrivenUI> = {
  getServerDrivenUIScreen: {
    args: ['/server-driven-ui/games/g/u/match-details/m'],
    asks: 'GET /server-driven-ui/games/g/u/match-details/m',
    gives: 'data',
  },
  fetchServerDrivenMatchHistoryHighlights: {
    args: ['g', 'u'],
    asks: 'GET /server-driven-ui/g/u/match-history-highlights?game_id=g&user_id=u',
    gives: 'data',
  },
  fetchServerDrivenMatchHistoryRows: [
    {
      args: ['g', 'u'],
      asks: 'GET /server-driven-ui/g/u/match-history?limit=20&offset=0&filters=%7B%7D',
      gives: 'data',
    },
    {
      args: ['g', 'u', { offset: 20, filters: { map: [1, 2] } }],
      asks: `GET /server-driven-ui/g/u/match-history?limit=20&offset=20&filters=${encodeURIComponent('{"map":[1,2]}')}`,
      gives: 'data',
    },
  ],
  fetchServerDrivenMatchDetailsPost: {
    args: ['gameId', 'userId', 'matchStatsId'],
    asks: 'GET /server-driven-ui/games/gameId/userId/match-details-post/matchStatsId',
    gives: 'data',
  },
}
