import { randomUUID } from 'node:crypto'
import type { Socket } from '../sockets'
import { type Change, type Database, databaseNamed } from './database'
import { joinFrames } from './frames'
import { isQuery, type Query } from './query'
import { mayRead, mayWrite } from './rules'
import { readToken } from './tokens'
import { keysOf } from './tree'

/** A request in the client's protocol, with its short field names: number, action and body. */
interface Request {
  r: number
  a: string
  b: { p: string; q?: Query; t?: number; d?: unknown; h?: string; cred?: string }
}

/** The live database's wire protocol, without priorities and transactions. */
export const serveDatabase: Socket = (world, socket, { query, host }) => {
  const name = query.get('ns') ?? 'default'
  const send = (kind: 'c' | 'd', message: object) => socket.send(JSON.stringify({ t: kind, d: message }))
  const answer = answerer(name, databaseNamed(world, name), (message) => send('d', message))

  // The client waits for this handshake, sets its clock by `ts` and reconnects to `h` after an outage.
  send('c', { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: randomUUID() } })

  socket.on('close', answer.close)
  return joinFrames((text) => {
    const message = JSON.parse(text)
    if (message.t === 'd') answer.request(message.d)
  })
}

/** A refused request; its `message` is a status of the client's protocol. */
class Refusal extends Error {}

function answerer(name: string, database: Database, send: (message: object) => void) {
  const watches = new Map<string | number, { path: string; query?: Query; stop(): void }>()
  /** Writes that the client registered for its disconnect. */
  let farewell: Change[] = []
  let person: string | null = null

  const isReader = (path: string) => mayRead({ name, person, path, tree: database.get('/') })
  /** Ends the subscriptions that this client may no longer read: any change can revoke its access. */
  const cutOff = () => {
    for (const [tag, { path, query, stop }] of watches) {
      if (isReader(path)) continue
      stop()
      watches.delete(tag)
      send({ a: 'c', b: { p: path, q: query && [query] } })
    }
  }
  const stopGuarding = database.onChange(cutOff)

  const checkReader = (path: string) => {
    if (!isReader(path)) throw new Refusal('permission_denied')
  }
  const checked = (changes: Change[]) => {
    const after = database.preview(changes)
    for (const { path } of changes)
      if (!mayWrite({ name, person, path, tree: database.get('/'), after })) throw new Refusal('permission_denied')
    return changes
  }

  const actions: Record<string, (body: Request['b']) => unknown> = {
    /** Subscribe: the data is sent before the response, with the query's tag `t`. */
    q: ({ p: path, q: query, t: tag }) => {
      checkReader(path)
      watches.get(tag ?? path)?.stop()
      const tell = (action: 'd' | 'm') => (value: unknown) => send({ a: action, b: { p: path, d: value, t: tag } })
      const stop = database.watch({ path, query, see: tell('d'), seeChildren: tell('m') })
      watches.set(tag ?? path, { path, query, stop })
      return {}
    },
    n: ({ p: path, t: tag }) => {
      watches.get(tag ?? path)?.stop()
      watches.delete(tag ?? path)
    },
    g: ({ p: path, q: query }) => {
      checkReader(path)
      return database.get(path, query)
    },
    p: ({ p: path, d: value }) => database.change(checked([{ path, value }])),
    m: (body) => database.change(checked(each(body))),
    o: ({ p: path, d: value }) => void farewell.push(...checked([{ path, value }])),
    om: (body) => void farewell.push(...checked(each(body))),
    oc: ({ p: path }) => {
      farewell = farewell.filter((change) => !isWithin(change.path, path))
    },
    auth: ({ cred }) => {
      person = readToken(cred, 'id') ?? null
      cutOff()
      if (person === null) throw new Refusal('invalid_token')
      return { auth: { uid: person } }
    },
    unauth: () => {
      person = null
      cutOff()
    },
    s: () => undefined,
  }

  return {
    request({ r, a, b }: Request) {
      const action = actions[a]
      // A write with a hash is a transaction.
      const isKnown = action && !(a === 'p' && b.h !== undefined) && isQuery(b.q)
      if (!isKnown) return send({ r, b: { s: 'unsupported', d: `No such "${a}" here.` } })
      try {
        const found = action(b)
        send({ r, b: { s: 'ok', d: found === undefined ? '' : found } })
      } catch (error) {
        if (!(error instanceof Refusal)) throw error
        send({ r, b: { s: error.message, d: 'Permission denied' } })
      }
    },
    close() {
      stopGuarding()
      for (const { stop } of watches.values()) stop()
      database.change(farewell)
    },
  }
}

const each = ({ p: path, d: values }: Request['b']): Change[] =>
  Object.entries(values as object).map(([key, value]) => ({ path: `${path}/${key}`, value }))

const isWithin = (path: string, outer: string) => keysOf(outer).every((key, at) => keysOf(path)[at] === key)
