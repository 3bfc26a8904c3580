import type { Context } from 'hono'
import { isPassword } from '../world/passwords'
import { addPerson, personNamed, personWithPhone } from '../world/people'
import { isCode, phoneChecks, sendCode, sendCodeAgain } from '../world/phone-checks'
import { signInAs } from '../world/sessions'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { phone, readBody, readWhole, text } from './read-body'
import { senderOf } from './sender'
import { checkUsername } from './usernames'

/** Signing in and signing up look the same until the code is entered, so as not to reveal who has an account. */
export const signIn = createRouter()
  .post('/login-passwordless', startWithPhone)
  .post('/register-with-phone', startWithPhone)
  .post('/login-passwordless/:id/code', (c) => answerWithCode(c, c.req.param('id')))
  .post('/registration-temp-users/:id/verify-phone-code', (c) => answerWithCode(c, c.req.param('id')))
  .post('/login-passwordless/:id/resend-phone-code', (c) => sendAgain(c, c.req.param('id')))
  .post('/registration-temp-users/:id/resend-phone-code', (c) => sendAgain(c, c.req.param('id')))

  .post('/registration-temp-users/:id/info', async (c) => {
    const { code, username } = await readBody(c, { code: text, username: text })
    const check = phoneChecks(c.var.world).get(c.req.param('id'))
    if (!check || !isCode(c.var.world, check, code)) throw refuse(400, 'INVALID_PHONE_CODE')
    checkUsername(c.var.world, username)
    check.username = username
    return c.json({})
  })

  .post('/registration-temp-users/:id/create-user', async (c) => {
    const { world } = c.var
    const { code } = await readBody(c, { code: text })
    const check = found(phoneChecks(world).get(c.req.param('id')))
    if (!isCode(world, check, code)) throw refuse(400, 'INVALID_PHONE_CODE')
    const { id, username, phone_number, phone_country_code } = check
    if (!username) throw refuse(400, 'BadRequest')
    if (personWithPhone(world, check)) {
      // Another attempt was quicker. This one is over: a new code signs in.
      phoneChecks(world).delete(id)
      throw refuse(404, 'NotFound')
    }
    checkUsername(world, username) // it may have been taken meanwhile
    phoneChecks(world).delete(id)
    return c.json(signInAs(world, addPerson(world, { username, phone_number, phone_country_code })))
  })

  .post('/login', async (c) => {
    const { username, password } = await readBody(c, { username: text, password: text })
    const person = personNamed(c.var.world, username)
    const isRight = person && isPassword(c.var.world, senderOf(c), person, password)
    if (person && isRight === undefined) throw refuse(429, 'TooManyRequests')
    if (!person || !isRight) throw refuse(401, 'NotAuthorized')
    return c.json(signInAs(c.var.world, person))
  })

async function startWithPhone(c: Context<AppEnv>) {
  const sent = sendCode(c.var.world, senderOf(c), await readWhole(c, phone))
  if (sent === null) throw refuse(429, 'TooManyRequests')
  if (!sent) throw refuse(400, 'INVALID_PHONE_NUMBER')
  return c.json(sent)
}

function sendAgain(c: Context<AppEnv>, id: string) {
  const { world } = c.var
  if (!sendCodeAgain(world, senderOf(c), found(phoneChecks(world).get(id)))) throw refuse(429, 'TooManyRequests')
  return c.json({})
}

async function answerWithCode(c: Context<AppEnv>, id: string) {
  const { world } = c.var
  const { code } = await readBody(c, { code: text })
  const check = found(phoneChecks(world).get(id))
  if (!isCode(world, check, code)) throw refuse(400, 'INVALID_PHONE_CODE')
  const person = personWithPhone(world, check)
  if (!person) return c.json({ isTempRegistrationUser: true })
  phoneChecks(world).delete(id)
  return c.json(signInAs(world, person))
}
