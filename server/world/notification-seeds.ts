import { comments } from './comments'
import { communities } from './communities'
import { crowdPeople } from './crowd'
import { eventNews } from './event-news'
import { events } from './events'
import { friendRequestNews, friendRequests } from './friend-requests'
import { people } from './people'
import { posts } from './posts'
import { addNotification, type News, type StoredNotification } from './stored-notification'
import type { World } from './world'

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE
const COUNT = 56
const UNREAD = 7

type Seed = (by: { id: string; username: string }, at: number) => News

/** What people, communities and events have told Ana in the last six weeks, and everybody's open friend requests. */
export function addSeedNotifications(all: Map<string, StoredNotification[]>, world: World) {
  const ana = 'user-ana'
  const seeds = getSeeds(world, ana)
  const pictureOf = (id: string) => people(world).get(id)?.profilePicUrl
  const news: { at: number; to: string; news: News; isRead?: boolean }[] = []

  for (let at = 0; at < COUNT; at++) {
    const by = crowdPeople[(at * 7) % crowdPeople.length]
    const seed = seeds[at % seeds.length]
    if (by && seed)
      news.push({
        at: Date.now() - (9 + at * at * 19) * MINUTE,
        to: ana,
        news: { icon_img_url: pictureOf(by.id), ...seed(by, at) },
        isRead: at >= UNREAD,
      })
  }
  for (const { id, from, to, createdAt } of friendRequests(world).values()) {
    const username = people(world).get(from)?.username ?? ''
    const request = friendRequestNews(id, from, username)
    news.push({ at: Number(createdAt), to, news: { icon_img_url: pictureOf(from), ...request } })
  }
  news.sort((one, other) => one.at - other.at)
  for (const one of news) addNotification(all, one.to, one.news, one.at).viewed = Number(one.isRead ?? false)

  const notice = addNotification(all, ana, {
    notification_type: 'public_profiles_update_alert',
    title: '<b>Your profile has a new front door.</b> Choose who may see your games, posts and friends.',
    category: 'System',
  })
  notice.pinned_until = Date.now() + 5 * DAY
}

function getSeeds(world: World, to: string): Seed[] {
  const pick = <Item>(items: Item[], at: number) => items[at % items.length] as Item
  const written = [...comments(world).values()].filter(({ user_id }) => user_id === to)
  const clubs = [...communities(world).values()].filter(({ members }) => members.has(to))
  const everyPost = [...posts(world).values()].filter(({ group_id }) => !group_id)
  const publicEvents = [...events(world).values()].filter(({ published }) => published)
  // Relative to the start of the world: by now, all may have started.
  const nextEvents = publicEvents.filter(({ start_timestamp }) => start_timestamp > world.begunAt)
  const pastEvents = publicEvents.filter(({ end_timestamp }) => end_timestamp < world.begunAt)

  const aboutComment = (at: number) => {
    const { id, object_id } = pick(written, at)
    return {
      object_type: 'user-comment',
      object_id: id,
      comment_id: id,
      root_object_type: 'user-media',
      root_object_id: object_id,
    }
  }
  const aboutPost = (at: number) => ({ object_type: 'user-media', object_id: pick(everyPost, at).id })

  return [
    ({ username }, at) => ({
      notification_type: 'comment_created',
      title: `<b>${username}</b> replied to your comment`,
      data: aboutComment(at),
    }),
    (_, at) => eventNews('event_starts_soon', pick(nextEvents, at)),
    ({ username }, at) => ({
      notification_type: 'add_applause_comment',
      title: `<b>${username}</b> and ${(at % 11) + 2} others applauded your comment`,
      data: aboutComment(at + 3),
    }),
    ({ id, username }, at) => {
      const club = pick(clubs, at)
      return {
        notification_type: 'community_media_created',
        title: `<b>${username}</b> posted in <b>${club.name}</b>`,
        category: 'Community',
        data: {
          object_type: 'community',
          object_id: club.id,
          community_id: club.id,
          media_id: pick(everyPost, at).id,
          from_user_id: id,
        },
      }
    },
    ({ id, username }) => ({
      notification_type: 'friend_accept',
      title: `<b>${username}</b> accepted your friend request`,
      data: { object_type: 'user', object_id: id, frined_user_id: id },
    }),
    ({ username }, at) => ({
      notification_type: 'user_featured_on_media',
      title: `<b>${username}</b> tagged you in a post`,
      data: aboutPost(at),
    }),
    () => ({
      notification_type: 'user_earned_badge',
      title: 'You have earned the badge <b>Good Teammate</b>. Wear it well.',
      category: 'System',
      icon_img_url: null,
      data: { object_type: 'badge' },
    }),
    ({ id, username }) => ({
      notification_type: 'new_follower',
      title: `<b>${username}</b> follows you now`,
      data: { object_type: 'user', object_id: id },
    }),
    (_, at) => eventNews('event_results', pick(pastEvents, at)),
    ({ id, username }) => ({
      notification_type: 'user_endorsement',
      title: `<b>${username}</b> endorsed you as a good teacher`,
      data: { object_type: 'user', object_id: id, from_user_id: id },
    }),
    ({ username }, at) => ({
      notification_type: 'user_mentioned_in_comment',
      title: `<b>${username}</b> mentioned you in a comment`,
      data: aboutComment(at + 5),
    }),
  ]
}
