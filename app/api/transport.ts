import { watchStandstill } from 'app/platform/lifecycle/standstill'
import axios from 'axios'
import type { Answer, Exchange, Transport, TransportError } from './transport.types'

const client = axios.create({
  responseType: 'json',
  // A successful response needn't be JSON: many servers send a plain "OK".
  transitional: { silentJSONParsing: true, clarifyTimeoutError: true },
})

const request = async (exchange: Exchange): Promise<Answer> => {
  const { status, data, headers } = await client.request(exchange)
  return { status, data, header: (name) => headers[name] }
}

/** Large files take long on slow networks: only a standstill counts as a time-out. */
const upload = (exchange: Exchange) =>
  new Promise<Answer>((resolve, reject) => {
    const stop = new AbortController()
    const giveUp = () => {
      reject({ code: 'ETIMEDOUT' } satisfies TransportError)
      stop.abort()
    }
    const watch = watchStandstill(exchange.timeout, giveUp)
    if (exchange.signal?.aborted) stop.abort()
    exchange.signal?.addEventListener('abort', () => stop.abort())
    request({
      ...exchange,
      timeout: 0,
      signal: stop.signal,
      onUploadProgress(progress) {
        watch.progress()
        exchange.onUploadProgress?.(progress)
      },
    })
      .then(resolve, reject)
      .finally(watch.stop)
  })

export const transport: Transport = (exchange) => (exchange.onUploadProgress ? upload : request)(exchange)
