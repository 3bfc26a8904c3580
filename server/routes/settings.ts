import { changeSettings, settingsOf } from '../world/settings'
import { createRouter } from './create-router'

export const settings = createRouter()
  .get('/user-settings/:namespace', (c) => c.json(settingsOf(c.var.world, c.var.me, c.req.param('namespace'))))

  .patch('/user-settings/:namespace', async (c) => {
    const changes = (await c.req.json()).settings
    return c.json(changeSettings(c.var.world, c.var.me, c.req.param('namespace'), changes))
  })
