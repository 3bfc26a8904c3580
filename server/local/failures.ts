import { setTimeout as wait } from 'node:timers/promises'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { createMiddleware } from 'hono/factory'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { AppEnv } from '../routes/create-router'
import { stateSlice } from '../world/world'
import { restPath } from './request-log'

export interface Failure {
  method: string
  /** A path as in the app's endpoints; "*" matches anything. */
  path: string
  /** 0 drops the connection; without a status the request is only delayed. */
  status?: number
  body?: unknown
  times: number
  delayMs?: number
  /** Processes the request, and then loses or replaces its response. */
  afterwards?: boolean
}

export const failures = stateSlice((): Failure[] => [])

const matches = (failure: Failure, method: string, path: string) => {
  const pattern = failure.path.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*')
  return failure.times > 0 && failure.method === method && new RegExp(`^${pattern}$`).test(path)
}

/** Injects failures and delays, set by tests or by hand. */
export const failOnDemand = createMiddleware<AppEnv>(async (c, next) => {
  const path = restPath(c.req.url)
  const failure = failures(c.var.world).find(
    (one) => matches(one, c.req.method, path) || matches(one, c.req.method, path.replace(/\?.*/, '')),
  )
  if (!failure) return next()
  failure.times--
  await wait(failure.delayMs ?? 0)
  if (failure.status === undefined) return next()
  if (failure.afterwards) {
    await next()
    c.res = undefined
  }
  if (failure.status === 0) {
    // Browsers silently retry when a reused connection closes without a response, but not after a broken one.
    c.env.incoming.socket.end('no answer\r\n\r\n')
    c.res = RESPONSE_ALREADY_SENT
  } else c.res = c.json(failure.body ?? {}, failure.status as ContentfulStatusCode)
})
