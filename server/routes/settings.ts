import { changeSettings, settingsOf } from '../world/settings'
import { createRouter } from './create-router'
import { anything, dictionaryOf, readBody } from './read-body'

export const settings = createRouter()
  .get('/user-settings/:namespace', (c) => c.json(settingsOf(c.var.world, c.var.me, c.req.param('namespace'))))

  .patch('/user-settings/:namespace', async (c) => {
    const { settings } = await readBody(c, { settings: dictionaryOf(anything) })
    return c.json(changeSettings(c.var.world, c.var.me, c.req.param('namespace'), settings))
  })
