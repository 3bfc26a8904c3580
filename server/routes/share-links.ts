import type { Context } from 'hono'
import { type AppEnv, createRouter } from './create-router'

/** A link that opens the object in the path, in the app or in a browser. */
const link = (linkType: string) => (c: Context<AppEnv>) => {
  const app = new URL('/', c.req.header('origin') ?? c.req.url)
  for (const [name, value] of Object.entries({ linkType, ...c.req.param() })) app.searchParams.set(name, value)
  return c.json({ link: app.href })
}

export const shareLinks = createRouter()
  .get('/dynamic-links/event/:eventId', link('communityEvent'))
  .get('/dynamic-links/event/:eventId/media/:mediaId', link('eventMedia'))
  .get('/dynamic-links/user/:userId', link('userProfile'))
  .get('/dynamic-links/user/:userId/media/:mediaId', link('userMedia'))
  .get('/dynamic-links/user/:userId/activity/:activityId', link('userActivity'))
  .get('/dynamic-links/community/:communityId', link('community'))
  .get('/dynamic-links/community/:communityId/media/:mediaId', link('communityMedia'))
  .get('/dynamic-links/match-details/:gameId/:userId/:matchId', link('matchDetails'))
