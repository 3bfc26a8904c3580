import type { LFGEventRecord } from 'app/api/records/lfg'
import { isNotFound, type Result } from 'app/api/result'
import { clamp } from 'app/utils/numbers'
import { wait } from 'app/utils/wait'
import { applySnapshot, cast, flow, getSnapshot, type Instance, toGenerator, types } from 'mobx-state-tree'
import {
  callApi,
  callApiLatest,
  type Flow,
  invalidate,
  okIfGone,
  okIfMade,
  type Stale,
  trackLatest,
} from '../helpers/call-api'
import { safeBoolean, safeNumber } from '../helpers/fields'
import { isValid } from '../helpers/lists'
import { loadUntilAnswered } from '../helpers/retry'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { LFGEventModel } from '../records/lfg-event'

const UnlockLFGProgressModel = types.model('UnlockLFGProgress', {
  showLfg: safeBoolean(),
  unlockLfgProgress: safeNumber(),
})

const FOUND = ['accept-pending', 'accepted-waiting']
/** The user has accepted the group that was found. */
const ACCEPTED = ['accepted-waiting', 'accepted']
const CANCELLED_STATUSES = ['afk', 'afk-lobby', 'cancelled']
/** Statuses without a search sheet. While a lobby's members choose their roles, the search has a page of its own. */
const WITHOUT_SHEET = ['accepted', 'waiting-lobby-roles', 'pending-role']

/** What happened to the user's search: a member of the lobby cancelled it, it just ended, or its group fell apart. */
export type SearchNews = 'cancelled' | 'ended' | 'requeued'

/** Delay between closing the search's sheet and opening the lobby's, in milliseconds. */
const SHEET_CHANGE = 300

/** The result, for the screen's `showFailure`. Undefined if no request was needed. */
type Answer = Flow<Result | Stale | undefined>

/** The user's search for people to play with. The server does the matching. */
export const LFGStoreModel = types
  .model('LFGStore', {
    currentLFGEvent: types.maybe(LFGEventModel),
    unlockLfgProgress: types.maybe(UnlockLFGProgressModel),
    /** The search whose lobby has been opened, and that lobby. */
    enteredFor: types.maybe(types.string),
    enteredLobby: types.maybe(types.string),
  })
  .volatile(() => ({
    /** A new object each time, so that repeated news is noticed. */
    news: undefined as { kind: SearchNews } | undefined,
    /** Start of the search's current state, by the device's clock. */
    searchingSince: undefined as Date | undefined,
    /** When the current group was found, by the device's clock. Its later changes don't extend `SECONDS_TO_ACCEPT`. */
    foundAt: undefined as Date | undefined,
    /** When the search was last read, by the device's clock. */
    readAt: 0,
    /** Whether the search is a bar over the pages, not a sheet. */
    minimized: false,
    /** Number of visible pages with their newest rows and an input field at the bottom: the bar must not cover it. */
    pagesWithField: 0,
    /** The user is ending the search. */
    cancelling: false,
    /** When the user was last asked to join their lobby's search. */
    invitedAt: 0,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isGroupFound() {
      return FOUND.includes(self.currentLFGEvent?.status ?? '')
    },
    /** Whether the user's lobby was formed by a search: its members can be added as friends in the game. */
    get hasMetNewPeople(): boolean {
      const { lobby } = self.rootStore.lobbyStore
      const isSameLobby = !self.enteredLobby || self.enteredLobby === lobby?.id
      return self.currentLFGEvent?.status === 'accepted' && isSameLobby
    },
    /** Keeps the in-game names of the people just met while the lobby lasts: the server no longer lists them. */
    get snapshotForStorage(): Record<string, unknown> {
      const { currentLFGEvent, enteredFor, enteredLobby } = self
      const { isLobbyKnown, lobby } = self.rootStore.lobbyStore
      const isLeft = isLobbyKnown && lobby?.id !== enteredLobby
      if (currentLFGEvent?.status !== 'accepted' || !enteredLobby || isLeft) return {}
      return { currentLFGEvent: getSnapshot(currentLFGEvent), enteredFor, enteredLobby }
    },
    get isCancelled() {
      return CANCELLED_STATUSES.includes(self.currentLFGEvent?.status ?? '')
    },
    /** Whether the search is shown over the pages, as a sheet or as a bar. */
    get isOverPages(): boolean {
      const { id, status = '' } = self.currentLFGEvent ?? {}
      return Boolean(id) && ![...CANCELLED_STATUSES, ...WITHOUT_SHEET].includes(status ?? '')
    },
    get unlockProgress() {
      return self.unlockLfgProgress?.unlockLfgProgress ?? 0
    },
    get showLfg() {
      return self.unlockLfgProgress?.showLfg ?? false
    },
    /** Placeholder for members without a picture, and for those still to be found. */
    get gamePlaceholderUri(): string | undefined {
      return self.currentLFGEvent?.game_id?.img_src
    },
    get getMatchTypeText(): string {
      const { matchup, game_preferences } = self.currentLFGEvent ?? {}
      const { matchTypes = [] } = matchup?.preferences ?? game_preferences ?? {}
      const options = self.rootStore.gameStore.currentGamePreferences?.matchTypes
      return matchTypes.map((key) => options?.get(key)?.label ?? '').join(' - ')
    },
  }))
  .actions((self) => setters(self, 'invitedAt', 'pagesWithField'))
  .actions((self) => ({
    /** The sheet also closes when the search has ended: that leaves no bar. */
    setMinimized(isMinimized: boolean) {
      self.minimized = isMinimized && self.isOverPages
    },
    /**
     * Reports that a lobby member cancelled the search, or else that it just ended: the user is alone, missed the time
     * to accept, or searched alone and has joined a lobby since. A lobby's search has a matchup from its start.
     */
    reportEnd() {
      const { currentLFGEvent: search } = self
      const isByOthers = self.rootStore.lobbyStore.lobby && search?.status !== 'afk' && (!search || search.matchup)
      self.news = { kind: isByOthers ? 'cancelled' : 'ended' }
    },
  }))
  .actions((self) => {
    /** Converts a server timestamp to the device's clock, limited to the time between the last read and now. */
    const toOwnTime = (date: Date) => new Date(clamp(self.environment.api.toDeviceTime(date), self.readAt, Date.now()))

    const show = (event: LFGEventRecord, isCreated: boolean) => {
      if (!isValid(LFGEventModel, event)) return
      const { gameStore } = self.rootStore
      const { isCancelled, isGroupFound } = self
      const isNew = event.id !== self.currentLFGEvent?.id
      const changedAt = self.currentLFGEvent?.updated_at?.getTime()
      if (isNew) self.readAt = isCreated ? Date.now() : 0
      self.currentLFGEvent = cast(event)
      if (self.isCancelled && !isCancelled) self.reportEnd()
      if (isGroupFound && event.status === 'pending') self.news = { kind: 'requeued' }
      const { matchup, updated_at } = self.currentLFGEvent ?? {}
      if (isNew || updated_at?.getTime() !== changedAt)
        self.searchingSince = updated_at ? toOwnTime(updated_at) : undefined
      if (!self.isGroupFound) self.foundAt = undefined
      else if (!isGroupFound || isNew) self.foundAt = toOwnTime(matchup?.updated_at ?? updated_at ?? new Date())
      self.readAt = Date.now()
      // The game's preferences contain the labels of match types and roles, and the team size.
      if (isNew && event.game_id !== gameStore.currentGame?.id)
        gameStore.setCurrentGame(event.game_id, event.game_preferences?.matchTypes?.[0])
    }

    return {
      /** Only "not found" ends a search. After any other failure, the next read decides. */
      showRead(isNewest: () => boolean, result: Result<{ lfgEvent: LFGEventRecord }> | Stale, isCreated = false) {
        if (result.kind !== 'ok' && !isNotFound(result)) return
        if (!isNewest()) return
        if (result.kind === 'ok') show(result.lfgEvent, isCreated)
        else self.currentLFGEvent = undefined
      },
    }
  })
  .actions((self) => ({
    _loadLFGEvent: flow(function* (id: string): Flow<Result | Stale> {
      const isNewest = trackLatest(self, 'search')
      const result = yield* callApi(self, (api) => api.getLFGEvent(id))
      self.showRead(isNewest, result)
      return result
    }),
  }))
  .actions((self) => ({
    refreshCurrentLFGEvent: flow(function* (): Answer {
      const { cancelling, currentLFGEvent } = self
      if (!currentLFGEvent || cancelling) return
      const { id, status } = currentLFGEvent
      const result = yield* toGenerator(self._loadLFGEvent(id))
      if (result.kind === 'not-found' && !self.currentLFGEvent && status !== 'accepted') self.reportEnd()
      return result
    }),
    getUnlockLFGProgress: flow(function* (): Flow {
      const result = yield* callApiLatest(self, 'progress', (api) => api.getUnlockLFGProgress())
      if (result.kind === 'ok' && isValid(UnlockLFGProgressModel, result.data))
        self.unlockLfgProgress = cast(result.data)
    }),
  }))
  .actions((self) => ({
    _loadCurrentLFGEvent: flow(function* (): Flow<Result | Stale> {
      const isNewest = trackLatest(self, 'search')
      const result = yield* callApi(self, (api) => api.getPendingLFGEventForUser())
      const isAccepted = self.currentLFGEvent?.status === 'accepted'
      const hasEnded = isNotFound(result) && self.currentLFGEvent && !isAccepted && !self.isCancelled
      if (hasEnded && !self.cancelling)
        yield self.refreshCurrentLFGEvent() // shows how it ended
      else if (result.kind === 'ok' || !isAccepted) self.showRead(isNewest, result)
      return result
    }),
  }))
  .actions((self) => ({
    /** Keeps an accepted search when the server no longer lists it. */
    getCurrentLFGEvent: (): Promise<Result | Stale> => loadUntilAnswered(self, 'search', self._loadCurrentLFGEvent),
  }))
  .actions((self) => ({
    /** Searches with the game store's current game, platform and saved preferences. */
    createLFGEvent: flow(function* (): Answer {
      const { currentGame, currentGamePlatform, currentGamePreferenceChoices } = self.rootStore.gameStore
      if (!currentGame || !currentGamePlatform) return
      const [gameId, platformId] = [currentGame.id, currentGamePlatform.id]
      const result = yield* callApi(self, (api) => api.createLFGEvent(gameId, platformId, currentGamePreferenceChoices))
      // Pending reads may have found none.
      if (result.kind === 'ok') self.showRead(trackLatest(self, 'search'), result, true)
      if (result.kind === 'ok' || result.kind === 'stale') return result
      // The response may have been lost, or another device is searching already.
      const running = yield* toGenerator(self._loadCurrentLFGEvent())
      return running.kind === 'ok' ? running : result
    }),
    acceptCurrentLFGEvent: flow(function* (): Answer {
      const { currentLFGEvent } = self
      if (!currentLFGEvent) return
      const { id } = currentLFGEvent
      const accepting = callApi(self, (api) => api.acceptLFGEvent(id))
      const result = yield* okIfMade(self, accepting, async () => {
        await self.refreshCurrentLFGEvent()
        return ACCEPTED.includes(self.currentLFGEvent?.status ?? '')
      })
      if (result.kind === 'ok') yield self.refreshCurrentLFGEvent()
      return result
    }),
    /** For a lobby, ends the search of all members. */
    cancelCurrentLFGEvent: flow(function* (): Answer {
      const { currentLFGEvent } = self
      if (!currentLFGEvent) return
      const { id } = currentLFGEvent
      self.cancelling = true
      invalidate(self, 'search') // pending reads might report that somebody else ended it
      const result = yield* okIfGone(callApi(self, (api) => api.deleteLFGEvent(id)))
      if (result.kind !== 'stale') {
        // Members other than the leader also leave the lobby when they cancel.
        if (self.rootStore.lobbyStore.lobby) void self.rootStore.lobbyStore.getCurrentLobby()
        yield self.getCurrentLFGEvent()
      }
      self.cancelling = false
      return result
    }),
    /** The group is formed: opens its lobby, once. A push message and the next poll both report it. */
    enterLobby: flow(function* (): Flow {
      const { lobbyStore, userStore } = self.rootStore
      const { session } = userStore
      const id = self.currentLFGEvent?.id
      if (id && id === self.enteredFor) return
      self.enteredFor = id
      yield wait(SHEET_CHANGE)
      if (userStore.session !== session) return
      yield lobbyStore.openNewLobby()
      if (userStore.session === session) self.enteredLobby = lobbyStore.lobby?.id
    }),
    /** For a notification about a found group. It may have been pressed too late, or after another device accepted. */
    async showFoundGroup(id = ''): Promise<void> {
      const { status = 'accepted' } = self.currentLFGEvent ?? {}
      if (status !== 'accepted') return void (await self.refreshCurrentLFGEvent())
      if (!isNotFound(await self.getCurrentLFGEvent()) || self.currentLFGEvent) return
      const { lobbyStore } = self.rootStore
      await lobbyStore.getCurrentLobby()
      const isLeft = lobbyStore.isLobbyKnown && !lobbyStore.lobby
      if (isLeft || isNotFound(await self._loadLFGEvent(id))) self.reportEnd()
    },
    /** A group may have been found meanwhile. */
    async afterReturn(): Promise<void> {
      if (self.currentLFGEvent?.status !== 'accepted') await self.refreshCurrentLFGEvent()
    },
    loadForUser: (): Promise<void> => self.getUnlockLFGProgress(),
    clearUserData() {
      applySnapshot(self, {})
      self.news = undefined
    },
  }))

export interface LFGStore extends Instance<typeof LFGStoreModel> {}
