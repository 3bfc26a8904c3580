import { externalAccountsOf, linkAccount, unlinkAccount } from '../world/external-accounts'
import { createRouter, refuse } from './create-router'
import { readBody, text } from './read-body'

export const externalAccounts = createRouter()
  .get('/external-accounts', (c) => c.json(externalAccountsOf(c.var.world, c.var.me.id)))

  /** Receives all parameters that the sign-on page returned. The code contains the account's name. */
  .post('/external-accounts/:provider', async (c) => {
    const { code, state } = await readBody(c, { code: text, state: text })
    const name = Buffer.from(code, 'base64url').toString()
    const outcome = linkAccount(c.var.world, c.var.me.id, c.req.param('provider'), state, name)
    if (outcome === 'taken') throw refuse(409, 'Conflict', 'The account belongs to another user.')
    if (outcome === 'refused') throw refuse(400, 'BadRequest')
    return c.json({})
  })

  .delete('/external-accounts/:provider', (c) => {
    unlinkAccount(c.var.world, c.var.me.id, c.req.param('provider'))
    return c.json({})
  })
