import type { Query } from 'firebase/database'
import { reportReconnect } from '../lifecycle/app-return'
import { onForeground } from '../lifecycle/app-state'
import { onConnectionChange } from '../network'
import { recordError } from '../telemetry/crash-reports'
import { listen, type Stop } from './listen'
import { loadSdk } from './load-sdk'

/** A list query: ordered by a child's field, between two of its values, limited to the last entries. */
interface LiveQuery {
  orderBy: string
  startAt?: number
  endAt?: number
  last?: number
}

/** A child of a list, with its key. */
type ChildListener = (value: unknown, key: string) => void

interface LiveDatabase {
  /** Connects before the first call needs it. */
  connect(): void
  read(path: string, query?: LiveQuery): Promise<unknown>
  /** Null deletes the value. */
  write(path: string, value: unknown): Promise<void>
  /**
   * Calls back with the current value and after every change; null when absent. `onRefused` is called if the user may
   * not, or no longer, read the path.
   */
  watch(path: string, listener: (value: unknown) => void, onRefused?: () => void): Stop
  watchChildren(path: string, query: LiveQuery, on: { added?: ChildListener; changed?: ChildListener }): Stop
  /**
   * Lets the server write a value when this connection is lost. Valid for one connection: register again each time
   * `onConnected` calls back. The returned function cancels it, without waiting for the response: if the connection
   * breaks then, the client never settles its promise.
   */
  writeOnLeave(path: string, value: unknown): () => Promise<void>
  /** Calls back now if connected, and after every reconnect. */
  onConnected(listener: () => void): Stop
}

/** Server timestamp, set when the value is written. */
export const SERVER_TIME = { '.sv': 'timestamp' }

const open = async (address: string) => {
  const sdk = await loadSdk()
  const database = sdk.getDatabase(sdk.app, address)
  // The client's own backoff grows without limit during an outage: reconnect at once.
  onForeground(() => sdk.goOnline(database))
  onConnectionChange((isConnected) => isConnected && sdk.goOnline(database))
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

/** The live database at a URL. Calls are sent in order. */
export function openLiveDatabase(address: string): LiveDatabase {
  let opening: Promise<Opened> | undefined
  const opened = () => {
    opening ??= open(address)
    opening.catch(() => {
      opening = undefined // the next call retries
    })
    return opening
  }

  const watch: LiveDatabase['watch'] = (path, listener, onRefused = () => {}) =>
    listen(opened(), (ready) => ready.sdk.onValue(find(ready, path), (snapshot) => listener(snapshot.val()), onRefused))

  return {
    connect: () => void opened().catch(recordError),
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
      return async () => void (await wish).cancel().catch(recordError)
    },
    onConnected: (listener) => watch('.info/connected', (isConnected) => isConnected && listener()),
  }
}
