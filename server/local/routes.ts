import { Hono } from 'hono'
import { idempotency } from '../answer-once'
import { documents, MAINTENANCE } from '../live/documents'
import { push } from '../live/push'
import { relays } from '../live/voice'
import { type AppEnv, found, refuse } from '../routes/create-router'
import { liveThroughYear } from '../world/busy-year'
import { changeScores } from '../world/contest/news'
import { findReward, giveReward, updateRewards } from '../world/event-rewards'
import { events, repeatEvents } from '../world/events'
import { flags } from '../world/flags'
import { matchmaking } from '../world/looking-for-group/matchmaking'
import { mails } from '../world/mailed-codes'
import { personNamed } from '../world/people'
import { repeatSeedPosts } from '../world/post-seeds'
import { posts } from '../world/posts'
import { versions } from '../world/versions'
import type { WorldKind } from '../world/world'
import { failures } from './failures'
import { requestLog } from './request-log'

/** For tests and manual experiments; the real server has none of this. */
export const localRoutes = (reset: (kind: WorldKind) => void) =>
  new Hono<AppEnv>()
    .post('/reset', async (c) => {
      const { world = 'full' } = await c.req.json().catch(() => ({}))
      if (world !== 'full' && world !== 'bare')
        throw refuse(400, 'BadRequest', 'There are the worlds "full" and "bare".')
      reset(world)
      return c.json({})
    })

    .post('/fail', async (c) => {
      const { method, path, ...failure } = await c.req.json()
      if (!method || !path) throw refuse(400, 'BadRequest', 'Say which requests are to fail: "method" and "path".')
      failures(c.var.world).push({ times: 1, ...failure, path, method: method.toUpperCase() })
      return c.json({})
    })

    .get('/requests', (c) => c.json(requestLog(c.var.world)))

    .get('/mails', (c) => c.json(mails(c.var.world)))

    .post('/push', async (c) => {
      const { user, data = {}, ...message } = await c.req.json()
      const { id } = found(personNamed(c.var.world, user))
      return c.json({ delivered: push(c.var.world, id, { ...message, data }) })
    })

    .post('/versions', async (c) => c.json(Object.assign(versions(c.var.world), await c.req.json())))

    .post('/posts', async (c) => {
      const { count } = await c.req.json()
      if (!Number.isInteger(count)) throw refuse(400, 'BadRequest', 'Say how many: "count".')
      repeatSeedPosts(posts(c.var.world), c.var.world, count)
      return c.json({})
    })

    .post('/events', async (c) => {
      const { count } = await c.req.json()
      if (!Number.isInteger(count)) throw refuse(400, 'BadRequest', 'Say how many: "count".')
      repeatEvents(c.var.world, count)
      return c.json({})
    })

    .post('/year', async (c) => {
      const { user } = await c.req.json()
      liveThroughYear(c.var.world, found(personNamed(c.var.world, user)).id)
      return c.json({})
    })

    .post('/scores', async (c) => {
      const { world } = c.var
      const { event: id, scores } = await c.req.json()
      const event = found(events(world).get(id))
      const named = Object.entries<number>(scores).map(
        ([username, score]) => [found(personNamed(world, username)).id, score] as const,
      )
      changeScores(world, event, new Map(named))
      for (const [person] of named) updateRewards(world, event, person)
      return c.json({})
    })

    .post('/rewards', async (c) => {
      const { world } = c.var
      const { user, reward: id } = await c.req.json()
      const { event, reward } = found(findReward(world, id))
      giveReward(world, event, reward, found(personNamed(world, user)).id)
      return c.json({})
    })

    .post('/matchmaking', async (c) => c.json(Object.assign(matchmaking(c.var.world), await c.req.json())))

    .post('/idempotency', async (c) => c.json(Object.assign(idempotency(c.var.world), await c.req.json())))

    .post('/relays', async (c) => c.json(Object.assign(relays(c.var.world), await c.req.json())))

    .post('/flags', async (c) => c.json(Object.assign(flags(c.var.world), await c.req.json())))

    .post('/maintenance', async (c) => {
      documents(c.var.world).change(MAINTENANCE, await c.req.json())
      return c.json({})
    })
