import type {
  ActionButtonsRecord,
  CommunityAchievementRecord,
  SpotlightMembersRecord,
} from 'app/api/records/communities'
import { pictureUrl } from '../pictures/picture-url'
import { type Community, permissionsIn } from '../world/communities'
import { type Person, people } from '../world/people'
import type { World } from '../world/world'

const mayLookInside = (community: Community, me: Person) => permissionsIn(community, me.id).includes('view_community')

export const actionButtonsOf = (world: World, community: Community, me: Person): ActionButtonsRecord => {
  const { store, website, live, specialEvent } = community
  return {
    ...(store && { store: { store_url: store } }),
    ...(website && { website: { website_url: website } }),
    ...(live &&
      mayLookInside(community, me) && {
        liveNow: {
          twitchChannels: live.flatMap((id) => {
            const person = people(world).get(id)
            if (!person) return []
            const { username, profilePicUrl } = person
            return {
              id: `channel-${username}`,
              user_id: id,
              username,
              profilePicUrl,
              channel_name: `${username.toLowerCase()}_live`,
              twitch_user_id: `twitch-${username}`,
              stream_status: 'online',
            }
          }),
        },
      }),
    ...(specialEvent && { specialEvent: { event_id: specialEvent } }),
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

/** Who the community is proud of. Only those who may look inside get to know them. */
export function spotlightOf(world: World, community: Community, me: Person): SpotlightMembersRecord {
  const { spotlight = {}, showsMembers = false } = community
  if (!mayLookInside(community, me)) return { groupsWithUsers: [], allMembersVisible: false }
  const groupsWithUsers = Object.entries(spotlight).map(([title, users]) => ({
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
