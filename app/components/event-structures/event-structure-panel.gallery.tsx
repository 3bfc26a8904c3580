import { NavigationContainer } from '@react-navigation/native'
import type { EventResultRecord, EventStructureRecord } from 'app/api/records/event-results'
import { EventModel } from 'app/models/event-store/event'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { EventStructurePanel } from './event-structure-panel'
import { ExpandableEventStructuresSection } from './expandable-event-structures-section'

const HOUR = 60 * 60_000
const LONG = 'Win as many matches as you can with at least three friends of yours on one evening'

const challenge = (who: string, result: EventResultRecord): Partial<EventStructureRecord> => ({
  type: 'challenge',
  displayType: `challenge-${who}`,
  results: [{ goal: 10, actionHeader: 'Matches won', ...result }],
})

const streak = (result: EventResultRecord): Partial<EventStructureRecord> => ({
  type: 'streak-challenge',
  displayType: 'streak-challenge-solo',
  streak_period_type: 'day',
  results: [{ goal: 7, windowEndTimestamp: Date.now() + 5.5 * HOUR, ...result }],
})

const boxed = (from: number, to: number): Partial<EventStructureRecord> => ({
  start_timestamp_override: Date.now() + from * HOUR,
  end_timestamp_override: Date.now() + to * HOUR,
})

const samples: Record<string, Partial<EventStructureRecord>> = {
  'Win ten matches': challenge('solo', { userCount: 4 }),
  'Done alone': challenge('solo', { userCount: 12 }),
  'Done together': challenge('team', { userCount: 3, groupCount: 12 }),
  [LONG]: challenge('community', { userCount: 2, groupCount: 7, userDisplayValue: '2 h', groupDisplayValue: '7 h' }),
  'Play every day': streak({ currentStreak: 3, longestStreak: 5, actionTakenThisWindow: true }),
  'Play every other day': streak({ currentStreak: 1, longestStreak: 1 }),
  'Most wins': { type: 'leaderboard', displayType: 'leaderboard-solo' },
  'For later': { ...challenge('solo', {}), ...boxed(80, 90) },
  'For tonight': { ...challenge('solo', {}), ...boxed(-2, 3.1) },
  'For yesterday': { ...challenge('solo', {}), ...boxed(-50, -30) },
  'For winners': { ...challenge('solo', {}), is_locked: true },
}

export default function EventStructuresGallery() {
  const [event] = useState(() =>
    EventModel.create({
      id: 'event',
      name: 'Long Run',
      event_type: 'community',
      img_url: PICTURE,
      details: '',
      archived: 0,
      hasUserJoined: true,
      eventState: 'ongoing',
      end_timestamp: Date.now() + 30 * HOUR,
      structures: Object.entries(samples).map(([title, given]) => {
        const structure: EventStructureRecord = { id: title, title, type: '', how_many: 10, sub_title: '', ...given }
        return structure
      }),
      howToWin: [
        {
          id: 'Win ten matches',
          event_id: 'event',
          type: 'challenge',
          title: 'Win ten matches',
          how_many: 10,
          gameSettings: { 'Game mode': 'Competitive', Region: 'Any, but all matches in the same one' },
        },
      ],
    }),
  )
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Sample name="Show more">
        <ExpandableEventStructuresSection event={event} structures={event.structures.slice(0, 3)} />
      </Sample>
      <Sample name="Panels">
        {event.structures.map((structure) => (
          <EventStructurePanel key={structure.id} {...{ event, structure }} />
        ))}
      </Sample>
    </NavigationContainer>
  )
}
