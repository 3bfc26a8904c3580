import type { Api } from 'app/api/api'
import type { Result } from 'app/api/result'
import { cast, flow } from 'mobx-state-tree'
import { ask, type Flow, type TooLate } from '../helpers/ask'
import { replaceById } from '../helpers/replace-by-id'
import type { LobbyState } from './lobby-state'
import { notAmong } from './not-among'

/** What belongs to the lobby beside its members. An answer about a lobby that the user has left is too late. */
export const surroundingsActions = (self: LobbyState) => {
  function* askHere<R extends Result>(call: (api: Api) => Promise<R>): Flow<R | TooLate> {
    const lobbyId = self.lobby?.id
    const result = yield* ask(self, call)
    return self.lobby?.id === lobbyId ? result : { kind: 'too-late' }
  }

  const getUsersInVoice = flow(function* (): Flow {
    const { dmContextId } = self
    if (!dmContextId) return
    const result = yield* ask(self, (api) => api.getUsersInVoiceForDMContext(dmContextId))
    if (result.kind === 'ok' && self.dmContextId === dmContextId) replaceById(self.voiceUsers, result.users, 'user_id')
  })

  return {
    getUsersInVoice,

    getLobbyDmContextId: flow(function* (): Flow {
      const { lobby } = self
      if (!lobby) return
      const result = yield* askHere((api) => api.getLobbyDmContext(lobby.id))
      if (result.kind === 'ok') self.dmContextId = result.dmContextId
      yield getUsersInVoice()
    }),

    fetchLobbyRequests: flow(function* (): Flow {
      const result = yield* askHere((api) => api.fetchLobbyRequests())
      if (result.kind !== 'ok') return
      self.lobbyRequests = cast(result.lobbyRequests)
      self.tempLobbyRequests.replace(self.tempLobbyRequests.filter(notAmong(result.lobbyRequests)))
    }),

    fetchLobbyGames: flow(function* (): Flow {
      const result = yield* askHere((api) => api.fetchLobbyGames())
      if (result.kind !== 'ok') return
      self.lobbyGames = cast(result.games)
      void self.rootStore.gameStore.fetchPreferencesForEachGame()
    }),

    fetchLobbyMatchHistory: flow(function* (): Flow {
      const result = yield* askHere((api) => api.fetchLobbyMatchHistory())
      if (result.kind === 'ok' && self.lobby) self.lobby.matchHistory = cast(result.matchHistory)
    }),
  }
}
