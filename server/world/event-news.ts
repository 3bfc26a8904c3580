import type { StoredEvent } from './events'
import type { News } from './stored-notification'

const titles = {
  event_starts_soon: (name: string) => `${name} starts soon. Warm up!`,
  event_started: (name: string) => `${name} has started`,
  event_ends_soon: (name: string) => `${name} ends soon`,
  event_results: (name: string) => `The results of ${name} are in`,
}

export type EventTurn = keyof typeof titles

export const eventNews = (turn: EventTurn, { id, name, img_url }: StoredEvent): News => ({
  notification_type: turn,
  title: titles[turn](`<b>${name}</b>`),
  category: 'Event',
  icon_img_url: img_url,
  data: { object_type: 'event', object_id: id, event_id: id },
})
