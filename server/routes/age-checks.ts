import { ageStatus, provenBirthdays, readBirthday } from '../world/age-checks'
import { createRouter, refuse } from './create-router'
import { readBody, text } from './read-body'

export const ageChecks = createRouter()
  .get('/user-age-verification', (c) => c.json({ status: ageStatus(c.var.world, c.var.me.id) }))

  .post('/user-age-verification', async (c) => {
    const birthday = readBirthday((await readBody(c, { birthday: text })).birthday)
    if (!birthday) throw refuse(400, 'BadRequest')
    provenBirthdays(c.var.world).set(c.var.me.id, birthday)
    return c.json({})
  })
