import { randomUUID } from 'node:crypto'
import type { Socket } from '../sockets'
import { type Change, type Database, databaseNamed } from './database'
import { joinFrames } from './frames'
import type { Query } from './query'
import { keysOf } from './tree'

/** A request in the client's protocol, with its short field names: number, action and body. */
interface Request {
  r: number
  a: string
  b: { p: string; q?: Query; t?: number; d?: unknown; h?: string }
}

/** The live database's wire protocol, without priorities, transactions and access rules. */
export const serveDatabase: Socket = (world, socket, { url, host }) => {
  const database = databaseNamed(world, url.searchParams.get('ns') ?? 'default')
  const send = (kind: 'c' | 'd', message: object) => socket.send(JSON.stringify({ t: kind, d: message }))
  const answer = answerer(database, (message) => send('d', message))

  // The client waits for this handshake, sets its clock by `ts` and reconnects to `h` after an outage.
  send('c', { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: randomUUID() } })

  const hear = joinFrames((text) => {
    const message = JSON.parse(text)
    if (message.t === 'd') answer.request(message.d)
  })
  socket.on('message', (data) => hear(String(data)))
  socket.on('close', answer.close)
}

function answerer(database: Database, send: (message: object) => void) {
  const watches = new Map<string | number, () => void>()
  /** Writes that the client registered for its disconnect. */
  let farewell: Change[] = []

  const actions: Record<string, (body: Request['b']) => unknown> = {
    /** Subscribe: the data is sent before the response, with the query's tag `t`. */
    q: ({ p: path, q: query, t: tag }) => {
      watches.get(tag ?? path)?.()
      const see = (value: unknown) => send({ a: 'd', b: { p: path, d: value, t: tag } })
      watches.set(tag ?? path, database.watch({ path, query, see }))
      return {}
    },
    n: ({ p: path, t: tag }) => {
      watches.get(tag ?? path)?.()
      watches.delete(tag ?? path)
    },
    g: ({ p: path, q: query }) => database.get(path, query),
    p: ({ p: path, d: value }) => database.change([{ path, value }]),
    m: (body) => database.change(each(body)),
    o: ({ p: path, d: value }) => void farewell.push({ path, value }),
    om: (body) => void farewell.push(...each(body)),
    oc: ({ p: path }) => {
      farewell = farewell.filter((change) => !isWithin(change.path, path))
    },
    auth: () => ({ auth: null }),
    unauth: () => undefined,
    s: () => undefined,
  }

  return {
    request({ r, a, b }: Request) {
      const action = actions[a]
      // A write with a hash is a transaction.
      const isKnown = action && !(a === 'p' && b.h !== undefined)
      if (!isKnown) return send({ r, b: { s: 'unsupported', d: `No "${a}" here.` } })
      const found = action(b)
      send({ r, b: { s: 'ok', d: found === undefined ? '' : found } })
    },
    close() {
      for (const stop of watches.values()) stop()
      database.change(farewell)
    },
  }
}

const each = ({ p: path, d: values }: Request['b']): Change[] =>
  Object.entries(values as object).map(([key, value]) => ({ path: `${path}/${key}`, value }))

const isWithin = (path: string, outer: string) => keysOf(outer).every((key, at) => keysOf(path)[at] === key)
