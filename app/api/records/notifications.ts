import type { ServerDate } from './common'

export type NotificationCategory = 'All' | 'Event' | 'Social' | 'System' | 'Community' | 'Group' | 'Request'

export interface NotificationRecord {
  id: string
  user_id: string
  notification_type: string
  object_type?: string
  object_id?: string
  title_text: string
  sub_text?: string | null
  viewed: number
  archived: number
  updated_at?: ServerDate
  created_at?: ServerDate
  sort_updated_at?: ServerDate
  /** Same keys as in the push payload. */
  data?: Record<string, string | null> | null
  icon_img_url?: string | null
  media_img_url?: string | null
  category?: NotificationCategory | null
  pinned_until?: ServerDate
}

export interface NotificationsPage {
  notifications: NotificationRecord[]
  oldestTimestamp: number | null
  newestTimestamp: number | null
}

export interface UnreadNotificationsRecord {
  count: number
  categories: Record<string, number>
}

/** Ids by object type. */
export type MutedNotificationsRecord = Partial<
  Record<'game' | 'user' | 'community' | 'event' | 'user-activity' | 'user-media' | 'direct-message-context', string[]>
>

export interface NotificationSectionRecord {
  key: string
  order: number
  label: string
  options: Record<string, string>
  /** Value of a switch: "on" or "off". */
  value: string
  type: 'radio-select' | 'toggle'
  allowNotificationsMap?: Record<string, string[]>
}

interface NotificationSettingsGroup {
  key: string
  order?: number
  label: string
  sections: Record<string, NotificationSectionRecord>
}

/** An object with notification settings of its own within a category. */
interface NotificationSubcategoryRecord extends NotificationSettingsGroup {
  id: string
  img_url?: string
  usesDefaults?: boolean
}

export interface NotificationCategoryRecord extends NotificationSettingsGroup {
  subCategories?: Record<string, NotificationSubcategoryRecord>
}

export interface NotificationSettingsRecord {
  pause_all_timestamp?: string | null
  categories: Record<string, NotificationCategoryRecord>
}

interface SectionChanges {
  sections?: Record<string, { value: string }>
}

export interface NotificationSettingsChanges {
  pause_all_timestamp?: string | null
  categories?: Record<string, SectionChanges & { subCategories?: Record<string, SectionChanges> }>
}
