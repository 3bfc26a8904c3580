import type { Api } from 'app/api/api'
import type { Result } from 'app/api/result'
import { compareStructural } from 'mobx'
import { cast, flow, getSnapshot, type SnapshotOut } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, invalidate, okIfMade, orSignOut, type Stale } from '../helpers/call-api'
import { isValid, onlyValid } from '../helpers/lists'
import { LFGPreferencesModel } from '../records/lfg-preferences'
import type { Game } from './game'
import type { GameCatalogue } from './game-catalogue'

/** Statuses of a search in which the member has chosen roles, and which may have continued since. */
const HAVE_CHOSEN: unknown[] = ['waiting-lobby-roles', 'pending', 'accept-pending']

/** The user's matchmaking preferences: the saved values, and a draft that screens edit. */
export const preferenceActions = (self: GameCatalogue) => {
  /** The match type that the lobby's leader has chosen, until the preferences have loaded with it. */
  let givenType: string | undefined

  const selectOnly = (matchType?: string) => {
    if (!matchType) return
    for (const preferences of [self.currentGamePreferences, self.draftGamePreferences])
      for (const [key, option] of preferences?.matchTypes ?? []) option.value = key === matchType
  }

  const fetchGamePreferences = flow(function* (gameId: string, matchType = givenType): Flow {
    self.hasPreferencesError = false
    const load = (api: Api) => api.getMatchupPreferencesForGame(gameId)
    const result = yield* orSignOut(
      self,
      callApiLatest(self, 'preferences', load, () => self.currentGame?.id),
    )
    if (result.kind === 'stale') return
    const preferences = result.kind === 'ok' && result.game_preferences
    self.hasPreferencesError = !preferences || !isValid(LFGPreferencesModel, preferences)
    if (!preferences || self.hasPreferencesError) return
    // Keeps what the user changed while the preferences were loading.
    const { currentGamePreferences: saved, draftGamePreferences: draft } = self
    const isEdited = saved && draft && !compareStructural(getSnapshot(saved), getSnapshot(draft))
    self.currentGamePreferences = cast(preferences)
    if (!isEdited) self.draftGamePreferences = cast(preferences)
    selectOnly(matchType ?? givenType)
    if (matchType) givenType = undefined
  })

  /** Unless another game has been chosen since. */
  const keepSaved = (gameId: string | undefined, saved?: SnapshotOut<typeof LFGPreferencesModel>) => {
    if (self.currentGame?.id !== gameId) return
    invalidate(self, 'preferences') // a pending response would bring the old ones back
    givenType = undefined
    self.currentGamePreferences = cast(saved)
    self.draftGamePreferences ??= cast(saved) // missing if that response was the first one
  }

  /** Selects a platform on which the user plays the current game. Does nothing until their games are known. */
  const choosePlatform = () => {
    const { currentGame, currentGamePlatform } = self
    const played = currentGame && self.userGames.find(({ game_id }) => game_id?.id === currentGame.id)
    const platforms = played?.platforms.map(({ platform }) => platform) ?? []
    // The previous game's platform would be wrong here.
    if (platforms[0] && !platforms.includes(currentGamePlatform)) self.currentGamePlatform = platforms[0]
  }

  return {
    choosePlatform,
    fetchGamePreferences,

    setCurrentGame(gameId: string, matchType?: string) {
      if (!gameId) return
      if (gameId !== self.currentGame?.id) {
        // Otherwise the previous game's preferences would be shown here, and saved for this game.
        self.currentGamePreferences = undefined
        self.draftGamePreferences = undefined
      }
      selectOnly(matchType) // known preferences stay if the request fails
      self.currentGame = gameId as unknown as Game // a reference accepts an id too
      choosePlatform()
      givenType = matchType
      void fetchGamePreferences(gameId)
    },

    discardDraftGamePreferences() {
      self.draftGamePreferences = cast(self.currentGamePreferences && getSnapshot(self.currentGamePreferences))
    },
    saveDraftGamePreferences: flow(function* (): Flow<Result | Stale | undefined> {
      const { currentGame } = self
      const draft = self.draftGamePreferences && getSnapshot(self.draftGamePreferences)
      if (!currentGame || !draft) return
      const { id } = currentGame
      const result = yield* orSignOut(
        self,
        callApi(self, (api) => api.saveMatchupPreferencesForGame(id, draft)),
      )
      if (result.kind === 'ok') keepSaved(id, draft)
      return result
    }),
    /** For members of a lobby whose leader starts matchmaking. */
    saveMemberGamePreferences: flow(function* (eventId: string): Flow<Result | Stale | undefined> {
      const { currentGame, draftGamePreferences } = self
      if (!draftGamePreferences) return
      const id = currentGame?.id
      const draft = getSnapshot(draftGamePreferences)
      const { selectedRoleKeys: roles, selectedCharacterKeys: characters, selectedMapKeys: maps } = draftGamePreferences
      const { api } = self.environment
      const choosing = callApi(self, () => api.saveMemberGamePreferences(eventId, { roles, characters, maps }))
      const result = yield* okIfMade(self, choosing, async () => {
        const search = await api.getLFGEvent(eventId)
        return search.kind === 'ok' && HAVE_CHOSEN.includes(search.lfgEvent.status)
      })
      if (result.kind === 'ok') keepSaved(id, draft)
      return result
    }),

    /** For the lobby's games. */
    fetchPreferencesForEachGame: flow(function* (): Flow {
      const gameIds = [...self.rootStore.lobbyStore.lobbyGames]
      const answer = yield* callApiLatest(self, 'all preferences', async (api) => ({
        kind: 'ok' as const,
        results: await Promise.all(gameIds.map((id) => api.getMatchupPreferencesForGame(id))),
      }))
      if (answer.kind !== 'ok') return
      const all = answer.results.flatMap((result) => (result.kind === 'ok' ? [result.game_preferences] : []))
      self.allGamesPreferences = cast(onlyValid(LFGPreferencesModel, all))
    }),
  }
}
