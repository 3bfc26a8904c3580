import type { EventRecord } from 'app/api/records/events'
import { EventModel } from 'app/models/event-store/event'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { CARD_WIDTH } from './card-row'
import { EventCard } from './event-card'
import { EventListCard } from './event-list-card'
import { EventThumbnailCard } from './event-thumbnail-card'

const HOUR = 60 * 60_000

const cup = {
  name: 'Spring Cup',
  event_type: 'community',
  img_url: PICTURE,
  details: '',
  archived: 0,
  published: 1,
  gameName: 'Minecraft',
  hostName: 'Block by Block',
  eventState: 'upcoming',
}
const LONG = 'The very long winter league of patient people who finish what they start'

const samples: Record<string, Partial<EventRecord>> = {
  'Joining closes before the end': {},
  'Joined, saved, with a reward': {
    eventState: 'ongoing',
    hasUserJoined: true,
    hasUserSaved: true,
    hasRewardsRequiringAction: true,
  },
  'Over, with a long name': { eventState: 'completed', name: LONG, hostName: LONG, hostVerified: true },
  'A draft without a game': { published: 0, gameName: '' },
}

export default function EventCardsGallery() {
  const [events] = useState(() =>
    Object.entries(samples).map(([id, given]) => {
      const now = Date.now()
      const times = { start_timestamp: now + HOUR, end_timestamp: now + 30 * HOUR, join_closes_at: now + 2 * HOUR }
      return EventModel.create({ ...cup, ...times, ...given, id, engagementData: { totalApplause: 12 } })
    }),
  )
  return events.map((event) => (
    <Sample key={event.id} name={event.id}>
      <EventCard event={event} source="events-tab" />
      <EventListCard event={event} />
      <EventCard event={event} size="small" showSaveButton source="events-tab" />
      <EventThumbnailCard event={event} width={CARD_WIDTH} openMenu={() => {}} />
    </Sample>
  ))
}
