import { randomUUID } from 'node:crypto'
import type { NotificationCategory, NotificationRecord } from 'app/api/records/notifications'
import { push } from '../live/push'
import { part, type World } from './world'

/** Each user's alerts by id, newest first. */
export const notifications = part(() => new Map<string, NotificationRecord[]>())

interface News {
  notification_type: string
  title: string
  category?: NotificationCategory
  icon_img_url?: string | null
  /** Data for the receiving app: `object_type`, `object_id`, and what a press on it needs. */
  data?: Record<string, string>
}

/** Sends a push message and adds it to the user's alerts. */
export function notify(world: World, to: string, { title, data = {}, category = 'Social', ...news }: News) {
  const { notification_type } = news
  const id = randomUUID()
  const payload = { notification_type, user_notification_id: id, showInForeground: 'true', ...data }
  const now = Date.now()
  const record: NotificationRecord = {
    ...news,
    id,
    user_id: to,
    title_text: title,
    category,
    object_type: data.object_type,
    object_id: data.object_id,
    data: payload,
    viewed: 0,
    archived: 0,
    created_at: now,
    updated_at: now,
    sort_updated_at: now,
  }
  notifications(world).set(to, [record, ...(notifications(world).get(to) ?? [])])
  push(world, to, { notification: { title }, data: payload })
}
