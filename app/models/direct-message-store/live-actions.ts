import type { DMRecord, DMUserRecord } from 'app/api/records/direct-messages'
import { isNotFound, isUnanswered, type Result } from 'app/api/result'
import { retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { cast, flow, getSnapshot, isAlive, toGenerator } from 'mobx-state-tree'
import { callApi, type Flow, invalidate, type Stale, trackLatest } from '../helpers/call-api'
import type { Conversation } from './direct-message-context'
import type { messageActions } from './message-actions'
import { type LiveMessage, oldestOf, openMessageStream, prepareMessageStream, removeActiveMark } from './message-stream'

type Self = Conversation & ReturnType<typeof messageActions>

export const presenceActions = (self: Self) => ({
  /**
   * Requests the conversation's paths in the live database, where the server then marks the user as active. Removes the
   * conversation if the user no longer has access.
   */
  askToJoin: flow(function* (userId: string): Flow<Result | Stale> {
    const result = yield* callApi(self, (api) => api.joinDM(self.id))
    if (isNotFound(result)) self.rootStore.directMessageStore.forgetEnded(self.id)
    if (result.kind !== 'ok') return result
    if (self.openWindows) self.dbPaths = cast(result.dbPaths)
    else removeActiveMark(result.dbPaths, userId).catch(recordError) // the user left while the request was pending
    return result
  }),
})

export const streamActions = (self: Self & ReturnType<typeof presenceActions>) => {
  const show = (messages: LiveMessage[]) =>
    self.addMessages(Object.fromEntries(messages.map((message) => [message.id, message as unknown as DMRecord])))
  /** Timestamp of the chat's very first message, once known. */
  let beginning: number | undefined

  return {
    setupDMDatabaseConnections: flow(function* (userId: string): Flow {
      const paths = self.dbPaths && getSnapshot(self.dbPaths)
      if (!paths) return
      const stream = openMessageStream(paths, userId, {
        onMessages: show,
        onActiveUsers: (users) => self.setActiveUsers(users as Record<string, DMUserRecord> | null),
        onMarkLost: () => void self.askToJoin(userId),
      })
      self.stream = stream
      const { outgoing, settle } = self.rootStore.directMessageStore
      // The server already has these, so they are on this page or an older one. Later ones arrive through `follow`.
      const sent = outgoing.filter(({ place, state }) => place === self.id && state === 'sent')
      const page = yield* toGenerator(stream.readPage())
      if (!page) return
      // No overlap means that messages are missing in between: start over from this page.
      if (!page.some(({ id }) => self.messages.has(id))) {
        self.messages.clear()
        self.loadMoreStartBeforeTimestamp = undefined
      }
      show(page)
      for (const { _id } of sent) settle(_id)
      self.loadMoreStartBeforeTimestamp ??= oldestOf(page)
      stream.follow(self.loadMoreStartBeforeTimestamp)
    }),

    loadMoreMessages: flow(function* (): Flow {
      const { stream, loadMoreStartBeforeTimestamp: newest } = self
      // The list asks again each time its loading indicator appears.
      if (!stream || newest === undefined || newest === beginning || self.isLoadingMore) return
      self.isLoadingMore = true
      const page = yield* toGenerator(stream.readPage(newest))
      if (!page) return
      self.isLoadingMore = false
      show(page)
      const oldest = oldestOf(page) ?? newest
      if (oldest === newest) {
        beginning = newest
        return
      }
      self.loadMoreStartBeforeTimestamp = oldest
      stream.follow(oldest, newest)
    }),
  }
}

/** All screens that show the conversation share one set of streams. */
export const windowActions = (self: Self & ReturnType<typeof presenceActions> & ReturnType<typeof streamActions>) => {
  /** The last leave's clean-up. A join waits for it: otherwise the clean-up would remove the new active mark. */
  let closing: Promise<void> | undefined

  const connect = flow(function* (): Flow {
    const { id: userId } = self.rootStore.userStore
    if (!userId) return // without an id, the path of the user's mark would be that of all marks
    invalidate(self, 'join')
    const isNewest = trackLatest(self, 'join')
    const isWanted = () => isAlive(self) && isNewest()
    self.joiningDM = true
    prepareMessageStream()
    if (closing) yield closing

    let isJoined = false
    const join = async () => {
      if (!isWanted()) return true
      const result = await self.askToJoin(userId)
      isJoined = result.kind === 'ok'
      return !isUnanswered(result)
    }
    if (!(yield* toGenerator(join()))) yield retryWithBackoff(join, () => !isWanted())
    if (isWanted() && isJoined)
      yield Promise.all([self.setupDMDatabaseConnections(userId), self.getUsersForDMContext()])
    if (isWanted()) self.joiningDM = false
  })

  const disconnect = () => {
    if (self.stream) closing = self.stream.close().catch(recordError)
    invalidate(self, 'join')
    Object.assign(self, { joiningDM: false, isLoadingMore: false, stream: undefined })
  }

  return {
    joinDM: flow(function* (): Flow {
      if (++self.openWindows === 1) yield connect()
    }),
    leaveDM: flow(function* (): Flow {
      self.openWindows = Math.max(0, self.openWindows - 1)
      if (self.openWindows) return
      disconnect()
      if (closing) yield closing
    }),
    /** Stops the streams while the chat stays open. */
    pauseStreams: flow(function* (): Flow {
      disconnect()
      if (closing) yield closing
    }),
    /** Restarts the streams if the chat is still open. */
    resumeStreams: flow(function* (): Flow {
      if (self.openWindows) yield connect()
    }),
    beforeDestroy(): void {
      disconnect()
      self.rootStore.directMessageStore.forgetUnsent(self.id)
    },
  }
}
