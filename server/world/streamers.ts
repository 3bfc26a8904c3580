import type { TwitchChannelRecord } from 'app/api/records/community-settings'
import type { Community } from './communities'
import { communitySeeds } from './community-seeds'
import { people } from './people'
import type { World } from './world'

function channelOf(world: World, id: string): TwitchChannelRecord[] {
  const person = people(world).get(id)
  if (!person) return []
  const { username, profilePicUrl } = person
  return [
    { id: `channel-${username}`, user_id: id, username, profilePicUrl, channel_name: `${username.toLowerCase()}_live` },
  ]
}

/** Members' channels, then those that the staff entered by name. */
export const streamersOf = (world: World, { live = [], channels = [] }: Community): TwitchChannelRecord[] => [
  ...live.flatMap((id) => channelOf(world, id)),
  ...channels.map((name) => ({ id: `named-${name}`, channel_name: name })),
]

const streaming = new Set(['user-ana', 'user-ben', ...communitySeeds.flatMap(({ live = [] }) => live)])

/** The channels that members have linked. */
export const channelsOfMembers = (world: World, { members }: Community) =>
  [...members.keys()].filter((id) => streaming.has(id)).flatMap((id) => channelOf(world, id))
