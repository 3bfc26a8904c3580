import { multipart } from './multipart'
import type { Answer, Exchange, Transport, TransportError } from './transport.types'

const refuse = (error: TransportError) => Promise.reject(error)

/** A successful response needn't be JSON: many servers send a plain "OK". */
const parse = (text: string) => {
  try {
    return text ? JSON.parse(text) : null
  } catch {
    return text
  }
}

const toBody = (data: Exchange['data']) => (data instanceof FormData ? multipart(data) : data && JSON.stringify(data))

const toHeaders = ({ headers, data }: Exchange) => {
  const given = Object.entries({ ...headers, ...(data && !(data instanceof FormData) && JSON_BODY) })
  return given.filter((header): header is [string, string] => header[1] !== undefined)
}
const JSON_BODY = { 'Content-Type': 'application/json' }

async function exchangeByFetch(exchange: Exchange): Promise<Answer> {
  const { method, url, data, timeout } = exchange
  const signal = timeout ? AbortSignal.timeout(timeout) : undefined
  // Lets the request outlive the page. Browsers allow that only for small bodies.
  const keepalive = globalThis.document?.visibilityState === 'hidden' && !(data instanceof FormData)
  const response = await fetch(url, { method, signal, keepalive, body: toBody(data), headers: toHeaders(exchange) })
  return { status: response.status, data: parse(await response.text()), header: (name) => response.headers.get(name) }
}

/** `fetch` doesn't report upload progress. */
const upload = (exchange: Exchange) =>
  new Promise<Answer>((resolve, reject) => {
    const { signal } = exchange
    const request = new XMLHttpRequest()
    request.open(exchange.method, exchange.url)
    for (const [name, value] of toHeaders(exchange)) request.setRequestHeader(name, value)
    request.timeout = exchange.timeout
    const header = (name: string) => request.getResponseHeader(name)
    request.onload = () => resolve({ status: request.status, data: parse(request.responseText), header })
    const end = () => reject(new DOMException('', 'AbortError'))
    request.onerror = () => reject(new TypeError('Network Error'))
    request.onabort = end
    request.ontimeout = () => reject(new DOMException('', 'TimeoutError'))
    const start = performance.now()
    request.upload.onprogress = ({ loaded, total }) => {
      request.timeout = performance.now() - start + exchange.timeout // only a standstill counts
      exchange.onUploadProgress?.({ loaded, total })
    }
    if (signal?.aborted) return end()
    signal?.addEventListener('abort', () => request.abort())
    request.send(toBody(exchange.data))
  })

const codes: Record<string, string> = { TimeoutError: 'ETIMEDOUT', AbortError: 'ERR_CANCELED' }

export const transport: Transport = async (exchange) => {
  const answering = exchange.onUploadProgress ? upload(exchange) : exchangeByFetch(exchange)
  const response = await answering.catch((error: Error) => refuse({ code: codes[error.name] ?? 'ERR_NETWORK' }))
  return response.status >= 200 && response.status < 300 ? response : refuse({ response })
}
