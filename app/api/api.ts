import { API } from 'app/config/build-config'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { createEndpoints, type Endpoints } from './endpoints'
import { type ApiConfig, Http, type TokenSource } from './http'

export const DEFAULT_API_CONFIG: ApiConfig = { url: API, timeout: 20_000 }

const WithEndpoints = class {
  constructor(http: Http) {
    Object.assign(this, createEndpoints(http))
  }
} as new (
  http: Http,
) => Endpoints

/** The client of the app's own server: one instance, reached as `environment.api`. */
export class Api extends WithEndpoints {
  private readonly http: Http

  constructor(config = DEFAULT_API_CONFIG) {
    const http = new Http(config)
    super(http)
    this.http = http
  }

  /**
   * Whether the server supports idempotency keys, without which an automatic retry could repeat a change. False until
   * its first successful response.
   */
  get knowsKeys() {
    return this.http.knowsKeys
  }

  /** Converts a server timestamp to the device's clock. */
  toDeviceTime = (date: Date) => date.getTime() + this.http.clockLead

  setUserToken(token: string, source: TokenSource) {
    this.http.setToken(token, source)
  }

  deleteUserToken(source: 'user-store-logout') {
    this.http.deleteToken()
    trackHeapEvent({ name: 'tolva-token-deleted', payload: { source } })
  }
}
