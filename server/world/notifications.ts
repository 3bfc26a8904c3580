import { openAppsOf, push } from '../live/push'
import { isBlockedBetween } from './blocks'
import { mutedBy } from './mutes'
import { addSeedNotifications } from './notification-seeds'
import { mayDisturb } from './notification-settings'
import { people } from './people'
import { HOUR, limit } from './rate-limits'
import { addNotification, type News, type StoredNotification } from './stored-notification'
import { isKnownTo, isStrangerTooMany } from './told-strangers'
import { onDeletion, stateSlice, type World } from './world'

/** Each user's alerts, newest first. */
export const notifications = stateSlice(() => new Map<string, StoredNotification[]>(), addSeedNotifications)
onDeletion(notifications, (all, person, world) => {
  all.delete(person)
  for (const other of all.keys()) forgetNews(world, other, person)
})

export const notificationsOf = (world: World, person: string) => notifications(world).get(person) ?? []

/** Kinds that have a variant for what friends and followed people do. */
const withVariant = ['add_applause_post', 'comment_created', 'user_featured_on_media']

const kindFor = (world: World, to: string, { notification_type: type, data }: News) =>
  withVariant.includes(type) && isKnownTo(world, to, data?.from_user_id ?? '') ? `${type}_friend_follow` : type

/** Limits what one person hears of another, by category: an invitation must not get lost because of many comments. */
const newsOfOne = limit(30, HOUR)

/** Sends only the data, since an open page, such as the lobby's, must still update. */
const refreshSilently = (world: World, to: string, { notification_type, data }: News) =>
  void push(world, to, { data: { notification_type, ...data } })

/**
 * Sends a push message and adds it to the user's alerts, unless they have muted its subject, a block separates them
 * from the person it names, or that person has caused too many notifications lately.
 *
 * @param by the user who caused it, even if the message names another or nobody; null for the server itself
 */
export function notify(world: World, to: string, by: string | null, given: News) {
  const { from_user_id = '' } = given.data ?? {}
  if (isBlockedBetween(world, to, from_user_id)) return
  const muted = findMuted(world, to, given.data)
  if (muted && muted !== 'user') return // no page needs to update for a muted post
  if (muted || isStrangerTooMany(world, to, given)) refreshSilently(world, to, given)
  else deliver(world, to, by, given)
}

/** Like `notify`, but for what must arrive despite mutes and blocks. */
export function deliver(world: World, to: string, by: string | null, given: News) {
  const key = `${by} ${to} ${given.category}`
  if (by && newsOfOne.isReached(world, key)) return refreshSilently(world, to, given)
  newsOfOne.add(world, key)
  const icon_img_url = people(world).get(given.data?.from_user_id ?? '')?.profilePicUrl
  const news = { icon_img_url, ...given, notification_type: kindFor(world, to, given) }
  const { title_text: title, data } = addNotification(notifications(world), to, news)
  // Without a title it only makes the open app reload.
  if (mayDisturb(world, to, news))
    push(world, to, {
      notification: { title: title.replace(/<\/?b>/g, '') },
      data: { ...data, showInForeground: 'true' },
    })
  else push(world, to, { data })
}

/** The type of the muted subject, if any. "user" only if nothing else about the notification is muted. */
function findMuted(world: World, to: string, data: News['data'] = {}) {
  const person = people(world).get(to)
  const muted = person ? mutedBy(world, person) : {}
  const about = [
    [data.object_type, data.object_id],
    [data.root_object_type, data.root_object_id],
    ['community', data.community_id],
    ['user', data.from_user_id],
  ]
  return about.find(([type = '', id = '']) => muted[type]?.includes(id))?.[0]
}

/** Silently makes the user's devices reload what was read or deleted on one of them, or the alerts. */
export function refreshDevices(world: World, person: string, data: Record<string, string> = {}) {
  if (openAppsOf(world, person).length > 1) push(world, person, { data })
}

/** Removes notifications about one person from another's alerts. */
export function forgetNews(world: World, to: string, by: string) {
  const left = notificationsOf(world, to).filter(({ data }) => data.from_user_id !== by)
  if (left.length === notificationsOf(world, to).length) return
  notifications(world).set(to, left)
  push(world, to, { data: {} })
}

/** The request was answered or cancelled. `id` is the `object_id` of its notification. */
export function withdrawRequest(world: World, to: string, id: string) {
  const left = notificationsOf(world, to).filter((one) => one.category !== 'Request' || one.object_id !== id)
  if (left.length === notificationsOf(world, to).length) return
  notifications(world).set(to, left)
  push(world, to, { data: {} })
}
