import { createServer, type IncomingHttpHeaders } from 'node:http'
import type { AddressInfo } from 'node:net'
import { buffer } from 'node:stream/consumers'
import { setTimeout } from 'node:timers/promises'

interface Recorded {
  /** "GET /path?query", as received. */
  asks: string
  headers: IncomingHttpHeaders
  /** JSON. */
  sends?: unknown
  /** The parts in order; of a file only its type. */
  form?: [name: string, value: string][]
}

async function readForm(type: string, body: Buffer) {
  const form = await new Response(new Uint8Array(body), { headers: { 'content-type': type } }).formData()
  const parts = form as unknown as Iterable<[string, string | File]>
  return [...parts].map(([name, part]): [string, string] => [name, typeof part === 'string' ? part : part.type])
}

/** A server that records requests and answers with the test's `reply`; a string is sent verbatim. */
export async function startRecordingServer() {
  const requests: Recorded[] = []
  const recorder = {
    url: '',
    requests,
    reply: {} as unknown,
    status: 200,
    headers: {},
    answersAfter: 0,
    stop: async () => {},
  }

  const server = createServer(async (request, response) => {
    const { method, url, headers } = request
    const body = await buffer(request)
    const type = headers['content-type'] ?? ''
    requests.push({
      asks: `${method} ${url}`,
      headers,
      ...(type.startsWith('multipart') && { form: await readForm(type, body) }),
      ...(type.startsWith('application/json') && { sends: JSON.parse(String(body)) }),
    })
    await setTimeout(recorder.answersAfter)
    response.writeHead(recorder.status, { 'content-type': 'application/json', ...recorder.headers })
    response.end(typeof recorder.reply === 'string' ? recorder.reply : JSON.stringify(recorder.reply))
  })
  await new Promise<void>((done) => server.listen(0, done))

  recorder.url = `http://localhost:${(server.address() as AddressInfo).port}`
  recorder.stop = () =>
    new Promise<void>((done) => {
      server.close(() => done())
      server.closeAllConnections()
    })
  return recorder
}
