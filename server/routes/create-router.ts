import type { HttpBindings } from '@hono/node-server'
import { type Context, Hono } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { Person } from '../world/people'
import type { World } from '../world/world'

/** `me` is the user who sends the request. Only the routes `forEverybody` in index.ts have none: they need no token. */
export interface AppEnv {
  Bindings: HttpBindings
  Variables: { world: World; me: Person }
}

/** Creates the routes of one family of endpoints. */
export const createRouter = () => new Hono<AppEnv>()

/** The token that the request was sent with. */
export const sessionOf = ({ req }: Context) => req.header('tolva-token') ?? ''

/** `throw refuse(409, 'USERNAME_TAKEN')`: the app shows its own message for the code, or a general one. */
export const refuse = (status: ContentfulStatusCode, code: string, message = code) =>
  new HTTPException(status, { res: Response.json({ code, message }, { status }) })

/** The value, or a 404 for undefined. */
export function found<T>(thing: T | undefined): T {
  if (thing === undefined) throw refuse(404, 'NotFound')
  return thing
}

/** Paginates a list by the request's `limit` and `offset`. Each endpoint has its own key for the items. */
export function pageOf<Item>(c: Context, all: Item[]) {
  const limit = Number(c.req.query('limit') ?? 20)
  const offset = Number(c.req.query('offset') ?? 0)
  return {
    items: all.slice(offset, offset + limit),
    pagination: { isEndOfFeed: offset + limit >= all.length, totalCount: all.length },
  }
}
