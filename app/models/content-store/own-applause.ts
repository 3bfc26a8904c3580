import type { ApplauseCounts, EngagementRecord } from 'app/api/records/posts'
import { isUnanswered, type Result } from 'app/api/result'
import { onBackground } from 'app/platform/lifecycle/app-state'
import { randomId } from 'app/platform/random-id'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { wait } from 'app/utils/wait'
import { observable } from 'mobx'
import { flow, toGenerator, types } from 'mobx-state-tree'
import { callApi, type Flow, type Stale } from '../helpers/call-api'
import { retry } from '../helpers/retry'
import { nextSequence } from '../helpers/sequence'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { copiesOf, type Place } from '../records/engagement-data'

/** Debounce time: taps are sent together after the last one. */
const QUIET_MILLIS = 2000
/** Maximum duration of a request: a response with an older count may arrive that long after the server has counted. */
const LATE_MILLIS = 20_000

interface Change {
  /** Zero or less withdraws all applause. */
  taps: number
  /** Idempotency key: the server counts the taps only once. */
  key: string
}

interface OwnApplause {
  /** The count that all copies show. */
  count: number
  /** Taps that aren't sent yet, in case more follow. */
  growing: number
  /** The pending request. */
  sent?: Change
  /** Moment since which the server knows the whole count; Infinity until then. */
  at: number
}

type Answer = Result<{ applause: ApplauseCounts }> | Stale

const keyOf = (place: Place) => place.join(' ')

/**
 * The user's own applause for posts, comments and so on, by object. Each page has its own copy of an object, which may
 * close, or load late with an older count. Entries last from the first tap until no such copy can arrive any more.
 */
export const OwnApplauseModel = types
  .model()
  .volatile(() => ({ ownApplause: observable.map<string, OwnApplause>({}, { deep: false }) }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getOwnApplause: (place: Place): OwnApplause =>
      self.ownApplause.get(keyOf(place)) ?? { count: 0, growing: 0, at: 0 },
  }))
  .views((self) => ({
    /** Undefined once the copies themselves have the right count. */
    countOwnApplause: (place: Place) => self.ownApplause.get(keyOf(place))?.count,
  }))
  .actions((self) => ({
    _change(place: Place, change: Partial<OwnApplause>) {
      self.ownApplause.set(keyOf(place), { ...self.getOwnApplause(place), at: Infinity, ...change })
    },
  }))
  .actions((self) => ({
    /** Updates all copies of an object. */
    showEngagement(place: Place, fresh: EngagementRecord, askedAt: number) {
      const own = self.ownApplause.get(keyOf(place))
      if (own && askedAt > own.at) self._change(place, { count: fresh.userApplause ?? 0, at: own.at })
      for (const copy of copiesOf(self, place)) copy.update(fresh, askedAt)
    },
    /** Removes the entry once no older count can arrive, unless the user has applauded again by then. */
    _letGo: flow(function* (place: Place): Flow {
      const { at } = self.getOwnApplause(place)
      const isLast = () => self.getOwnApplause(place).at === at
      yield wait(LATE_MILLIS)
      if (!isLast()) return
      const count = self.countOwnApplause(place)
      const older = copiesOf(self, place).find(({ userApplause }) => userApplause !== count)
      if (older) yield older.fetchEngagementData()
      if (isLast()) self.ownApplause.delete(keyOf(place))
    }),
  }))
  .actions((self) => ({
    /** Sends a change. Undefined if it must be retried. */
    _ask: flow(function* (place: Place, change: Change): Flow<Answer | undefined> {
      const isOver = () => self.getOwnApplause(place).sent !== change
      if (isOver()) return { kind: 'stale' } // withdrawn since, or signed out
      const { taps, key } = change
      const result = yield* callApi(self, (api) =>
        taps > 0 ? api.addApplause(...place, taps, key) : api.deleteApplause(...place),
      )
      if (result.kind === 'stale' || isOver()) return { kind: 'stale' }
      if (isUnanswered(result) && self.environment.api.knowsKeys) return
      const { count, growing } = self.getOwnApplause(place)
      const counted = result.kind === 'ok' ? (result.applause.userApplause ?? 0) + growing : count - taps
      self._change(place, { count: counted, sent: undefined, at: growing ? Infinity : nextSequence() })
      if (!growing) void self._letGo(place)
      const copies = copiesOf(self, place)
      if (result.kind === 'ok') {
        for (const copy of copies) copy.showApplause(result.applause)
        self.rootStore.navigationStore.setApplauseScreenNeedsRefresh(true)
      } else void copies[0]?.fetchEngagementData() // the server may have counted it
      return result
    }),
  }))
  .actions((self) => ({
    _send: flow(function* (place: Place, change: Change): Flow<Answer> {
      let answer: Answer | undefined
      const attempt = async () => {
        answer = await self._ask(place, change)
        return Boolean(answer)
      }
      const isDone = yield* toGenerator(attempt())
      if (!isDone) yield retry(self, change.key, attempt)
      return answer ?? { kind: 'stale' }
    }),
  }))
  .actions((self) => {
    /** Functions that stop waiting for more taps, by object. */
    const stops = new Map<string, () => void>()
    /** Requests by object, sent one at a time: each response has the count at that time. */
    const queues = new Map<string, Promise<unknown>>()
    const enqueue = <T>(id: string, send: () => Promise<T>) => {
      const turn = (queues.get(id) ?? Promise.resolve()).then(send)
      queues.set(id, turn)
      return turn
    }

    // `known` is the count that the pressed copy shows.
    return {
      applaud(place: Place, taps: number, known: number) {
        const id = keyOf(place)
        self._change(place, { count: known + taps, growing: self.getOwnApplause(place).growing + taps })
        stops.get(id)?.()
        const send = () => {
          stop()
          return enqueue(id, async () => {
            const { growing: taps, sent: withdrawal } = self.getOwnApplause(place)
            if (!taps || withdrawal) return // the withdrawal is next in the queue, and later taps after it
            const sent = { taps, key: randomId() }
            self._change(place, { growing: 0, sent })
            await self._send(place, sent)
          })
        }
        const timer = setTimeout(send, QUIET_MILLIS)
        const ends = [onBackground(() => void send()), beforeSignOut(send)] // the user may not return
        const stop = () => {
          clearTimeout(timer)
          for (const end of ends) end()
          stops.delete(id)
        }
        stops.set(id, stop)
      },
      withdrawApplause(place: Place, known: number): Promise<Result | Stale> {
        const id = keyOf(place)
        stops.get(id)?.()
        const sent = { taps: -known, key: randomId() }
        self._change(place, { count: 0, growing: 0, sent })
        return enqueue(id, () => self._send(place, sent))
      },
    }
  })
