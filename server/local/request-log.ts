import { createMiddleware } from 'hono/factory'
import { type AppEnv, sessionOf } from '../routes/create-router'
import { sessions } from '../world/sessions'
import { stateSlice } from '../world/world'

export interface LoggedRequest {
  method: string
  /** With its query. */
  path: string
  /** The user of the request's token. */
  user: string | null
  /** For a long body, only its length. */
  body: unknown
}

export const requestLog = stateSlice((): LoggedRequest[] => [])
/** Servers run for weeks. */
const MOST_LOGGED = 5000
/** In characters. Anybody may send a body, and once parsed it takes many times its size. */
const LONGEST = 10_000

/** Records the latest requests to the app's own server, for assertions. */
export const logRequests = createMiddleware<AppEnv>(async (c, next) => {
  const { world } = c.var
  const user = sessions(world).get(sessionOf(c))?.username ?? null
  const entry: LoggedRequest = { method: c.req.method, path: restPath(c.req.url), user, body: null }
  const log = requestLog(world)
  log.push(entry)
  if (log.length > MOST_LOGGED) log.shift()
  entry.body = await readBody(c.req)
  await next()
})

/** The path as in the app's endpoints: below the base URL, with its query. */
export function restPath(address: string) {
  const { pathname, search } = new URL(address)
  return pathname.replace(/^\/api/, '') + search
}

/** Files are recorded as name, type and size. */
async function readBody(request: {
  header(name: string): string | undefined
  text(): Promise<string>
  parseBody(): Promise<object>
}) {
  if (!request.header('content-type')?.startsWith('multipart/')) {
    const text = await request.text()
    if (text.length > LONGEST) return { length: text.length }
    try {
      return text ? JSON.parse(text) : null
    } catch {
      return text
    }
  }
  const parts = Object.entries(await request.parseBody().catch(() => ({})))
  const form = Object.fromEntries(
    parts.map(([name, value]) => [
      name,
      value instanceof File ? { name: value.name, type: value.type, size: value.size } : value,
    ]),
  )
  const { length } = JSON.stringify(form)
  return length > LONGEST ? { length } : form
}
