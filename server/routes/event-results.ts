import { tellOfNextResults } from '../world/contest/news'
import { createRouter } from './create-router'
import { structureRecords } from './event-structure-record'
import { eventInPath } from './events'

export const eventResults = createRouter().get('/events/:id/results', (c) => {
  const { world, me } = c.var
  const event = eventInPath(c)
  tellOfNextResults(world, event, me.id)
  const places = Number(c.req.query('leaderboardResultsLimit') ?? 250)
  return c.json({
    structures: structureRecords(world, event, me.id, { places }),
    results_state: event.end_timestamp < Date.now() ? 'finalized' : null,
    isPullingStats: false,
    statsPullerUpdatedAtTimestamp: Date.now(),
  })
})
