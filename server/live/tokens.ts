import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'

const KEPT = 'node_modules/.cache'

/** Saved on disk, so that users stay signed in when the server restarts. */
function readSecret() {
  mkdirSync(KEPT, { recursive: true })
  try {
    writeFileSync(`${KEPT}/live-secret`, randomBytes(32), { flag: 'wx', mode: 0o600 })
  } catch {
    // It exists already.
  }
  return readFileSync(`${KEPT}/live-secret`)
}
let secret: Buffer | undefined

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')

function sign(text: string) {
  secret ??= readSecret()
  return createHmac('sha256', secret).update(text).digest('base64url')
}

interface Claims {
  use: 'custom' | 'id' | 'refresh'
  /** The person's id. */
  sub: string
  /** In seconds. */
  exp?: number
}

/** A token in the clients' format. */
export function createToken(claims: Claims & Record<string, unknown>) {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`
  return `${content}.${sign(content)}`
}

/** The id of the user whom a token was issued to; undefined if it is forged, expired or meant for another use. */
export function readToken(token: unknown, use: Claims['use']) {
  const [head, body = '', signature = ''] = String(token).split('.')
  const [given, expected] = [Buffer.from(signature), Buffer.from(sign(`${head}.${body}`))]
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return
  const claims: Claims = JSON.parse(Buffer.from(body, 'base64url').toString())
  const isValid = claims.use === use && (claims.exp ?? Number.POSITIVE_INFINITY) * 1000 > Date.now()
  return isValid ? claims.sub : undefined
}
