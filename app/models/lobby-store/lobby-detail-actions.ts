import type { Api } from 'app/api/api'
import type { Result } from 'app/api/result'
import { cast, flow } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { replaceById } from '../helpers/replace-by-id'
import type { LobbyState } from './lobby-state'
import { notAmong } from './not-among'

/**
 * What belongs to the lobby beside its members. An answer is too late when the user has left that lobby, or when a
 * later question has been answered already: several people may act at once.
 */
export const lobbyDetailActions = (self: LobbyState) => {
  let asked = 0
  const answered: Record<string, number> = {}
  function* askHere<R extends Result>(what: string, call: (api: Api) => Promise<R>): Flow<R | Stale> {
    const turn = ++asked
    const lobbyId = self.lobby?.id
    const result = yield* ask(self, call)
    if (self.lobby?.id !== lobbyId || turn < (answered[what] ?? 0)) return { kind: 'stale' }
    if (result.kind === 'ok') answered[what] = turn
    return result
  }

  const getUsersInVoice = flow(function* (): Flow {
    const { dmContextId } = self
    if (!dmContextId) return
    const result = yield* askHere('voice', (api) => api.getUsersInVoiceForDMContext(dmContextId))
    if (result.kind === 'ok') replaceById(self.voiceUsers, result.users, 'user_id')
  })

  return {
    getUsersInVoice,

    getLobbyDmContextId: flow(function* (): Flow {
      const { lobby } = self
      if (!lobby) return
      const result = yield* askHere('conversation', (api) => api.getLobbyDmContext(lobby.id))
      if (result.kind === 'ok') self.dmContextId = result.dmContextId
      yield getUsersInVoice()
    }),

    fetchLobbyRequests: flow(function* (): Flow {
      const result = yield* askHere('requests', (api) => api.fetchLobbyRequests())
      if (result.kind !== 'ok') return
      self.lobbyRequests = cast(result.lobbyRequests)
      self.tempLobbyRequests.replace(self.tempLobbyRequests.filter(notAmong(result.lobbyRequests)))
    }),

    fetchLobbyGames: flow(function* (): Flow {
      const result = yield* askHere('games', (api) => api.fetchLobbyGames())
      if (result.kind !== 'ok') return
      self.lobbyGames = cast(result.games)
      void self.rootStore.gameStore.fetchPreferencesForEachGame()
    }),

    fetchLobbyMatchHistory: flow(function* (): Flow {
      const result = yield* askHere('history', (api) => api.fetchLobbyMatchHistory())
      if (result.kind === 'ok' && self.lobby) self.lobby.matchHistory = cast(result.matchHistory)
    }),
  }
}
