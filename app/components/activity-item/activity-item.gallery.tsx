import type { ActivityType, UserActivityRecord } from 'app/api/records/posts'
import { UserActivityModel } from 'app/models/records/user-activity'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { GenericActivity } from './generic-activity'

const LONG = 'A name that is much longer than a phone is wide, and then some more of it'

const samples: Record<string, [ActivityType, UserActivityRecord['json']]> = {
  'A sentence with links': [
    'new_friend',
    { activityText: 'New friend', markdownText: '[ana](/user/ana) and **[ben](/user/ben)** are now friends' },
  ],
  'With a picture': [
    'joined_community',
    { activityText: 'Joined a community', image: PICTURE, entityText: 'Night Owls', entitySubText: 'After midnight' },
  ],
  'Long names': ['event_joined', { activityText: LONG, image: PICTURE, entityText: LONG, entitySubText: LONG }],
}

export default function ActivityItemGallery() {
  const [activities] = useState(() =>
    Object.entries(samples).map(([name, [type, json]]) => {
      const engagementData = { totalApplause: 12, commentCount: 3 }
      const created_at = Date.now() - 3 * 60 * 60_000
      return UserActivityModel.create({
        ...{ id: name, type, json, created_at, engagementData },
        commenting_disabled: 0,
        is_public: 1,
      })
    }),
  )
  return activities.map((activity) => (
    <Sample key={activity.id} name={activity.id}>
      <GenericActivity item={activity} handleItemHeaderButtonPress={() => {}} />
    </Sample>
  ))
}
