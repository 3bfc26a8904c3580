import type { Query } from 'firebase/database'
import { reportReconnect } from '../app-return'
import { onForeground } from '../app-state'
import { recordError } from '../crash-reports'
import { listen, type Stop } from './listen'
import { loadSdk } from './load-sdk'

/** A part of a list: ordered by a field of its children, between two values of it, and only the last so many. */
interface LiveQuery {
  orderBy: string
  startAt?: number
  endAt?: number
  last?: number
}

/** One child of a list, with its key. */
type ChildListener = (value: unknown, key: string) => void

interface LiveDatabase {
  read(path: string, query?: LiveQuery): Promise<unknown>
  /** Null removes what is there. */
  write(path: string, value: unknown): Promise<void>
  /** Calls back with the value now and after every change; null where there is nothing. */
  watch(path: string, listener: (value: unknown) => void): Stop
  watchChildren(path: string, query: LiveQuery, on: { added?: ChildListener; changed?: ChildListener }): Stop
  /**
   * Has the server write a value once this device's connection is gone. It does so for one connection only: ask again
   * each time `onConnected` calls. The returned function takes the wish back.
   */
  writeOnLeave(path: string, value: unknown): () => Promise<void>
  /** Calls back now, if connected, and after every return of the connection. */
  onConnected(listener: () => void): Stop
}

/** Filled in by the server when the value is written. */
export const SERVER_TIME = { '.sv': 'timestamp' }

const open = async (address: string) => {
  const sdk = await loadSdk()
  const database = sdk.getDatabase(sdk.app, address)
  // After an outage the client waits ever longer between its attempts.
  onForeground(() => sdk.goOnline(database))
  let wasConnected = false
  sdk.onValue(sdk.ref(database, '.info/connected'), (isConnected) => {
    if (!isConnected.val()) return
    if (wasConnected) reportReconnect()
    wasConnected = true
  })
  return { sdk, database }
}

type Opened = Awaited<ReturnType<typeof open>>

const find = ({ sdk, database }: Opened, path: string, query?: LiveQuery): Query => {
  const place = sdk.ref(database, path)
  if (!query) return place
  const limits = [
    sdk.orderByChild(query.orderBy),
    query.startAt !== undefined && sdk.startAt(query.startAt),
    query.endAt !== undefined && sdk.endAt(query.endAt),
    query.last !== undefined && sdk.limitToLast(query.last),
  ]
  return sdk.query(place, ...limits.filter((limit) => limit !== false))
}

/** A live database by its address. Calls reach it in the order in which they are made. */
export function openLiveDatabase(address: string): LiveDatabase {
  let opening: Promise<Opened> | undefined
  const opened = () => {
    opening ??= open(address)
    opening.catch(() => {
      opening = undefined // the next call tries again
    })
    return opening
  }

  const watch: LiveDatabase['watch'] = (path, listener) =>
    listen(opened(), (ready) => ready.sdk.onValue(find(ready, path), (snapshot) => listener(snapshot.val())))

  return {
    async read(path, query) {
      const ready = await opened()
      return (await ready.sdk.get(find(ready, path, query))).val()
    },
    async write(path, value) {
      const { sdk, database } = await opened()
      await sdk.set(sdk.ref(database, path), value)
    },
    watch,
    watchChildren: (path, query, { added, changed }) =>
      listen(opened(), (ready) => {
        const place = find(ready, path, query)
        const stops = [
          added && ready.sdk.onChildAdded(place, (child) => added(child.val(), child.key ?? '')),
          changed && ready.sdk.onChildChanged(place, (child) => changed(child.val(), child.key ?? '')),
        ]
        return () => {
          for (const stop of stops) stop?.()
        }
      }),
    writeOnLeave(path, value) {
      const wish = opened().then(({ sdk, database }) => {
        const handle = sdk.onDisconnect(sdk.ref(database, path))
        handle.set(value).catch(recordError)
        return handle
      })
      return async () => (await wish).cancel()
    },
    onConnected: (listener) => watch('.info/connected', (isConnected) => isConnected && listener()),
  }
}
