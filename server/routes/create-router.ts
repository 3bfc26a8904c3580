import type { HttpBindings } from '@hono/node-server'
import { type Context, Hono } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { Person } from '../world/people'
import type { World } from '../world/world'

/** `me` is the user who sends the request: routes in `forMembers` of index.ts require a user token. */
export interface AppEnv {
  Bindings: HttpBindings
  Variables: { world: World; me: Person }
}

/** The routes of one family of endpoints. */
export const createRouter = () => new Hono<AppEnv>()

/** `throw refuse(409, 'USERNAME_TAKEN')`: the app turns the code into words. */
export const refuse = (status: ContentfulStatusCode, code: string, message = code) =>
  new HTTPException(status, { res: Response.json({ code, message }, { status }) })

/** What was looked up, or "not found". */
export function found<T>(thing: T | undefined): T {
  if (thing === undefined) throw refuse(404, 'NotFound')
  return thing
}

/** What of a list the request's `limit` and `offset` ask for. Each endpoint names the items in its own way. */
export function pageOf<Item>(c: Context, all: Item[]) {
  const limit = Number(c.req.query('limit') ?? 20)
  const offset = Number(c.req.query('offset') ?? 0)
  return {
    items: all.slice(offset, offset + limit),
    pagination: { isEndOfFeed: offset + limit >= all.length, totalCount: all.length },
  }
}
