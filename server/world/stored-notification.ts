import { randomUUID } from 'node:crypto'
import type { NotificationCategory, NotificationRecord } from 'app/api/records/notifications'

/** `sort_updated_at` is unique for each user, since pages are delimited by it. */
export type StoredNotification = NotificationRecord & {
  sort_updated_at: number
  category: NotificationCategory
  data: Record<string, string>
}

export interface News {
  notification_type: string
  /** Parts may be `<b>bold</b>`. */
  title: string
  /** By default, the picture of `from_user_id`. */
  icon_img_url?: string | null
  /** A "Request" waits for an answer, see `withdrawRequest`. */
  category?: NotificationCategory
  /** Data for the receiving app: `object_type`, `object_id`, and what a press on it needs. */
  data?: Record<string, string>
}

/** Adds to the user's alerts, without a push message. */
export function addNotification(
  all: Map<string, StoredNotification[]>,
  to: string,
  { title, data = {}, category = 'Social', ...news }: News,
  at = Date.now(),
) {
  const { notification_type } = news
  const id = randomUUID()
  // A repeated request replaces the previous one.
  const isSameRequest = (one: StoredNotification) => category === 'Request' && one.object_id === data.object_id
  const others = (all.get(to) ?? []).filter((one) => !isSameRequest(one))
  const time = Math.max(at, (others[0]?.sort_updated_at ?? 0) + 1)
  const record: StoredNotification = {
    ...news,
    id,
    user_id: to,
    title_text: title,
    category,
    object_type: data.object_type,
    object_id: data.object_id,
    data: { notification_type, user_notification_id: id, ...data },
    viewed: 0,
    archived: 0,
    created_at: time,
    updated_at: time,
    sort_updated_at: time,
  }
  all.set(to, [record, ...others])
  return record
}
