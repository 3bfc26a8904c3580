import { NavigationContext } from '@react-navigation/native'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Facepile } from 'app/design-system/components/molecules/facepile'
import { goToTaggedScreen } from 'app/go-to'
import type { UserMedia } from 'app/models/records/user-media'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { EngagementBar } from './engagement-bar'
import type { EngagementStatsProps } from './engagement-stats'
import { getTaggedScreenData, isApproved } from './tagged-screen-data'

type MediaEngagementBarProps = Pick<
  EngagementStatsProps,
  'showApplause' | 'disableApplause' | 'showComments' | 'disableComments'
> & { media: UserMedia }

const allTags = ({ games = [], events = [], communities = [], users = [] }: NonNullable<UserMedia['tags']>) => [
  ...games,
  ...events,
  ...communities,
  ...users,
]

/** A post's engagement bar, with the faces of its tags. */
export const MediaEngagementBar = observer(function MediaEngagementBar({ media, ...flags }: MediaEngagementBarProps) {
  const navigation = use(NavigationContext)
  const tags = media.tags ? allTags(media.tags) : []
  if (!media.engagementData) return null
  return (
    <EngagementBar
      {...flags}
      engagementData={media.engagementData}
      canUserComment={media.commenting_disabled !== 1}
      rightComponent={
        tags.length ? (
          <PressableOpacity
            onPress={() => goToTaggedScreen(navigation, { mediaId: media.id, items: getTaggedScreenData(media) })}
          >
            <Facepile iconSize={26} people={tags.filter(isApproved)} />
          </PressableOpacity>
        ) : null
      }
    />
  )
})
