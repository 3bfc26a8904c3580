import type { Realm } from '../engine/runtime'
import type { Route } from './network'

interface Init {
  method: string
  headers: [string, string][]
}

/** The native half of `fetch`, from which the app's response reads its data. */
export function installFetch({ NativeResponse }: Realm, route: Route, adopt: (value: unknown) => unknown) {
  const answers = new WeakMap<object, Response>()
  const read = (get: (answer: Response) => unknown) => ({
    get(this: object) {
      const answer = answers.get(this)
      return answer && adopt(get(answer))
    },
  })
  Object.defineProperties(NativeResponse.prototype, {
    status: read(({ status }) => status),
    statusText: read(({ statusText }) => statusText),
    url: read(({ url }) => url),
    redirected: read(({ redirected }) => redirected),
    _rawHeaders: read(({ headers }) => [...headers]),
    text: read((answer) => () => answer.text()),
  })

  return class NativeRequest {
    private readonly abort = new AbortController()
    constructor(private readonly response: object) {}

    async start(url: string, init: Init, body: Uint8Array<ArrayBuffer> | null) {
      answers.set(this.response, await fetch(route(url), { ...init, body, signal: this.abort.signal }))
    }
    cancel() {
      this.abort.abort()
    }
  }
}
