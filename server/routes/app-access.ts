import { hasAccess, isInvited, letIn } from '../world/app-access'
import { enterMailedCode, mailCode } from '../world/mailed-codes'
import { HOUR, limit } from '../world/rate-limits'
import { createRouter, refuse } from './create-router'
import { readBody, text } from './read-body'

const subjectFor = (person: string) => `access ${person}`

const wrongCodes = limit(5, HOUR)

export const appAccess = createRouter()
  /** Only the status matters. */
  .get('/user-app-access', (c) => {
    if (!hasAccess(c.var.world, c.var.me.id)) throw refuse(403, 'NotAuthorized')
    return c.json({})
  })

  .post('/user-app-access/email', async (c) => {
    const { world, me } = c.var
    const { email } = await readBody(c, { email: text })
    if (!isInvited(world, email)) throw refuse(404, 'NotFound')
    if (!mailCode(world, me.id, subjectFor(me.id), email)) throw refuse(429, 'TooManyRequests')
    return c.json({})
  })

  .post('/user-app-access/email-code', async (c) => {
    const { world, me } = c.var
    if (wrongCodes.isReached(world, me.id)) throw refuse(429, 'TooManyRequests')
    const { code } = await readBody(c, { code: text })
    const mail = enterMailedCode(world, subjectFor(me.id), code)
    if (!mail) {
      wrongCodes.add(world, me.id)
      throw refuse(400, 'INVALID_CODE', 'Incorrect Code. Please try again.')
    }
    letIn(world, me.id, mail.to)
    return c.json({})
  })
