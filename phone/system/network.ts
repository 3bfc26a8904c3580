import { readFileSync } from 'node:fs'
import { WebSocket } from 'ws'

export type Emit = (event: string, payload: unknown) => void
export type Route = (address: string) => string

/** Replaces the local server's default addresses, for which the app is built, by the address of the test's server. */
export const routeTo =
  (server: string): Route =>
  (address) =>
    address.replace(/\/\/(localhost|10\.0\.2\.2):\d+/, `//${new URL(server).host}`)

type Headers = Record<string, string>
interface Part {
  fieldName: string
  string?: string
  uri?: string
  name?: string
  type?: string
}
interface Body {
  string?: string
  base64?: string
  formData?: Part[]
}
interface Query {
  id: number
  method: string
  url: string
  headers: Headers
  data: Body
  responseType: string
  incrementalUpdates: boolean
  timeout: number
  /** Android calls a time-out a lost connection. */
  isAndroid?: boolean
}

/** Requests with a shorter time-out always fail: no real connection is as fast. */
const SHORTEST_MILLIS = 50

/** The content of every photo on this phone. It must be real, since the server inspects uploaded files. */
const PHOTO = readFileSync('server/videos/castle-run.jpg')

function toBody({ string, base64, formData }: Body): BodyInit | undefined {
  if (!formData) return base64 ? Buffer.from(base64, 'base64') : string
  const form = new FormData()
  for (const { fieldName, string: text, uri, name, type } of formData) {
    if (uri === undefined) form.append(fieldName, text ?? '')
    else form.append(fieldName, new Blob([type === 'image/jpeg' ? PHOTO : uri], { type }), name)
  }
  return form
}

/** The native half of XMLHttpRequest, over this machine's network. */
export function createNetworking(emit: Emit, route: Route) {
  const running = new Map<number, AbortController>()
  /** Pending requests, without live streams, which never complete. */
  const finite = new Set<number>()
  let lastId = 0

  async function send({ id, method, url, headers, data, responseType, incrementalUpdates, ...query }: Query) {
    const abort = new AbortController()
    running.set(id, abort)
    if (!incrementalUpdates) finite.add(id)
    const late = query.timeout ? AbortSignal.timeout(query.timeout) : undefined
    const body = method === 'GET' ? undefined : toBody(data)
    const sent = Object.entries(headers).filter(([name]) => !(data.formData && /content-type/i.test(name)))
    try {
      if (late && query.timeout < SHORTEST_MILLIS) await new Promise((_, fail) => late.addEventListener('abort', fail))
      const signal = AbortSignal.any([abort.signal, ...(late ? [late] : [])])
      const answer = await fetch(route(url), { method, body, headers: Object.fromEntries(sent), signal })
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), answer.url])
      if (incrementalUpdates && responseType === 'text') {
        const decoder = new TextDecoder()
        for await (const part of answer.body ?? [])
          emit('didReceiveNetworkIncrementalData', [id, decoder.decode(part, { stream: true }), 0, -1])
      } else {
        const content = Buffer.from(await answer.arrayBuffer())
        const text = () => content.toString().replaceAll(new URL(route(url)).origin, new URL(url).origin)
        emit('didReceiveNetworkData', [id, responseType === 'text' ? text() : content.toString('base64')])
      }
      emit('didCompleteNetworkResponse', [id, '', false])
    } catch (error) {
      const isTimeout = Boolean(late?.aborted && !query.isAndroid)
      if (!abort.signal.aborted) emit('didCompleteNetworkResponse', [id, String(error), isTimeout])
    }
    running.delete(id)
    finite.delete(id)
  }

  return {
    /** iOS passes one object and expects a request id; Android passes nine values, including its own id. */
    sendRequest(...args: unknown[]) {
      if (args.length === 2) {
        const [query, done] = args as [Query, (id: number) => void]
        const id = ++lastId
        done(id)
        void send({ ...query, id })
      } else {
        const [method, url, id, pairs, data, responseType, incrementalUpdates, timeout] = args as [
          string,
          string,
          number,
          [string, string][],
          Body,
          string,
          boolean,
          number,
        ]
        const headers = Object.fromEntries(pairs)
        void send({ id, method, url, data, responseType, incrementalUpdates, timeout, headers, isAndroid: true })
      }
    },
    abortRequest: (id: number) => running.get(id)?.abort(),
    isWaiting: () => finite.size > 0,
    /** Aborts all requests, as the system does to a suspended app. Call the result once the app runs, to notify it. */
    cut() {
      const lost = [...running]
      for (const [, abort] of lost) abort.abort()
      return () => {
        for (const [id] of lost) emit('didCompleteNetworkResponse', [id, 'The network connection was lost.', false])
      }
    },
  }
}

export function createSockets(emit: Emit, route: Route) {
  const sockets = new Map<number, WebSocket>()
  return {
    connect(url: string, protocols: string[] | null, _options: object, id: number) {
      const socket = new WebSocket(route(url), protocols ?? [])
      sockets.set(id, socket)
      socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }))
      socket.on('message', (data, isBinary) =>
        emit('websocketMessage', {
          id,
          type: isBinary ? 'binary' : 'text',
          data: data.toString(isBinary ? 'base64' : 'utf8'),
        }),
      )
      socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: reason.toString() }))
      socket.on('error', ({ message }) => emit('websocketFailed', { id, message }))
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    sendBinary: (base64: string, id: number) => sockets.get(id)?.send(Buffer.from(base64, 'base64')),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
    /** Breaks all open connections, like the `cut` of requests. */
    cut() {
      const lost = [...sockets].filter(([, { readyState }]) => readyState <= WebSocket.OPEN)
      for (const [, socket] of lost) {
        socket.removeAllListeners().on('error', () => {})
        socket.terminate()
      }
      return () => {
        for (const [id] of lost) emit('websocketFailed', { id, message: 'Socket is not connected' })
      }
    },
    closeAll() {
      for (const socket of sockets.values()) socket.terminate()
    },
  }
}
