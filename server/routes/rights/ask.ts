import { Hono } from 'hono'
import type { World } from '../../world/world'
import { routes } from '..'
import type { AppEnv } from '../create-router'

const server = new Hono<AppEnv & { Bindings: { world: World } }>()
  .use(async (c, next) => {
    c.set('world', c.env.world)
    await next()
  })
  .route('/', routes)

/** Sends a request such as "GET /friends" without a network. On the stage, ids are also tokens and addresses. */
export async function ask(world: World, token: string, request: string, given?: unknown) {
  const [method = '', path = ''] = request.split(' ')
  const isForm = given instanceof FormData
  const headers = { 'tolva-token': token, ...(!isForm && { 'content-type': 'application/json' }) }
  const body = isForm ? given : JSON.stringify(given)
  const env = { world, incoming: { socket: { remoteAddress: token } } }
  const answer = await server.request(path, { method, headers, body }, env)
  const text = await answer.text()
  if (answer.status >= 500) throw new Error(`${request} as ${token}: ${answer.status} ${text}`)
  return { ok: answer.ok, status: answer.status, text }
}
