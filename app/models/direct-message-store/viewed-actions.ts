import { isUnanswered, type Result } from 'app/api/result'
import { latestOnly } from 'app/utils/latest-only'
import { flow } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { loadUntilAnswered } from '../helpers/retry'
import type { Conversation } from './direct-message-context'
import type { DMMessage } from './dm-message'

export const unreadActions = (self: Conversation) => ({
  _loadUnread: flow(function* (): Flow<Result | Stale> {
    const result = yield* callApiLatest(self, 'unread', (api) => api.getDMContextUnreadCount(self.id))
    if (result.kind !== 'ok') return result
    self.unreadCount = result.count
    self.latestViewedDMId = result.latestViewedDMId ?? ''
    return result
  }),
})

/** Tells the server, and so the user's other devices, what has been read. */
export const viewedActions = (self: Conversation & ReturnType<typeof unreadActions>) => ({
  getUnreadMessagesData: (): Promise<Result | Stale> => loadUntilAnswered(self, 'unread', self._loadUnread),

  _sendViewedMark: flow(function* (): Flow<Result | Stale> {
    const { seenId, rootStore } = self
    if (seenId === self.latestViewedDMId) return { kind: 'ok' }
    const result = yield* callApi(self, (api) => api.setUserContentViewed('direct-message', seenId))
    if (result.kind === 'stale' || isUnanswered(result)) return result
    self.latestViewedDMId = seenId
    void loadUntilAnswered(self, 'unread', self._loadUnread)
    void rootStore.directMessageStore.getAllUnreadMessageCount()
    return result
  }),
})

export const markActions = (self: Conversation & ReturnType<typeof viewedActions>) => {
  const report = latestOnly(() => loadUntilAnswered(self, 'viewed', self._sendViewedMark))
  return {
    /** Also marks all earlier messages as read. */
    markViewed({ id, created_at }: DMMessage) {
      if (Number(created_at) <= self.seenUntil) return
      self.seenId = id
      self.seenUntil = Number(created_at)
      void report(undefined)
    },
  }
}
