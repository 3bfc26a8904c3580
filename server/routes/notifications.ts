import type { NotificationRecord, NotificationsPage, UnreadNotificationsRecord } from 'app/api/records/notifications'
import type { Context } from 'hono'
import {
  changeNotificationSettings,
  notificationSettingsOf,
  resetNotificationSettings,
} from '../world/notification-settings'
import { notificationsOf, refreshDevices, notifications as stored } from '../world/notifications'
import type { StoredNotification } from '../world/stored-notification'
import { type AppEnv, createRouter } from './create-router'
import { dictionaryOf, flag, listOf, optional, readBody, record, text } from './read-body'

type Asked = Context<AppEnv>

const mine = ({ var: { world, me } }: Asked) => notificationsOf(world, me.id)
const isPinned = ({ pinned_until }: StoredNotification) => Number(pinned_until) > Date.now()
const settings = ({ var: { world, me } }: Asked) => notificationSettingsOf(world, me.id)

const sections = optional(dictionaryOf(record({ value: text })))
const changes = {
  pause_all_timestamp: (given: unknown) => (given === null ? null : optional(text)(given)),
  categories: optional(dictionaryOf(record({ sections, subCategories: optional(dictionaryOf(record({ sections }))) }))),
}

export const notifications = createRouter()
  /** Open requests and what is pinned are in lists of their own, too. */
  .get('/user-notifications', (c) => {
    const { limit = 25, categories, beforeTimestamp, afterTimestamp } = c.req.query()
    const wanted = categories?.split(',')
    const page = mine(c)
      .filter(({ category }) => !wanted || wanted.includes(category))
      .filter(({ sort_updated_at: at }) => !beforeTimestamp || at < Number(beforeTimestamp))
      .filter(({ sort_updated_at: at }) => !afterTimestamp || at > Number(afterTimestamp))
      .slice(0, Number(limit))
    return c.json<NotificationsPage>({
      notifications: page,
      newestTimestamp: page[0]?.sort_updated_at ?? null,
      oldestTimestamp: page.at(-1)?.sort_updated_at ?? null,
    })
  })
  .get('/user-notifications/actions', (c) =>
    c.json<NotificationRecord[]>(mine(c).filter(({ category }) => category === 'Request')),
  )
  .get('/user-notifications/pinned', (c) => c.json<NotificationRecord[]>(mine(c).filter(isPinned)))
  .get('/user-notifications/unread/count', (c) => {
    const unread = mine(c).filter(({ viewed }) => !viewed)
    const categories: Record<string, number> = {}
    for (const { category } of unread) categories[category] = (categories[category] ?? 0) + 1
    return c.json<UnreadNotificationsRecord>({ count: unread.length, categories })
  })

  .post('/user-notifications/viewed', async (c) => {
    const {
      notification_ids = [],
      all = false,
      categories = [],
    } = await readBody(c, {
      notification_ids: optional(listOf(text)),
      all: optional(flag),
      categories: optional(listOf(text)),
    })
    const seen = mine(c).filter(
      ({ id, category, viewed }) => !viewed && (all || notification_ids.includes(id) || categories.includes(category)),
    )
    for (const one of seen) one.viewed = 1
    if (seen.length) refreshDevices(c.var.world, c.var.me.id)
    return c.json({})
  })
  .delete('/user-notifications/:id', (c) => {
    const { world, me } = c.var
    stored(world).set(
      me.id,
      mine(c).filter(({ id }) => id !== c.req.param('id')),
    )
    refreshDevices(world, me.id)
    return c.json({})
  })

  .get('/user-notifications-settings', (c) => c.json(settings(c)))
  .patch('/user-notifications-settings', async (c) => {
    changeNotificationSettings(c.var.world, c.var.me.id, await readBody(c, changes))
    return c.json(settings(c))
  })
  .delete('/user-notifications-settings/:category/:subcategory/reset', (c) => {
    const { category, subcategory } = c.req.param()
    resetNotificationSettings(c.var.world, c.var.me.id, `${category}/${subcategory}`)
    return c.json(settings(c))
  })
