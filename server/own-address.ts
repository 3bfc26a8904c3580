import type { MiddlewareHandler } from 'hono'
import type { AppEnv } from './routes/create-router'

/**
 * Phones and emulators reach this machine by another address than its browsers do. Rewrites the URLs in responses to
 * the address that the client used.
 */
export const answerByAddress: MiddlewareHandler<AppEnv> = async (c, next) => {
  await next()
  const { url } = c.var.world
  const called = new URL(c.req.url).origin
  if (called === url || !c.res.headers.get('content-type')?.includes('json')) return
  c.res = new Response((await c.res.text()).replaceAll(url, called), c.res)
}
