import type { Result } from 'app/api/result'
import { setBadgeCount } from 'app/platform/notifications/badge-count'
import { clearNotifications } from 'app/platform/notifications/local-notifications'
import { latestOnly } from 'app/utils/latest-only'
import { wait } from 'app/utils/wait'
import { applySnapshot, flow, isAlive, toGenerator, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, okIfGone, orSignOut, type Stale } from '../helpers/call-api'
import { onlyValid, replaceById } from '../helpers/lists'
import { loadUntilAnswered } from '../helpers/retry'
import { declineRequest } from './decline-request'
import { MutingModel } from './muting'
import { type Notification, NotificationModel } from './notification'
import { GET_NOTIFICATION_LIMIT } from './notification-feed'
import { NotificationSettingsModel } from './notification-settings'
import { ViewedMarksModel } from './viewed-marks'

/** Pause between reloads during a burst of push messages, in milliseconds. */
const PAUSE = 500

type PushData = Record<string, string>

export const NotificationStoreModel = types
  .compose('NotificationsStore', MutingModel, ViewedMarksModel, NotificationSettingsModel)
  .props({
    /** Notifications pressed in the last few seconds: the system may report a press several times. */
    handledNotificationIds: types.array(types.string),
  })
  .volatile(() => ({
    /** A notification pressed before any page could be opened. */
    unhandledNotification: null as PushData | null,
    /** Ids of requests that the user has accepted. */
    acceptedIds: new Set<string>(),
    /** Requests that are being accepted, by the notification's id. */
    accepting: new Map<string, Promise<unknown>>(),
    /** Ids of requests that the user has just answered: the server may remove them before its response arrives. */
    beingAnswered: new Set<string>(),
  }))
  .actions((self) => ({
    /** Updates every copy: none may still offer what was already answered. */
    setOutcome(id: string, outcome: 'accepted' | 'deleted') {
      if (outcome === 'accepted') self.acceptedIds.add(id)
      for (const copy of self.allNotificationObjectsForIds(id)[id] ?? [])
        if (outcome === 'accepted') copy.setAccepted()
        else copy.setDeleted(true)
    },
  }))
  .actions((self) => ({
    setUnhandledNotification(data: PushData | null) {
      self.unhandledNotification = data
    },
    addHandledNotificationId: (id: string) => void self.handledNotificationIds.push(id),
    removeHandledNotificationId: (id: string) => void self.handledNotificationIds.remove(id),

    /** Removes answered requests. They keep their place until the user leaves the alerts or reloads them. */
    clearNotificationsWithActionTaken() {
      for (const [id, { actionTaken }] of [...self.actions]) if (actionTaken) self.actions.delete(id)
    },

    getNotificationsActions: flow(function* (): Flow<Result | Stale> {
      void self.getNotificationsUnreadCount()
      const result = yield* orSignOut(
        self,
        callApiLatest(self, 'requests', (api) => api.getNotificationsActions()),
      )
      if (result.kind !== 'ok') return result
      const answered = [...self.actions.values()].filter((one) => one.actionTaken || self.beingAnswered.has(one.id))
      const isOpen = ({ id }: { id: string }) => !answered.some((one) => one.id === id)
      const open = onlyValid(NotificationModel, result.notifications).filter(isOpen)
      self.actions.replace([...open, ...answered].map((one) => [one.id, one]))
      return result
    }),
    getNotificationsPinned: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'pinned', (api) => api.getNotificationsPinned())
      if (result.kind !== 'ok') return result
      replaceById(self.pinnedNotifications, result.notifications, 'id')
      for (const id of self.acceptedIds) self.pinnedNotifications.get(id)?.setAccepted()
      return result
    }),

    /**
     * Applies what another device has read or deleted since, and what the server has withdrawn. Skips older pages,
     * which hardly ever change.
     */
    refreshNewest: flow(function* (): Flow {
      const known = self.feeds.flatMap(({ notifications }) => notifications.slice())
      const result = yield* callApiLatest(self, 'newest', (api) =>
        api.getNotifications({ limit: GET_NOTIFICATION_LIMIT }),
      )
      if (result.kind !== 'ok' || !Array.isArray(result.notifications)) return
      const newest = onlyValid(NotificationModel, result.notifications)
      const read = newest.filter(({ viewed }) => viewed)
      for (const copies of Object.values(self.allNotificationObjectsForIds(read.map(({ id }) => id))))
        for (const copy of copies) copy.setViewed(1)

      const listed = new Set(newest.map(({ id }) => id))
      const isPageFull = result.notifications.length >= GET_NOTIFICATION_LIMIT
      const oldest = isPageFull ? Number(newest.at(-1)?.sort_updated_at) : 0
      const isGone = ({ id, sort_updated_at }: Notification) => !listed.has(id) && Number(sort_updated_at) > oldest
      for (const one of known)
        if (isAlive(one) && isGone(one) && !one.actionTaken && !self.beingAnswered.has(one.id)) one.setArchived(1)
    }),

    /** `accept` accepts the request behind the notification. */
    acceptNotification: flow(function* (id: string, accept: () => Promise<Result | Stale>): Flow<Result | Stale> {
      self.beingAnswered.add(id)
      const accepting = accept()
      self.accepting.set(id, accepting)
      const result = yield* toGenerator(accepting)
      self.accepting.delete(id)
      self.beingAnswered.delete(id)
      if (result.kind === 'ok') self.setOutcome(id, 'accepted')
      if (result.kind === 'not-found') self.setOutcome(id, 'deleted') // withdrawn in the meantime
      return result
    }),

    /**
     * First declines the request behind the notification, unless the user has accepted it. Undefined if nothing was
     * deleted.
     */
    deleteNotification: flow(function* (
      id: string,
      { archiveInStore = true }: { archiveInStore?: boolean } = {},
    ): Flow<Result | Stale | undefined> {
      const accepting = self.accepting.get(id)
      if (accepting) yield accepting
      const [first] = self.allNotificationObjectsForIds(id)[id] ?? []
      if (!first || (accepting && !first.actionTaken)) return // failed to accept: declining would prevent a retry
      self.beingAnswered.add(id)
      // Failures are ignored: the request may be gone already.
      if (!self.acceptedIds.has(id)) yield declineRequest(self.rootStore, first).catch(() => {})
      const result = yield* orSignOut(self, okIfGone(callApi(self, (api) => api.deleteNotification(id))))
      self.beingAnswered.delete(id)
      if (result.kind !== 'ok') return result
      if (archiveInStore) for (const copy of self.allNotificationObjectsForIds(id)[id] ?? []) copy.setArchived(1)
      else self.setOutcome(id, 'deleted')
      void self.getNotificationsUnreadCount()
      return { kind: 'ok' }
    }),
  }))
  .actions((self) => ({
    /** Loads what the alerts show above all others. */
    loadTop() {
      void loadUntilAnswered(self, 'pinned', self.getNotificationsPinned)
      void loadUntilAnswered(self, 'requests', self.getNotificationsActions)
    },
  }))
  .actions((self) => {
    const refresh = latestOnly(async () => {
      if (!self.rootStore.userStore.isLoggedIn) return
      self.loadTop()
      await Promise.all(self.feeds.map((feed) => loadUntilAnswered(feed, 'new', feed.fetchNewNotifications)))
      await wait(PAUSE)
    })
    return {
      /** Loads what is new. A burst of calls shares a few reloads, the last of them after the last call. */
      getNewNotifications: () => void refresh(undefined),
    }
  })
  .actions((self) => ({
    loadForUser() {
      void self.fetchMutedNotifications()
      void self.fetchNotificationSettings()
    },
    afterUserSet() {
      self.loadTop()
      for (const feed of self.feeds) if (!feed.notifications.length) void feed.fetchNotifications()
    },
    afterReturn() {
      self.outdateCounts()
      self.getNewNotifications()
      void self.refreshNewest()
    },
    clearUserData() {
      applySnapshot(self, {})
      self.acceptedIds.clear()
      self.beingAnswered.clear()
      for (const feed of self.feeds) feed.clearData()
      self.outdateCounts()
      setBadgeCount(0)
      clearNotifications() // their texts are private
    },
  }))
