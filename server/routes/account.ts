import { LONGEST } from 'app/api/records/limits'
import type { Context } from 'hono'
import { mayLookUp } from '../world/contact-lookups'
import { devices } from '../world/devices'
import { forgetKeys } from '../world/forget'
import { deletePerson, personWithPhone } from '../world/people'
import { isCode, phoneChecks, sendCode } from '../world/phone-checks'
import { changePortrait } from '../world/portraits'
import { HOUR } from '../world/rate-limits'
import { endSession, leaveForAnother } from '../world/sessions'
import { onDeletion, stateSlice } from '../world/world'
import { type AppEnv, createRouter, refuse, sessionOf } from './create-router'
import { keepPortrait } from './keep-upload'
import { file, number, optional, phone, readBody, readWhole, text, textUpTo } from './read-body'
import { checkUsername } from './usernames'

/** The id of each user's pending check of a new number. */
const newPhones = stateSlice(() => new Map<string, string>())
onDeletion(newPhones, forgetKeys)

/** Sessions that have proved the account's phone number, and until when that counts. */
const proofs = stateSlice(() => new Map<string, number>())

/** Changing the number requires proof of the current one: an open browser mustn't be enough to take over an account. */
function checkNewPhone(c: Context<AppEnv>, phone: Parameters<typeof personWithPhone>[1]) {
  const { world, me } = c.var
  const owner = personWithPhone(world, phone)
  if (owner === me) return
  if (owner) throw refuse(409, 'Conflict')
  const isProven = (proofs(world).get(sessionOf(c)) ?? 0) > Date.now()
  if (me.phone_number && !isProven) throw refuse(403, 'PHONE_NUMBER_KNOWN')
}

export const account = createRouter()
  .get('/users/me', (c) => c.json(c.var.me))

  .patch('/users/me', async (c) => {
    const { world, me } = c.var
    const {
      username = me.username,
      first_name = me.first_name,
      last_name = me.last_name,
      birthday = me.birthday,
    } = await readBody(c, {
      username: optional(text),
      first_name: optional(textUpTo(LONGEST.name)),
      last_name: optional(textUpTo(LONGEST.name)),
      birthday: optional(number),
    })
    if (username !== me.username) checkUsername(world, username)
    return c.json(Object.assign(me, { username, first_name, last_name, birthday }))
  })

  .post('/upload-profile-pic', async (c) => {
    const { image } = await readBody(c, { image: file })
    const url = await keepPortrait(c.var.world, image)
    changePortrait(c.var.world, c.var.me, url)
    return c.json({ url })
  })

  .post('/users/:id/delete-user', async (c) => {
    const { world, me } = c.var
    if (c.req.param('id') !== me.id) throw refuse(403, 'NotAuthorized')
    const isProven = me.phone_number
      ? personWithPhone(world, await readWhole(c, phone)) === me
      : (await readBody(c, { username: text })).username === me.username
    if (!isProven) throw refuse(400, me.phone_number ? 'INVALID_PHONE_NUMBER' : 'BadRequest')
    deletePerson(world, me)
    return c.json({})
  })

  /** For users who signed in by password. */
  .post('/users-verify-phone', async (c) => {
    const { world, me } = c.var
    const given = await readWhole(c, phone)
    // Limited, since the response reveals whether the number has an account.
    if (!mayLookUp(world, me.id, [given.phone_country_code + given.phone_number])) throw refuse(429, 'TooManyRequests')
    checkNewPhone(c, given)
    const sent = sendCode(world, me.id, given)
    if (sent === null) throw refuse(429, 'TooManyRequests')
    if (!sent) throw refuse(400, 'INVALID_PHONE_NUMBER')
    newPhones(world).set(me.id, sent.id)
    return c.json({})
  })
  .post('/users-verify-phone-code', async (c) => {
    const { world, me } = c.var
    const { code } = await readBody(c, { code: text })
    const check = phoneChecks(world).get(newPhones(world).get(me.id) ?? '')
    if (!check || !isCode(world, check, code)) throw refuse(400, 'INVALID_PHONE_CODE')
    const { id, phone_number, phone_country_code } = check
    checkNewPhone(c, check)
    Object.assign(me, { phone_number, phone_country_code })
    proofs(world).set(sessionOf(c), Date.now() + HOUR / 2)
    phoneChecks(world).delete(id)
    return c.json({})
  })

  .post('/users-fcm-token', async (c) => {
    const { fcm_token } = await readBody(c, { fcm_token: text })
    devices(c.var.world).set(fcm_token, sessionOf(c))
    return c.json({})
  })

  /** The app's last request at a sign-out; `switching` where an administrator goes on as another user, or returns. */
  .delete('/users-fcm-token', (c) => {
    const { world } = c.var
    const device = c.req.query('fcm_token') ?? ''
    if (devices(world).get(device) === sessionOf(c)) devices(world).delete(device)
    const end = c.req.query('switching') ? leaveForAnother : endSession
    end(world, sessionOf(c))
    return c.json({})
  })
