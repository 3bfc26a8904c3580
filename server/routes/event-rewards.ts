import type { Context } from 'hono'
import { participants } from '../world/event-entries'
import type { RewardSeed } from '../world/event-reward-seeds'
import { claim, findReward, isExpired, rewardsOf, updateRewards, wonBy } from '../world/event-rewards'
import { eventsFor } from '../world/events'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { rewardRecord, rewardRecords } from './event-reward-record'
import { eventInPath } from './events'
import { flag, optional, readBody } from './read-body'

/** The reward in the path, if the user has won it. */
function rewardInPath(c: Context<AppEnv>) {
  const { world, me } = c.var
  const { event, reward } = found(findReward(world, c.req.param('id') ?? ''))
  const mine = wonBy(world, me.id, reward)
  if (!mine) throw refuse(403, 'NotAuthorized')
  return { event, reward, mine }
}

export const eventRewards = createRouter()
  .get('/events/:id/rewards', (c) => c.json(rewardRecords(c.var.world, eventInPath(c), c.var.me.id)))

  .get('/event-rewards/new-popup-rewards', (c) => {
    const { world, me } = c.var
    const isNew = (reward: RewardSeed) => {
      const mine = wonBy(world, me.id, reward)
      return mine && !mine.hasShownPopup
    }
    const events = eventsFor(world, me.id)
    for (const event of events) if (participants.has(world, event.id, me.id)) updateRewards(world, event, me.id)
    return c.json(
      events.flatMap((event) =>
        rewardsOf(event)
          .filter(isNew)
          .map((reward) => rewardRecord(world, event, reward, me.id)),
      ),
    )
  })
  .post('/event-rewards/:id/claim', (c) => {
    const { world, me } = c.var
    const { event, reward, mine } = rewardInPath(c)
    if (!mine.hasClaimed && isExpired(event, reward)) throw refuse(400, 'REWARD_EXPIRED')
    claim(world, reward, me.id)
    return c.json(rewardRecord(world, event, reward, me.id))
  })
  .patch('/event-rewards/:id/user-statuses', async (c) => {
    const { mine } = rewardInPath(c)
    const { has_viewed = mine.hasViewed, has_shown_popup = mine.hasShownPopup } = await readBody(c, {
      has_viewed: optional(flag),
      has_shown_popup: optional(flag),
    })
    mine.hasViewed = has_viewed
    mine.hasShownPopup = has_shown_popup
    return c.json({})
  })
