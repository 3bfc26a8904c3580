import type { CommunityRecord } from 'app/api/records/communities'
import type { EventRecord } from 'app/api/records/events'
import type { Game, GameRecord, PlatformRecord, UserGame, UserGameRow } from 'app/api/records/games'
import type { GamePreferencesRecord } from 'app/api/records/lfg'
import type { Http } from '../http'
import { path } from '../path'

const readGame = ({ id, name, img_src, platformIds, statsAuthUserFields }: GameRecord): Game => ({
  id,
  name,
  img_src,
  platforms: platformIds,
  ...(statsAuthUserFields && { statsAuthUserFields }),
})

function groupByGame(rows: UserGameRow[]) {
  const games = new Map<string, UserGame>()
  for (const { id, platform_id, gamer_tag } of rows) {
    const game = games.get(id) ?? { game_id: id, platforms: [] }
    game.platforms.push({ platform: platform_id, gamer_tag })
    games.set(id, game)
  }
  return [...games.values()]
}

const readPlatforms = (platforms: PlatformRecord[]) => ({ platforms })

export const games = ({ get, post, remove }: Http) => ({
  getGames: () => get('/games', (games: GameRecord[]) => ({ games: games.map(readGame) }), { expects: 'list' }),
  getPlatforms: () => get('/platforms', readPlatforms, { expects: 'list' }),
  getPlatformsForGame: (gameId: string) => get(path`/games/${gameId}/platforms`, readPlatforms, { expects: 'list' }),

  getGamesForUser: () =>
    get('/user-games', (rows: UserGameRow[]) => ({ games: groupByGame(rows) }), { expects: 'list' }),
  saveUserGames: (userGames: UserGame[]) => post('/user-games', userGames),
  removeUserGame: (gameId: string, platformId: string) =>
    remove(path`/user-platform-game?game_id=${gameId}&platform_id=${platformId}`),
  /** The official communities and events of a connected game. The user may not have joined all of them. */
  getGameDefaultJoins: (gameId: string) =>
    get(
      path`/games/${gameId}/default-joins`,
      ({ events, communities }: { events: EventRecord[]; communities: CommunityRecord[] }) => ({ events, communities }),
    ),

  getMatchupPreferencesForGame: (gameId: string) =>
    get(path`/game-preferences/${gameId}`, (game_preferences: GamePreferencesRecord) => ({ game_preferences }), {
      expects: 'record',
    }),
  saveMatchupPreferencesForGame: (gameId: string, preferences: GamePreferencesRecord) =>
    post(path`/game-preferences/${gameId}`, preferences),
})
