import type {
  ActionButtonsRecord,
  CommunityAchievementRecord,
  SpotlightMembersRecord,
} from 'app/api/records/communities'
import { pictureUrl } from '../pictures/picture-url'
import { buttonsOf, type Community, permissionsIn } from '../world/communities'
import { type Person, people } from '../world/people'
import { streamersOf } from '../world/streamers'
import type { World } from '../world/world'

const mayLookInside = (community: Community, me: Person) => permissionsIn(community, me.id).includes('view_community')

export const actionButtonsOf = (world: World, community: Community, me: Person): ActionButtonsRecord => {
  const { store, website, specialEvent } = community
  const isShown = buttonsOf(community)
  const streamers = mayLookInside(community, me) ? streamersOf(world, community) : []
  return {
    ...(store && isShown.store && { store: { store_url: store } }),
    ...(website && isShown.website && { website: { website_url: website } }),
    ...(streamers.length &&
      isShown.twitch && {
        liveNow: {
          twitchChannels: streamers.map((channel) => ({
            ...channel,
            twitch_user_id: `twitch-${channel.channel_name}`,
            stream_status: 'online',
          })),
        },
      }),
    ...(specialEvent && isShown.event && { specialEvent: { event_id: specialEvent } }),
  }
}

export const achievementsOf = (world: World, { id, name, achievements = [] }: Community) =>
  achievements.map(
    (title): CommunityAchievementRecord => ({
      title,
      subtitle: name,
      img_url: pictureUrl(world, 'badges', `${id} ${title}`),
    }),
  )

/** The featured members, visible only to users who may view the community. */
export function spotlightOf(world: World, community: Community, me: Person): SpotlightMembersRecord {
  const { spotlight = {}, hiddenGroups = [], showsMembers = false } = community
  if (!mayLookInside(community, me)) return { groupsWithUsers: [], allMembersVisible: false }
  const shown = Object.entries(spotlight).filter(([title, users]) => users.length && !hiddenGroups.includes(title))
  const groupsWithUsers = shown.map(([title, users]) => ({
    title,
    users: users.flatMap(([user_id, title]) => {
      const person = people(world).get(user_id)
      if (!person || !community.members.has(user_id)) return []
      const { username, profilePicUrl } = person
      return { user_id, title, user: { username, profilePicUrl: profilePicUrl ?? '' } }
    }),
  }))
  return { groupsWithUsers, allMembersVisible: showsMembers }
}
