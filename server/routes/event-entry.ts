import type { Context } from 'hono'
import { isCommunityMember } from '../world/communities'
import { forgetGroups } from '../world/contest/groups'
import { choiceOf, choose, meetsRequirements, participants, requirementsFor } from '../world/event-entries'
import { leaveEvent } from '../world/event-team-changes'
import { hasEnded, hasStarted, isJoinClosed, requirementOptions } from '../world/events'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { eventInPath } from './events'
import { readBody, text } from './read-body'

type Asked = Context<AppEnv>

/** The options for the requirement in the path, with the user's choice. */
function optionsInPath(c: Asked) {
  const { world, me } = c.var
  const requirement = c.req.param('requirement') ?? ''
  const event = eventInPath(c)
  if (!event.requirements.some(({ id }) => id === requirement)) throw refuse(404, 'NotFound')
  const options = found(requirementOptions(world).get(requirement))
  const chosen = choiceOf(world, requirement, me.id)
  return { event, requirement, chosen, options: options.map((one) => ({ ...one, isSelected: one.id === chosen })) }
}

/** Once the event has started, users can still choose, but no longer change their choice. */
function chooseOption(c: Asked, id: string, tooLate: string) {
  const { event, requirement, chosen, options } = optionsInPath(c)
  const option = found(options.find((one) => one.id === id))
  if (chosen && hasStarted(event)) throw refuse(400, tooLate)
  choose(c.var.world, requirement, c.var.me.id, option.id)
  forgetGroups(c.var.world)
}

export const eventEntry = createRouter()
  .get('/events/:id/requirements', (c) => c.json(requirementsFor(c.var.world, eventInPath(c), c.var.me.id)))

  .get('/events/:id/requirements/:requirement/represent-community-options', (c) =>
    c.json(
      optionsInPath(c).options.map(({ id: community_id, ...option }) => ({
        ...option,
        community_id,
        isMember: isCommunityMember(c.var.world, community_id, c.var.me.id),
      })),
    ),
  )
  .post('/events/:id/requirements/:requirement/represent-community-choice', async (c) => {
    const { community_id } = await readBody(c, { community_id: text })
    if (!isCommunityMember(c.var.world, community_id, c.var.me.id)) throw refuse(403, 'NotAuthorized')
    chooseOption(c, community_id, 'REPRESENT_COMMUNITY_EVENT_STARTED')
    return c.json({})
  })
  .get('/events/:id/requirements/:requirement/public-team-options', (c) => c.json(optionsInPath(c).options))
  .post('/events/:id/requirements/:requirement/public-team-choice', async (c) => {
    const { events_requirements_public_team_option_id: side } = await readBody(c, {
      events_requirements_public_team_option_id: text,
    })
    chooseOption(c, side, 'PUBLIC_TEAM_EVENT_STARTED')
    return c.json({})
  })

  .post('/events/:id/join', (c) => {
    const { world, me } = c.var
    const event = eventInPath(c)
    if (isJoinClosed(event)) throw refuse(400, 'EVENT_JOIN_CLOSED')
    if (!meetsRequirements(world, event, me.id))
      throw refuse(400, 'REQUIREMENTS_NOT_MET', 'You have not met all the requirements.')
    participants.add(world, event.id, me.id)
    return c.json({})
  })
  .post('/events/:id/leave', (c) => {
    const event = eventInPath(c)
    const isTeamEvent = event.requirements.some(({ type }) => type === 'full-team')
    if (isTeamEvent ? hasStarted(event) : hasEnded(event)) throw refuse(400, 'EVENT_STARTED')
    leaveEvent(c.var.world, event, c.var.me.id)
    return c.json({})
  })
