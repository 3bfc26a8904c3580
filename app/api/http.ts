import { trackHeapEvent } from 'app/platform/analytics'
import { delayUpdate, holdOpen } from 'app/platform/hold-open'
import { getGeneralApiProblem } from './general-api-problem'
import { toPattern, toUrl } from './path'
import { toQuery } from './query'
import type { ChangeResult, Result } from './result'
import { transport } from './transport'
import type { Exchange, TransportError } from './transport.types'

export interface ApiConfig {
  url: string
  timeout: number
}

interface RequestOptions extends Partial<Pick<Exchange, 'timeout' | 'onUploadProgress' | 'signal' | 'data'>> {
  /** Query params; absent values are left out. */
  params?: object
  /** An absolute URL that replaces server and path. */
  absoluteUrl?: string
  /** In place of the signed-in user's. */
  token?: string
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

/** Expected to answer "not found" often: not reported as an error. */
const isExpectedToFail = (path: string) => path.includes('/current-team') || path === '/lobby'

/** With a slash between them in any case: else what follows could change the host, and it would get the token. */
const join = (server: string, path: string) => `${server.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`

const withQuery = (url: string, query: string) => (query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url)

const fits = (body: unknown, expected: RequestOptions['expects']) =>
  !expected || (body !== null && typeof body === 'object' && Array.isArray(body) === (expected === 'list'))

/** The HTTP client of the app's own server. */
export class Http {
  private token?: string
  /** How many milliseconds the device's clock is ahead of the server's. */
  clockLead = 0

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

  remove = <Payload = unknown>(path: string, read?: Read<Payload>, options?: RequestOptions): ChangeResult<Payload> =>
    this.send({ method: 'DELETE', url: path }, read, options)

  post = <Payload = unknown>(
    path: string,
    data?: Body,
    read?: Read<Payload>,
    options?: RequestOptions,
  ): ChangeResult<Payload> => this.send({ method: 'POST', url: path, data }, read, options)

  patch = <Payload = unknown>(
    path: string,
    data?: Body,
    read?: Read<Payload>,
    options?: RequestOptions,
  ): ChangeResult<Payload> => this.send({ method: 'PATCH', url: path, data }, read, options)

  send = async <Payload = unknown>(
    request: Request,
    read?: Read<Payload>,
    { absoluteUrl, expects, params = {}, token = this.token, ...options }: RequestOptions = {},
  ): Promise<Result<Payload>> => {
    const started = Date.now()
    // A form is an upload, which ends with the page.
    const release = request.method === 'GET' ? () => {} : (request.data instanceof Promise ? holdOpen : delayUpdate)()
    const headers = { [TOKEN_HEADER]: token } // read now: the user may change while a form is built
    try {
      const { data, date } = await transport({
        timeout: this.config.timeout,
        data: await request.data,
        ...options,
        method: request.method,
        url: withQuery(absoluteUrl ?? join(this.config.url, toUrl(request.url)), toQuery(params)),
        // The token is sent only to our own host.
        headers: { Accept: 'application/json', ...(!absoluteUrl || this.isOurs(absoluteUrl) ? headers : {}) },
      })
      if (!absoluteUrl) this.clockLead = Date.now() - Date.parse(date ?? '') || this.clockLead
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
    } finally {
      release()
    }
  }

  private isOurs = (address: string) => new URL(address).origin === new URL(this.config.url).origin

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
