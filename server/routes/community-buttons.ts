import { LONGEST } from 'app/api/records/limits'
import { buttonsOf } from '../world/communities'
import { events, hasEnded } from '../world/events'
import { channelsOfMembers, streamersOf } from '../world/streamers'
import { communityFor } from './communities'
import { createRouter, found, refuse } from './create-router'
import { flag, optional, readBody, record, text, textUpTo } from './read-body'

const shown = optional(flag)
const buttons = record({ store: shown, website: shown, twitch: shown, event: shown })

/** The buttons on top of a community's page, and where they lead. */
export const communityButtons = createRouter()
  .get('/communities/:id/settings/action-buttons', (c) => c.json(buttonsOf(communityFor(c, 'manage_community'))))
  .patch('/communities/:id/settings/action-buttons', async (c) => {
    const community = communityFor(c, 'manage_community')
    const { settings } = await readBody(c, { settings: buttons })
    const given = Object.entries(settings).filter(([, isShown]) => isShown !== undefined)
    community.buttons = { ...buttonsOf(community), ...Object.fromEntries(given) }
    return c.json({})
  })

  .get('/communities/:id/twitch-channels', (c) => c.json(streamersOf(c.var.world, communityFor(c, 'manage_community'))))
  .get('/communities/:id/users/twitch-channels', (c) =>
    c.json(channelsOfMembers(c.var.world, communityFor(c, 'manage_community'))),
  )
  .post('/communities/:id/twitch-channels', async (c) => {
    const community = communityFor(c, 'manage_community')
    const { channel_name, twitch_channel_id } = await readBody(c, {
      channel_name: optional(textUpTo(LONGEST.channelName)),
      twitch_channel_id: optional(text),
    })
    if (channel_name !== undefined) {
      const name = channel_name.trim()
      if (!/^\w+$/.test(name)) throw refuse(400, 'BadRequest', 'There is no such channel')
      community.channels = [...new Set([...(community.channels ?? []), name])]
    } else {
      const channel = found(channelsOfMembers(c.var.world, community).find(({ id }) => id === twitch_channel_id))
      community.live = [...new Set([...(community.live ?? []), channel.user_id ?? ''])]
    }
    return c.json({})
  })
  .delete('/communities/:id/twitch-channels/:channelId', (c) => {
    const community = communityFor(c, 'manage_community')
    const { user_id, channel_name } = found(
      streamersOf(c.var.world, community).find(({ id }) => id === c.req.param('channelId')),
    )
    if (user_id) community.live = community.live?.filter((one) => one !== user_id)
    else community.channels = community.channels?.filter((one) => one !== channel_name)
    return c.json({})
  })

  .post('/communities/:id/featured-events/:eventId', (c) => {
    const community = communityFor(c, 'manage_community')
    const event = found(events(c.var.world).get(c.req.param('eventId')))
    if (event.community_id !== community.id || !event.published || hasEnded(event)) throw refuse(403, 'NotAuthorized')
    community.specialEvent = event.id
    return c.json({})
  })
  .delete('/communities/:id/featured-events/:eventId', (c) => {
    const community = communityFor(c, 'manage_community')
    if (community.specialEvent !== c.req.param('eventId')) throw refuse(404, 'NotFound')
    community.specialEvent = undefined
    return c.json({})
  })
