import type { ApplauseCounts, EngagementRecord } from 'app/api/records/posts'
import { isUnanswered, type Result } from 'app/api/result'
import { onBackground } from 'app/platform/app-state'
import { randomId } from 'app/platform/random-id'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { wait } from 'app/utils/wait'
import { observable } from 'mobx'
import { flow, toGenerator, types } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { getMoment } from '../helpers/moment'
import { retry } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { copiesOf, type Place } from '../records/engagement-data'

/** Debounce time: taps are sent together after the last one. */
const QUIET_MILLIS = 2000
/** The longest time that a request takes: what was asked for before the server counted may come after it. */
const LATE_MILLIS = 20_000

interface OwnApplause {
  /** By the server's last word, which came `at` that moment. */
  counted: number
  at: number
  /** Taps that wait for more. */
  growing: number
  /** Taps on their way. The server counts them once, by their key. */
  sent?: { key: string; count: number }
  /** The latest one. */
  request?: Promise<boolean>
  /** The user is taking back all but what grows since. */
  isWithdrawn?: boolean
}

const keyOf = (place: Place) => place.join(' ')

/**
 * What the user gives to posts, comments and so on. It belongs to the object: each page has a copy of that, which may
 * close, or come late with an older count. Kept from the first tap until no such copy can come any more.
 */
export const OwnApplauseModel = types
  .model()
  .volatile(() => ({ ownApplause: observable.map<string, OwnApplause>({}, { deep: false }) }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getOwnApplause: (place: Place) => self.ownApplause.get(keyOf(place)),
  }))
  .views((self) => ({
    /** Undefined if the copies know it. */
    countOwnApplause(place: Place) {
      const own = self.getOwnApplause(place)
      return own && own.growing + (own.isWithdrawn ? 0 : own.counted + (own.sent?.count ?? 0))
    },
  }))
  .actions((self) => ({
    _change(place: Place, change: Partial<OwnApplause>) {
      const own = self.getOwnApplause(place) ?? { counted: 0, at: 0, growing: 0 }
      self.ownApplause.set(keyOf(place), { ...own, ...change })
    },
    /** The copies speak for themselves again, unless there is more to send. */
    _letGo(place: Place) {
      const own = self.getOwnApplause(place)
      if (!own?.growing && !own?.sent && !own?.isWithdrawn) self.ownApplause.delete(keyOf(place))
    },
  }))
  .actions((self) => ({
    /** For all copies of an object. */
    showEngagement(place: Place, fresh: EngagementRecord, askedAt: number) {
      const own = self.getOwnApplause(place)
      if (own && !own.sent && askedAt > own.at) self._change(place, { counted: fresh.userApplause ?? 0 })
      for (const copy of copiesOf(self, place)) copy.update(fresh, askedAt)
    },
    _settle: flow(function* (place: Place, counts: ApplauseCounts, change: Partial<OwnApplause>): Flow {
      const at = getMoment()
      const isLast = () => self.getOwnApplause(place)?.at === at
      self._change(place, { ...change, at, counted: counts.userApplause ?? 0 })
      for (const copy of copiesOf(self, place)) copy.showApplause(counts)
      yield wait(LATE_MILLIS)
      if (!isLast()) return
      const { counted } = self.getOwnApplause(place) ?? {}
      const older = copiesOf(self, place).find(({ userApplause }) => userApplause !== counted)
      if (older) yield older.fetchEngagementData()
      if (isLast()) self._letGo(place)
    }),
  }))
  .actions((self) => ({
    /** Returns false when it is to be sent again. */
    _send: flow(function* (place: Place, { key, count }: { key: string; count: number }): Flow<boolean> {
      const result = yield* ask(self, (api) => api.addApplause(...place, count, key))
      if (result.kind === 'stale' || self.getOwnApplause(place)?.sent?.key !== key) return true
      if (result.kind === 'ok') {
        void self._settle(place, result.applause, { sent: undefined })
        self.rootStore.navigationStore.setApplauseScreenNeedsRefresh(true)
        return true
      }
      if (isUnanswered(result) && self.environment.api.knowsKeys) return false
      self._change(place, { sent: undefined })
      self._letGo(place)
      if (isUnanswered(result)) void copiesOf(self, place)[0]?.fetchEngagementData() // it may be counted
      return true
    }),
  }))
  .actions((self) => ({
    _sendGrown: flow(function* (place: Place): Flow {
      const count = self.getOwnApplause(place)?.growing
      if (!count) return
      const sent = { key: randomId(), count }
      self._change(place, { growing: 0, sent })
      const attempt = async () => {
        if (self.getOwnApplause(place)?.sent !== sent) return true // withdrawn since
        const request = self._send(place, sent)
        self._change(place, { request })
        return await request
      }
      const isDone = yield* toGenerator(attempt())
      if (!isDone) yield retry(self, sent.key, attempt)
    }),
  }))
  .actions((self) => {
    /** By object: ends the wait for more taps. */
    const stops = new Map<string, () => void>()
    /** By object: one request after the other, as each answer has the count by then. */
    const queues = new Map<string, Promise<void>>()

    const sendLater = (place: Place) => {
      const id = keyOf(place)
      stops.get(id)?.()
      const send = () => {
        stop()
        const turn = (queues.get(id) ?? Promise.resolve()).then(() => self._sendGrown(place))
        queues.set(id, turn)
        return turn.finally(() => queues.get(id) === turn && queues.delete(id))
      }
      const timer = setTimeout(send, QUIET_MILLIS)
      const ends = [onBackground(() => void send()), beforeSignOut(send)] // who leaves may not come back
      const stop = () => {
        clearTimeout(timer)
        for (const end of ends) end()
        stops.delete(id)
      }
      stops.set(id, stop)
    }
    const applaud = (place: Place, count: number, known: number) => {
      const own = self.getOwnApplause(place)
      self._change(place, own ? { growing: own.growing + count } : { counted: known, growing: count })
      sendLater(place)
    }

    // `known` is the count of the copy that was pressed.
    return {
      applaud,
      withdrawApplause: flow(function* (place: Place, known: number): Flow<Result | Stale> {
        stops.get(keyOf(place))?.()
        const { counted = known, growing = 0, request, sent } = self.getOwnApplause(place) ?? {}
        self._change(place, { counted, growing: 0, isWithdrawn: true })
        if (request) yield request // else the server may count it afterwards
        const result = yield* ask(self, (api) => api.deleteApplause(...place))
        if (result.kind === 'stale') return result
        self._change(place, { isWithdrawn: false })
        const isSent = self.getOwnApplause(place)?.sent === sent
        if (result.kind === 'ok') void self._settle(place, result.applause, isSent ? { sent: undefined } : {})
        else if (growing) applaud(place, growing, counted)
        else self._letGo(place)
        return result
      }),
    }
  })
