import { delayUpdate, holdOpen } from 'app/platform/lifecycle/hold-open'
import { startStopwatch } from 'app/platform/lifecycle/standstill'
import { randomId } from 'app/platform/random-id'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { delaySignOut } from 'app/utils/before-sign-out'
import { getGeneralApiProblem } from './general-api-problem'
import { toPattern, toUrl } from './path'
import { toQuery } from './query'
import { isUnanswered, type Result } from './result'
import { transport } from './transport'
import type { Exchange, TransportError } from './transport.types'

export interface ApiConfig {
  url: string
  timeout: number
}

export interface RequestOptions extends Partial<Pick<Exchange, 'timeout' | 'onUploadProgress' | 'signal' | 'data'>> {
  /** Query params; absent values are left out. */
  params?: object
  /** An absolute URL that replaces server and path. */
  absoluteUrl?: string
  /** Replaces the signed-in user's token. */
  token?: string
  /**
   * Idempotency key: the server applies a change only once per key, and repeats its first response. Changes get a key
   * automatically; pass one for whatever may be retried later, e.g. after a restart.
   */
  key?: string
  /** A store keeps the form until it is delivered, even across restarts, so browsers don't ask before closing. */
  isKept?: boolean
  /** The body's type; "bad-data" for any other. Without it a missing body counts as an empty record. */
  expects?: 'record' | 'list'
}

// biome-ignore lint/suspicious/noExplicitAny: each endpoint says what its body holds
type Read<Payload> = (body: any) => Payload
/** JSON, or a form that is still being built. */
type Body = object | Promise<FormData>

interface Request {
  method: string
  url: string
  data?: Body
}

export type TokenSource = 'api-login' | 'user-store-set-user' | 'user-store-after-setup'

const TOKEN_HEADER = 'tolva-token'
const KEY_HEADER = 'idempotency-key'
/** Response header of servers that support idempotency keys. */
const KEYS_KNOWN_HEADER = 'accept-idempotency-key'

/** Shortest timeout worth a retry: no response arrives sooner. */
const SHORTEST_MILLIS = 100

/** For a change that is interrupted each time the user switches back to their game. */
const MOST_ATTEMPTS = 6

/** Paths that often respond with "not found": none of their failures is reported. */
const isExpectedToFail = (path: string) => path.includes('/current-team') || path === '/lobby'

/** Always puts a slash in between: otherwise the path could change the host, which would then get the token. */
const join = (server: string, path: string) => `${server.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`

const withQuery = (url: string, query: string) => (query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url)

const fits = (body: unknown, expected: RequestOptions['expects']) =>
  !expected || (body !== null && typeof body === 'object' && Array.isArray(body) === (expected === 'list'))

/**
 * A lost connection is noticed within this many milliseconds; later, it is a time-out. The errors don't tell: Android
 * reports time-outs as lost connections, and phones may report the connections that they cut during sleep as time-outs.
 */
const SOON = 2000

/** After a return, the first requests are often lost with their old connection: they are sent again at once. */
async function repeatIfLost<R extends Result>(send: () => Promise<R>, isWanted: () => boolean): Promise<R> {
  const time = startStopwatch()
  const result = await send()
  const { ran } = time.read()
  time.stop()
  return result.kind !== 'ok' && result.temporary && ran < SOON && isWanted() ? send() : result
}

/** The HTTP client of the app's own server. */
export class Http {
  private token?: string
  /** How many milliseconds the device's clock is ahead of the server's. */
  clockLead = 0
  /** Whether the server supports idempotency keys: without them, an automatic retry might apply a change twice. */
  knowsKeys = false

  constructor(private readonly config: ApiConfig) {}

  setToken = (token: string, source: TokenSource) => {
    this.token = token
    trackHeapEvent({ name: 'tolva-token-set', payload: { source } })
  }

  deleteToken = () => {
    this.token = undefined
  }

  get = <Payload = unknown>(path: string, read?: Read<Payload>, options?: RequestOptions) =>
    this.send({ method: 'GET', url: path }, read, options)

  remove = <Payload = unknown>(
    path: string,
    read?: Read<Payload>,
    options?: RequestOptions,
  ): Promise<Result<Payload>> => this.send({ method: 'DELETE', url: path }, read, options)

  post = <Payload = unknown>(
    path: string,
    data?: Body,
    read?: Read<Payload>,
    options?: RequestOptions,
  ): Promise<Result<Payload>> => this.send({ method: 'POST', url: path, data }, read, options)

  patch = <Payload = unknown>(
    path: string,
    data?: Body,
    read?: Read<Payload>,
    options?: RequestOptions,
  ): Promise<Result<Payload>> => this.send({ method: 'PATCH', url: path, data }, read, options)

  /**
   * Retries an unanswered change once, within the same timeout (uploads get a new one). If the phone cut the request
   * off by suspending the app, it is sent again when the app resumes.
   */
  send = async <Payload = unknown>(
    request: Request,
    read?: Read<Payload>,
    { token = this.token, key: ownKey, isKept, timeout = this.config.timeout, ...options }: RequestOptions = {},
  ): Promise<Result<Payload>> => {
    if (request.method === 'GET') {
      const isSameUser = () => token === this.token // no request may follow a sign-out, which ends the session
      return repeatIfLost(() => this.exchange(request, read, { ...options, token, timeout }), isSameUser)
    }
    // Forms are uploads, which closing the page would cancel.
    const release = (request.data instanceof Promise && !isKept ? holdOpen : delayUpdate)()
    const endDelay = delaySignOut() // which ends the session: the server would refuse what is still on its way
    const key = token && this.isOurs(options.absoluteUrl) ? (ownKey ?? randomId()) : undefined
    const keyed = { ...options, token, key }
    const isUpload = Boolean(options.onUploadProgress)
    const time = startStopwatch()
    let left = timeout
    let isSecond = false
    try {
      for (let attempt = 1; ; attempt++) {
        const result = await this.exchange(request, read, { ...keyed, timeout: left })
        if (result.kind === 'ok') return result
        const { ran, hasSlept } = time.read()
        left = isUpload ? timeout : timeout - ran
        const isOver = isSecond || left < SHORTEST_MILLIS || (isUpload && result.kind === 'timeout')
        const mayRepeat = key && this.knowsKeys && (hasSlept ? attempt < MOST_ATTEMPTS : !isOver)
        if (!mayRepeat || !isUnanswered(result)) return attempt > 1 ? { ...result, isRepeated: true } : result
        isSecond = !hasSlept
      }
    } finally {
      time.stop()
      release()
      endDelay()
    }
  }

  private async exchange<Payload>(
    request: Request,
    read: Read<Payload> | undefined,
    { absoluteUrl, expects, params = {}, token, key, ...options }: RequestOptions & { timeout: number },
  ): Promise<Result<Payload>> {
    const started = Date.now()
    const headers = { [TOKEN_HEADER]: token, [KEY_HEADER]: key }
    try {
      const { data, header } = await transport({
        data: await request.data,
        ...options,
        method: request.method,
        url: withQuery(absoluteUrl ?? join(this.config.url, toUrl(request.url)), toQuery(params)),
        // The token is sent only to our own host.
        headers: { Accept: 'application/json', ...(this.isOurs(absoluteUrl) && headers) },
      })
      if (!absoluteUrl) {
        this.clockLead = Date.now() - Date.parse(header('date') ?? '') || this.clockLead
        this.knowsKeys = Boolean(header(KEYS_KNOWN_HEADER))
      }
      if (!fits(data, expects)) return { kind: 'bad-data' }
      try {
        return { kind: 'ok', ...(read?.(typeof data === 'string' ? {} : (data ?? {})) as Payload) }
      } catch {
        return { kind: 'bad-data' }
      }
    } catch (error) {
      const { code, response } = (error ?? {}) as TransportError
      const problem = getGeneralApiProblem({ code, response })
      this.report(request, response?.status, Date.now() - started, problem)
      return problem
    }
  }

  private isOurs = (address?: string) => !address || new URL(address).origin === new URL(this.config.url).origin

  private report(
    { url, method }: Request,
    status: number | undefined,
    duration: number,
    problem: { message?: string; code?: string },
  ) {
    if (isExpectedToFail(url)) return
    const { message = '', code = '' } = problem
    trackHeapEvent({
      name: 'api-request-error',
      payload: { url: toPattern(url), method, status, duration, message, code },
    })
  }
}
