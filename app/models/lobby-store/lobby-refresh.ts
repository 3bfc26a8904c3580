import type { Api } from 'app/api/api'
import type { LobbyRecord } from 'app/api/records/lobbies'
import type { Result } from 'app/api/result'
import { latestOnly } from 'app/utils/latest-only'
import { promiseTimeout } from 'app/utils/promise-timeout'
import { when } from 'mobx'
import { applySnapshot, cast, flow } from 'mobx-state-tree'
import { callApiLatest, callApiOrSignOut, type Flow, trackLatest } from '../helpers/call-api'
import { isValid, onlyValid, replaceById, replaceItems } from '../helpers/lists'
import { retry } from '../helpers/retry'
import { UserMatchModel } from '../user-stats-store/match-records'
import { LobbyModel, LobbyUserModel, notAmong } from './lobby'
import type { LobbyState } from './lobby-state'

/** Timeout, so that a hanging request doesn't block the next refresh for long. */
const LONGEST_WAIT = 5000

/** One refresh at a time; calls during one are merged into the next. */
const oneAtATime = (refresh: () => Promise<unknown>) => {
  const run = latestOnly(() => promiseTimeout(refresh(), LONGEST_WAIT))
  return async (): Promise<void> => void (await run(undefined))
}

/**
 * Loads the lobby's details besides its members. A response is stale if the user has left that lobby, or if a later
 * request was answered first: several members may act at once.
 */
export const lobbyDetailActions = (self: LobbyState) => {
  const askHere = <R extends Result>(what: string, call: (api: Api) => Promise<R>) =>
    callApiLatest(self, what, call, () => self.lobby?.id)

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
      replaceItems(self.lobbyRequests, result.lobbyRequests)
      self.tempLobbyRequests.replace(self.tempLobbyRequests.filter(notAmong(self.lobbyRequests)))
    }),

    fetchLobbyGames: flow(function* (): Flow {
      const result = yield* askHere('games', (api) => api.fetchLobbyGames())
      if (result.kind !== 'ok') return
      replaceItems(self.lobbyGames, result.games)
      void self.rootStore.gameStore.fetchPreferencesForEachGame()
    }),

    fetchLobbyMatchHistory: flow(function* (): Flow {
      const result = yield* askHere('history', (api) => api.fetchLobbyMatchHistory())
      if (result.kind === 'ok' && self.lobby)
        self.lobby.matchHistory = cast(onlyValid(UserMatchModel, result.matchHistory))
    }),
  }
}

/** The lobby that the user is in. */
export const currentLobbyActions = (self: LobbyState & ReturnType<typeof lobbyDetailActions>) => {
  const refreshDetails = oneAtATime(() =>
    Promise.all([
      self.fetchLobbyMatchHistory(),
      self.fetchLobbyGames(),
      self.fetchLobbyRequests(),
      self.getLobbyDmContextId(),
    ]),
  )

  /** Clears the former lobby's data, except the flags for creating and opening a lobby. */
  const change = () => {
    self.leaveConversation()
    const { creatingLobby, shouldOpenLobby, slideToLobbyDetailsScreen } = self
    applySnapshot(self, { creatingLobby, shouldOpenLobby, slideToLobbyDetailsScreen, lobbyWidgetExpanded: true })
  }

  /** Shows the server's record. Returns false if it is invalid. */
  const showLobby = (record: LobbyRecord) => {
    const lobby = { ...record, lobbyUsers: onlyValid(LobbyUserModel, record.lobbyUsers) }
    if (!isValid(LobbyModel, lobby)) return false
    self.isLobbyKnown = true
    if (lobby.id !== self.lobby?.id) change()
    const matchHistory = self.lobby?.matchHistory?.slice()
    self.lobby = cast({ matchHistory, ...lobby })
    if (lobby.lead_user_id === self.rootStore.userStore.id) self.rootStore.voiceStore.endLeaderMutes()
    self.tempLobbyMembers.clear()
    self.tempLobbyRequests.replace(self.tempLobbyRequests.filter(notAmong(lobby.lobbyUsers)))
    return true
  }

  return {
    showLobby,

    readLobby: flow(function* (): Flow {
      const isNewest = trackLatest(self, 'lobby')
      const result = yield* callApiOrSignOut(self, (api) => api.getCurrentLobby())
      if (result.kind === 'stale' || !isNewest()) return
      if (result.kind === 'ok' && showLobby(result.lobby)) void refreshDetails()
      else if (result.kind !== 'not-found') self.isLobbyKnown = false
      else if (!self.creatingLobby) {
        self.isLobbyKnown = true
        self.forgetLobby()
      }
    }),
  }
}

export const refreshActions = (self: LobbyState & ReturnType<typeof currentLobbyActions>) => {
  const isSettled = () => self.isLobbyKnown || !self.rootStore.userStore.isLoggedIn
  const refresh = oneAtATime(async () => {
    await self.readLobby()
    if (!isSettled()) void retry(self, 'lobby', readAgain)
  })
  const readAgain = async () => {
    if (!isSettled()) await refresh()
    return isSettled()
  }

  return {
    /** Doesn't await the lobby's details. A failed request is retried in the background until it succeeds. */
    getCurrentLobby: refresh,
    /** For a user who has joined another lobby: waits until it has loaded, so that the former one doesn't open. */
    async openNewLobby(): Promise<void> {
      const { userStore } = self.rootStore
      const { session } = userStore
      await refresh()
      await when(isSettled)
      if (userStore.session === session) self.openLobbyFromStore()
    },
  }
}
