import type { HonoRequest, MiddlewareHandler } from 'hono'
import { type AppEnv, refuse, sessionOf } from './routes/create-router'
import { MAX_UPLOAD } from './routes/keep-upload'
import { sessions } from './world/sessions'

/** Applies to everything but files. Parsing a body blocks all other requests. */
const MAX_BODY = 1024 * 1024
/** A signed-in user's form may contain two files. */
const MAX_FORM = 2 * MAX_UPLOAD

const tooLarge = () => refuse(413, 'TooLarge')

/** Undefined if there is more. */
async function readUpTo(most: number, body: ReadableStream<Uint8Array>) {
  const reader = body.getReader()
  const pieces: Uint8Array[] = []
  let length = 0
  for (;;) {
    const { done, value } = await reader.read()
    if (done) return Buffer.concat(pieces)
    length += value.length
    if (length > most) return
    pieces.push(value)
  }
}

/** The length of a form without the parts that may be files. Stops counting once it exceeds the limit. */
function lengthWithoutFiles(form: Buffer, boundary: string) {
  let length = 0
  for (let start = 0; start < form.length && length <= MAX_BODY; ) {
    const next = form.indexOf(boundary, start + 1)
    const part = form.subarray(start, next < 0 ? form.length : next)
    const head = part.subarray(0, Math.max(0, part.indexOf('\r\n\r\n')))
    length += head.includes('filename') ? head.length : part.length
    start += part.length
  }
  return length
}

/** The length of all text fields. A part that mentions a file name may still be text, which only parsing tells. */
async function lengthOfTexts(request: HonoRequest) {
  const values = Object.values(await request.parseBody().catch(() => ({}))).flat()
  return values.reduce((length, value) => length + (typeof value === 'string' ? value.length : 0), 0)
}

/** Replaces Hono's own limit, which fails for chunked bodies: it copies the request, and Node's can't be copied. */
export const limitBodies: MiddlewareHandler<AppEnv> = async (c, next) => {
  // Any other notation could yield one boundary here and another in the form's parser.
  const [, boundary] = c.req.header('content-type')?.match(/^multipart\/form-data; ?boundary=([^\s",;]{1,70})$/) ?? []
  const token = sessionOf(c)
  const isMember = sessions(c.var.world).has(token)
  const most = boundary && isMember ? MAX_FORM : MAX_BODY
  // If the session has ended, the user must learn that, not that their picture is too large.
  const tooMuch = () => (boundary && token && !isMember ? refuse(401, 'NotAuthorized') : tooLarge())
  if (Number(c.req.header('content-length')) > most) throw tooMuch()
  const { method, headers, body } = c.req.raw
  if (c.req.header('transfer-encoding') && body) {
    const whole = await readUpTo(most, body)
    if (!whole) throw tooMuch()
    c.req.raw = new Request(c.req.url, { method, headers, body: whole })
  }
  if (boundary) {
    if (lengthWithoutFiles(Buffer.from(await c.req.arrayBuffer()), `--${boundary}`) > MAX_BODY) throw tooLarge()
    if ((await lengthOfTexts(c.req)) > MAX_BODY) throw tooLarge()
  }
  return next()
}
