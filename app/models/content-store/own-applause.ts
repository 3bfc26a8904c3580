import type { ApplauseCounts, EngagementRecord } from 'app/api/records/posts'
import { isUnanswered, type Result } from 'app/api/result'
import { onBackground } from 'app/platform/lifecycle/app-state'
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

interface Change {
  /** Less than none takes all back. */
  taps: number
  /** With it the server counts them once. */
  key: string
}

interface OwnApplause {
  /** As all copies show it. */
  count: number
  /** Taps among them that wait for more. */
  growing: number
  /** On its way. */
  sent?: Change
  /** The moment from which the server knows all of it; before, Infinity. */
  at: number
}

type Answer = Result<{ applause: ApplauseCounts }> | Stale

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
    getOwnApplause: (place: Place): OwnApplause =>
      self.ownApplause.get(keyOf(place)) ?? { count: 0, growing: 0, at: 0 },
  }))
  .views((self) => ({
    /** Undefined if the copies know it. */
    countOwnApplause: (place: Place) => self.ownApplause.get(keyOf(place))?.count,
  }))
  .actions((self) => ({
    _change(place: Place, change: Partial<OwnApplause>) {
      self.ownApplause.set(keyOf(place), { ...self.getOwnApplause(place), at: Infinity, ...change })
    },
  }))
  .actions((self) => ({
    /** For all copies of an object. */
    showEngagement(place: Place, fresh: EngagementRecord, askedAt: number) {
      const own = self.ownApplause.get(keyOf(place))
      if (own && askedAt > own.at) self._change(place, { count: fresh.userApplause ?? 0, at: own.at })
      for (const copy of copiesOf(self, place)) copy.update(fresh, askedAt)
    },
    /** The copies speak for themselves again, unless there is more to send by then. */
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
    /** Undefined when it is to be sent again. */
    _ask: flow(function* (place: Place, change: Change): Flow<Answer | undefined> {
      const isOver = () => self.getOwnApplause(place).sent !== change
      if (isOver()) return { kind: 'stale' } // taken back since, or signed out
      const { taps, key } = change
      const result = yield* ask(self, (api) =>
        taps > 0 ? api.addApplause(...place, taps, key) : api.deleteApplause(...place),
      )
      if (result.kind === 'stale' || isOver()) return { kind: 'stale' }
      if (isUnanswered(result) && self.environment.api.knowsKeys) return
      const { count, growing } = self.getOwnApplause(place)
      const counted = result.kind === 'ok' ? (result.applause.userApplause ?? 0) + growing : count - taps
      self._change(place, { count: counted, sent: undefined, at: growing ? Infinity : getMoment() })
      if (!growing) void self._letGo(place)
      const copies = copiesOf(self, place)
      if (result.kind === 'ok') {
        for (const copy of copies) copy.showApplause(result.applause)
        self.rootStore.navigationStore.setApplauseScreenNeedsRefresh(true)
      } else void copies[0]?.fetchEngagementData() // it may be counted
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
    /** By object: ends the wait for more taps. */
    const stops = new Map<string, () => void>()
    /** By object: one request after the other, as each answer has the count by then. */
    const queues = new Map<string, Promise<unknown>>()
    const enqueue = <T>(id: string, send: () => Promise<T>) => {
      const turn = (queues.get(id) ?? Promise.resolve()).then(send)
      queues.set(id, turn)
      return turn
    }

    // `known` is what the pressed copy shows.
    return {
      applaud(place: Place, taps: number, known: number) {
        const id = keyOf(place)
        self._change(place, { count: known + taps, growing: self.getOwnApplause(place).growing + taps })
        stops.get(id)?.()
        const send = () => {
          stop()
          return enqueue(id, async () => {
            const { growing: taps, sent: withdrawal } = self.getOwnApplause(place)
            if (!taps || withdrawal) return // that has its turn first, and later taps another one
            const sent = { taps, key: randomId() }
            self._change(place, { growing: 0, sent })
            await self._send(place, sent)
          })
        }
        const timer = setTimeout(send, QUIET_MILLIS)
        const ends = [onBackground(() => void send()), beforeSignOut(send)] // who leaves may not come back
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
