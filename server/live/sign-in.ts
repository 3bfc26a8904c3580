import { Hono } from 'hono'
import { createToken, readToken } from './tokens'

const SECONDS = 3600

/** The custom token for signing in to the live databases. */
export const customToken = (person: string) => createToken({ use: 'custom', sub: person })

function idToken(person: string) {
  const now = Math.floor(Date.now() / 1000)
  return createToken({ use: 'id', sub: person, user_id: person, iat: now, exp: now + SECONDS })
}
const refreshToken = (person: string) => createToken({ use: 'refresh', sub: person })

const refusal = (message: string) => ({ error: { code: 400, message } })

/** The live databases' sign-in service: exchanges a custom token for an id token. */
export const liveSignIn = new Hono()
  .post('/identitytoolkit.googleapis.com/v1/:method{accounts:signInWithCustomToken}', async (c) => {
    const person = readToken((await c.req.json()).token, 'custom')
    if (!person) return c.json(refusal('INVALID_CUSTOM_TOKEN'), 400)
    return c.json({ idToken: idToken(person), refreshToken: refreshToken(person), expiresIn: String(SECONDS) })
  })
  .post('/identitytoolkit.googleapis.com/v1/:method{accounts:lookup}', async (c) => {
    const person = readToken((await c.req.json()).idToken, 'id')
    return person ? c.json({ users: [{ localId: person }] }) : c.json(refusal('INVALID_ID_TOKEN'), 400)
  })
  .post('/securetoken.googleapis.com/v1/token', async (c) => {
    const { refresh_token } = await c.req.parseBody()
    const person = readToken(refresh_token, 'refresh')
    if (!person) return c.json(refusal('INVALID_REFRESH_TOKEN'), 400)
    const token = idToken(person)
    const answer = { access_token: token, id_token: token, refresh_token, user_id: person }
    return c.json({ ...answer, expires_in: String(SECONDS) })
  })
