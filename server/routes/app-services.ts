import { acceptTerms, hasAcceptedTerms, versions } from '../world/versions'
import { createRouter } from './create-router'
import { readBody, text } from './read-body'

/** Needs no token. */
export const appVersion = createRouter().get('/app-update-notice', (c) =>
  c.json({ latestAppUpdateVersion: versions(c.var.world).app }),
)

export const appServices = createRouter()
  .get('/user-policy-update-accepts/new-policy-update', (c) => {
    const { world, me } = c.var
    return c.json({ newPolicyUpdate: !hasAcceptedTerms(world, me), version: versions(world).terms })
  })
  .post('/user-policy-update-accepts/save-accept', async (c) => {
    const { version } = await readBody(c, { version: text })
    acceptTerms(c.var.world, c.var.me, version)
    return c.json({})
  })
  .post('/user-feedback', async (c) => {
    const { category, message } = await readBody(c, { category: text, message: text })
    c.var.world.log(`Feedback of ${c.var.me.username}: ${category}, ${message}`)
    return c.json({})
  })
  .post('/metrics', (c) => c.json({}))
