import type { Cases } from '../testing/cases'
import type { games } from './games'

export const gamesCases: Cases<typeof games> = {
  getGames: [
    {
      asks: 'GET /games',
      reply: [
        { id: 'a', name: 'A', img_src: 'i', platformIds: ['p'], rank: 1 },
        { id: 'b', name: 'B', img_src: 'i', platformIds: [], statsAuthUserFields: [] },
      ],
      gives: {
        games: [
          { id: 'a', name: 'A', img_src: 'i', platforms: ['p'] },
          { id: 'b', name: 'B', img_src: 'i', platforms: [], statsAuthUserFields: [] },
        ],
      },
    },
    { asks: 'GET /games', reply: {}, gives: { kind: 'bad-data' } },
  ],
  getPlatforms: { asks: 'GET /platforms', reply: ['p'], gives: 'platforms' },
  getPlatformsForGame: { args: ['gameId'], asks: 'GET /games/gameId/platforms', reply: ['p'], gives: 'platforms' },
  getGamesForUser: {
    asks: 'GET /user-games',
    reply: [
      { id: 'a', platform_id: 'pc', gamer_tag: '1' },
      { id: 'b', platform_id: 'ps', gamer_tag: '2' },
      { id: 'a', platform_id: 'xbox', gamer_tag: '3' },
    ],
    gives: {
      games: [
        {
          game_id: 'a',
          platforms: [
            { platform: 'pc', gamer_tag: '1' },
            { platform: 'xbox', gamer_tag: '3' },
          ],
        },
        { game_id: 'b', platforms: [{ platform: 'ps', gamer_tag: '2' }] },
      ],
    },
  },
  saveUserGames: {
    args: [[{ game_id: 'a', platforms: [] }]],
    asks: 'POST /user-games',
    sends: [{ game_id: 'a', platforms: [] }],
  },
  removeUserGame: { args: ['gameId', 'p&q'], asks: 'DELETE /user-platform-game?game_id=gameId&platform_id=p%26q' },
  getGameDefaultJoins: {
    args: ['gameId'],
    asks: 'GET /games/gameId/default-joins',
    reply: { events: [1], communities: [2], id: 1 },
    gives: { events: [1], communities: [2] },
  },
  getMatchupPreferencesForGame: { args: ['gameId'], asks: 'GET /game-preferences/gameId', gives: 'game_preferences' },
  saveMatchupPreferencesForGame: {
    args: ['gameId', { matchTypes: {} }],
    asks: 'POST /game-preferences/gameId',
    sends: { matchTypes: {} },
  },
}
