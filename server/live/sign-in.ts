import { Hono } from 'hono'

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')

/** A token in the clients' format, unsigned. */
const unsigned = (claims: object) => `${encode({ alg: 'none', typ: 'JWT' })}.${encode(claims)}.`

function personIn(token: unknown): string | undefined {
  try {
    const claims = JSON.parse(Buffer.from(String(token).split('.')[1] ?? '', 'base64url').toString())
    return claims.uid ?? claims.sub
  } catch {
    return undefined
  }
}

/** The custom token for signing in to the live databases. */
export const customToken = (personId: string) => unsigned({ uid: personId })

function idToken(personId: string) {
  const now = Math.floor(Date.now() / 1000)
  return unsigned({ sub: personId, user_id: personId, iat: now, exp: now + 3600 })
}

const EXPIRES_IN = '3600'

/** The live databases' sign-in service: exchanges a custom token for an id token. */
export const liveSignIn = new Hono()
  .post('/identitytoolkit.googleapis.com/v1/:method{accounts:signInWithCustomToken}', async (c) => {
    const person = personIn((await c.req.json()).token)
    if (!person) return c.json({ error: { code: 400, message: 'INVALID_CUSTOM_TOKEN' } }, 400)
    return c.json({ idToken: idToken(person), refreshToken: person, expiresIn: EXPIRES_IN })
  })
  .post('/identitytoolkit.googleapis.com/v1/:method{accounts:lookup}', async (c) =>
    c.json({ users: [{ localId: personIn((await c.req.json()).idToken) }] }),
  )
  .post('/securetoken.googleapis.com/v1/token', async (c) => {
    const person = String((await c.req.parseBody()).refresh_token)
    const token = idToken(person)
    const answer = { access_token: token, id_token: token, refresh_token: person, user_id: person }
    return c.json({ ...answer, expires_in: EXPIRES_IN })
  })
