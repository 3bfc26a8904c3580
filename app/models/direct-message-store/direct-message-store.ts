import type { DMContext, DMContextType } from 'app/api/records/direct-messages'
import { isNotFound, type Result } from 'app/api/result'
import { applySnapshot, flow, type Instance, toGenerator, types } from 'mobx-state-tree'
import type { Friend } from '../friends-store/friend'
import {
  askedAt,
  callApi,
  callApiLatest,
  type Flow,
  invalidate,
  okIfGone,
  type Stale,
  trackLatest,
} from '../helpers/call-api'
import { filledNumber } from '../helpers/fields'
import { isValid, onlyValid } from '../helpers/lists'
import { patchRecord } from '../helpers/patch-record'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { type DirectMessageContext, DirectMessageContextModel } from './direct-message-context'
import { outboxActions } from './outbox-actions'
import { outgoingQueue } from './outgoing-queue'
import { restoreUnsent, SavedMessagesModel, saveUnsent } from './saved-messages'
import { shareActions } from './share-actions'
import { draftActions, unsentMessages } from './unsent-messages'

const DirectMessageUnreadCountModel = types.model('DirectMessageUnreadCount', {
  /** Conversations with something unread in them, lobbies aside. */
  unreadContextCount: filledNumber(),
  unreadMessageCount: filledNumber(),
})

export type ShareTarget = { type: 'dm-context'; data: DirectMessageContext } | { type: 'friend'; data: Friend }

const newestFirst = (one: DirectMessageContext, other: DirectMessageContext) => other.newest.time - one.newest.time

const DirectMessageListModel = types
  .model('DirectMessageStore', {
    dmContexts: types.map(DirectMessageContextModel),
    unreadCount: types.optional(DirectMessageUnreadCountModel, {}),
    /** Saved by the previous run of the app, until `afterCreate` restores it. */
    unsent: types.maybe(SavedMessagesModel),
  })
  .volatile(unsentMessages)
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getContext: (id: string | null | undefined): DirectMessageContext | null => self.dmContexts.get(id ?? '') ?? null,
    hasUnsent: (id: string): boolean =>
      self.drafts.has(id) || self.outgoing.some(({ place, state }) => place === id && state !== 'sent'),
    isHeldUp: outgoingQueue(self).isHeldUp,
    get snapshotForStorage(): Record<string, unknown> {
      return { unsent: saveUnsent(self) }
    },
  }))
  .views((self) => ({
    orderedContexts({
      excludeContextTypes = [],
    }: {
      excludeContextTypes?: DMContextType[]
    } = {}): DirectMessageContext[] {
      const excluded: (string | null)[] = excludeContextTypes
      return (
        [...self.dmContexts.values()]
          // An empty chat is listed only while it has unsent messages.
          .filter((one) => one.newest.text || self.hasUnsent(one.id))
          .filter((one) => !one.isPendingUserAccept && !excluded.includes(one.context))
          .sort(newestFirst)
      )
    },
    /** Message requests that the user has yet to answer. */
    get orderedPendingContexts(): DirectMessageContext[] {
      return [...self.dmContexts.values()].filter((one) => one.isPendingUserAccept).sort(newestFirst)
    },
    /** The conversation of exactly these users. The ids include the signed-in user's. */
    getContextForUsers(userIds: string[]): DirectMessageContext | undefined {
      const wanted = [...userIds].sort().join()
      return [...self.dmContexts.values()].find(
        ({ context, users }) => context === 'users' && [...users.keys()].map(String).sort().join() === wanted,
      )
    },
  }))
  .views((self) => ({
    get pendingDMContextCount(): number {
      return self.orderedPendingContexts.length
    },
    /** Conversations first, then friends who share no two-person chat with the user. */
    get dmContextsAndFriends(): ShareTarget[] {
      const contexts = self.orderedContexts()
      const reached = new Set(
        contexts
          .filter(({ users }) => users.size === 2)
          .flatMap(({ otherUsers }) => otherUsers.map((one) => one.user_id)),
      )
      const friends = [...self.rootStore.friendsStore.friends.values()].filter(({ id }) => !reached.has(id))
      return [
        ...contexts.map((data) => ({ type: 'dm-context' as const, data })),
        ...friends.map((data) => ({ type: 'friend' as const, data })),
      ]
    },
  }))
  .actions(draftActions)
  .actions((self) => ({
    afterCreate() {
      if (self.unsent) restoreUnsent(self, self.unsent)
      self.unsent = undefined
    },
  }))
  .actions((self) => {
    const merge = (contexts: DMContext[]) => {
      const records = contexts.map(({ users, ...context }) => ({
        ...context,
        users: Object.fromEntries(users.map((user) => [user.user_id, user])),
      }))
      for (const record of onlyValid(DirectMessageContextModel, records)) {
        const known = self.dmContexts.get(record.id)
        if (known) {
          patchRecord(known, record)
          known.hasEnded = false
        } else {
          self.dmContexts.put(record)
          const userIds = Object.keys(record.users).filter((id) => id !== self.rootStore.userStore.id)
          const isAdminSupport = !!record.is_admin_support
          if (record.context === 'users') self.adoptUnsent({ userIds, isAdminSupport }, record.id)
        }
      }
    }
    /** For a conversation that has ended, e.g. by a block. A direct chat stays while it has unsent messages. */
    const forgetEnded = (id: string) => {
      const context = self.getContext(id)
      if (context?.context === 'users' && self.hasUnsent(id)) context.hasEnded = true
      else self.dmContexts.delete(id)
    }
    const loadContext = flow(function* (id: string): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, id, (api) => api.getDMContext(id))
      if (result.kind === 'ok') merge([result.dmContext])
      else if (isNotFound(result)) forgetEnded(id)
      return result
    })
    const loadUnlisted = flow(function* (id: string): Flow {
      const { kind } = yield* toGenerator(loadContext(id))
      // Still marked as a request but no longer listed as one: it was declined on another device.
      if (kind === 'ok' && self.dmContexts.get(id)?.isPendingUserAccept) self.dmContexts.delete(id)
    })
    return {
      _loadContext: loadContext,
      _loadContexts: flow(function* (pending: boolean): Flow<Result | Stale> {
        const known = [...self.dmContexts.keys()].map(String)
        const result = yield* callApiLatest(self, `pending ${pending}`, (api) => api.getAllDMContexts({ pending }))
        if (result.kind !== 'ok') return result
        // By the time the list arrives, some conversations may have been reloaded on their own, or declined.
        merge(result.dmContexts.filter(({ id }) => trackLatest(self, id, askedAt(result))()))
        // A conversation missing from the list may have ended, e.g. by a block: ask the server about each.
        const listed = new Set(result.dmContexts.map(({ id }) => id))
        for (const id of known)
          if (!listed.has(id) && self.dmContexts.get(id)?.isPendingUserAccept === pending) void loadUnlisted(id)
        return result
      }),
      _loadUnreadCount: flow(function* (): Flow<Result | Stale> {
        const result = yield* callApiLatest(self, 'unread count', (api) =>
          api.getAllDMUnreadCount({ excludeContextTypes: ['lobbies'] }),
        )
        if (result.kind !== 'ok' || !isValid(DirectMessageUnreadCountModel, result.data)) return result
        applySnapshot(self.unreadCount, result.data)
        self.rootStore.notificationsStore.updateAppIconBadge('chats')
        return result
      }),
      forgetEnded,
      removeContext(id: string) {
        self.dmContexts.delete(id)
      },
    }
  })
  .actions((self) => ({
    /** Loads a conversation, or removes it if it has ended. */
    getDMContext: (id: string) => loadUntilAnswered(self, id, () => self._loadContext(id)),
    getAllDMContexts: () => loadUntilAnswered(self, 'chats', () => self._loadContexts(false)),
    getPendingDMContexts: () => loadUntilAnswered(self, 'requests', () => self._loadContexts(true)),
    getAllUnreadMessageCount: () => loadUntilAnswered(self, 'unread count', self._loadUnreadCount),
  }))

export interface DirectMessageList extends Instance<typeof DirectMessageListModel> {}

/** Every conversation of the signed-in user that the app has seen. */
export const DirectMessageStoreModel = DirectMessageListModel.actions((self) => ({
  createDMContext: flow(function* (userIds: string[], is_admin_support = false): Flow<Result<{ id: string }> | Stale> {
    const result = yield* callApi(self, (api) => api.createDMContext(userIds, { is_admin_support }))
    if (result.kind !== 'ok') return result
    const { id } = result.dmContext
    yield self.getDMContext(id)
    return { kind: 'ok', id }
  }),
  /** Returns once the join has started. */
  joinDM: flow(function* (id: string): Flow {
    if (!self.getContext(id)) yield self.getDMContext(id)
    void self.getContext(id)?.joinDM()
  }),
  leaveDM: flow(function* (id: string): Flow {
    const context = self.getContext(id)
    if (context) yield context.leaveDM()
  }),
  acceptPendingDM: flow(function* (id: string): Flow<Result | Stale> {
    const result = yield* callApi(self, (api) => api.acceptPendingDM(id))
    if (result.kind !== 'stale') void self.getDMContext(id)
    return result
  }),
  declinePendingDM: flow(function* (id: string): Flow<Result | Stale> {
    const context = self.getContext(id)
    if (context) yield context.pauseStreams()
    const result = yield* okIfGone(callApi(self, (api) => api.declinePendingDM(id)))
    if (result.kind === 'ok') {
      invalidate(self, id) // pending responses would bring it back
      self.removeContext(id)
    } else void self.getContext(id)?.resumeStreams()
    return result
  }),
  /** Reloads what a push message about the conversation makes stale. */
  onDMNotification: flow(function* (id: string): Flow {
    void self.getAllUnreadMessageCount()
    yield self.getDMContext(id)
    void self.getContext(id)?.getUnreadMessagesData()
  }),

  /** Loads what the inbox and the unread badges show. */
  loadInbox: flow(function* (): Flow {
    void self.getAllUnreadMessageCount()
    yield self.getAllDMContexts()
    yield self.getPendingDMContexts()
  }),
  closeStreams() {
    for (const context of self.dmContexts.values()) void context.pauseStreams()
  },
  clearUserData() {
    self.clearUnsent()
    applySnapshot(self, {})
  },
}))
  .actions(shareActions)
  .actions(outboxActions)
  .actions((self) => ({
    loadForUser: () => self.loadInbox(),
  }))

export interface DirectMessageStore extends Instance<typeof DirectMessageStoreModel> {}
