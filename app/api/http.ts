import { trackHeapEvent } from 'app/platform/analytics'
import axios, { type AxiosInstance, type AxiosRequestConfig, isAxiosError } from 'axios'
import { getGeneralApiProblem } from './general-api-problem'
import { toPattern, toUrl } from './path'
import { toQuery } from './query'
import type { Result } from './result'

export interface ApiConfig {
  url: string
  timeout: number
}

interface RequestOptions extends Pick<AxiosRequestConfig, 'data' | 'timeout'> {
  /** Query params; absent values are left out. */
  params?: object
  onUploadProgress?: (progress: UploadProgress) => void
  /** An absolute URL that replaces server and path. */
  absoluteUrl?: string
  /** The body's type; "bad-data" for any other. Without it a missing body counts as an empty record. */
  expects?: 'record' | 'list'
}

export interface UploadProgress {
  loaded: number
  total?: number
}

// biome-ignore lint/suspicious/noExplicitAny: each endpoint says what its body holds
type Read<Payload> = (body: any) => Payload
/** JSON, or a form that is still being built. */
type Body = object | Promise<FormData>

export type TokenSource = 'api-login' | 'user-store-set-user' | 'user-store-after-setup' | 'admin-store-login-as-user'

const TOKEN_HEADER = 'tolva-token'

/** Expected to answer "not found" often: not reported as an error. */
const isExpectedToFail = (path: string) => path.includes('/current-team') || path === '/lobby'

const fits = (body: unknown, expected: RequestOptions['expects']) =>
  !expected || (body !== null && typeof body === 'object' && Array.isArray(body) === (expected === 'list'))

/** The HTTP client of the app's own server. */
export class Http {
  private readonly client: AxiosInstance
  private token?: string

  constructor(private readonly config: ApiConfig) {
    this.client = axios.create({
      baseURL: config.url,
      timeout: config.timeout,
      headers: { Accept: 'application/json' },
      // An absolute URL in place of a path would send the user's token to another host.
      allowAbsoluteUrls: false,
      paramsSerializer: { serialize: toQuery },
      responseType: 'json',
      // Success without JSON is a success: many a server says "OK" in plain text.
      transitional: { silentJSONParsing: true, clarifyTimeoutError: true },
    })
  }

  setToken = (token: string, source: TokenSource) => {
    this.token = token
    trackHeapEvent({ name: 'tolva-token-set', payload: { source } })
  }

  deleteToken = () => {
    this.token = undefined
  }

  get = <Payload = unknown>(path: string, read?: Read<Payload>, options?: RequestOptions) =>
    this.send({ method: 'GET', url: path }, read, options)

  remove = <Payload = unknown>(path: string, read?: Read<Payload>, options?: RequestOptions) =>
    this.send({ method: 'DELETE', url: path }, read, options)

  post = <Payload = unknown>(path: string, data?: Body, read?: Read<Payload>, options?: RequestOptions) =>
    this.send({ method: 'POST', url: path, data }, read, options)

  patch = <Payload = unknown>(path: string, data?: Body, read?: Read<Payload>, options?: RequestOptions) =>
    this.send({ method: 'PATCH', url: path, data }, read, options)

  send = async <Payload = unknown>(
    request: AxiosRequestConfig,
    read?: Read<Payload>,
    { absoluteUrl, expects, ...options }: RequestOptions = {},
  ): Promise<Result<Payload>> => {
    const started = Date.now()
    const headers = { [TOKEN_HEADER]: this.token } // read now: the user may change while a form is built
    try {
      const sent = {
        ...request,
        url: toUrl(request.url ?? ''),
        headers,
        ...options,
        ...(absoluteUrl && this.away(absoluteUrl)),
      }
      const { data } = await this.client.request({ ...sent, data: await sent.data })
      if (!fits(data, expects)) return { kind: 'bad-data' }
      try {
        return { kind: 'ok', ...(read?.(typeof data === 'string' ? {} : (data ?? {})) as Payload) }
      } catch {
        return { kind: 'bad-data' }
      }
    } catch (error) {
      const { code, response } = isAxiosError(error) ? error : {}
      const problem = getGeneralApiProblem({ code, response })
      this.report(request, response?.status, Date.now() - started, problem)
      return problem
    }
  }

  /** The token is sent only to our own host. */
  private away(address: string): AxiosRequestConfig {
    const isOurs = new URL(address).origin === new URL(this.config.url).origin
    return { baseURL: '', url: address, allowAbsoluteUrls: true, ...(!isOurs && { headers: {} }) }
  }

  private report(
    { url = '', method }: AxiosRequestConfig,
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
