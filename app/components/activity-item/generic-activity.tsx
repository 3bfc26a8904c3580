import type { ActivityType } from 'app/api/records/posts'
import { EngagementBar, ItemHeader } from 'app/components/media'
import { getTimeFromNowText } from 'app/dates/dates'
import type { UserActivity } from 'app/models/records/user-activity'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ActivityWithImage } from './activity-with-image'
import { SimpleActivity } from './simple-activity'

const bodies: Record<ActivityType, ComponentType<{ item: UserActivity }>> = {
  event_badge_equipped: ActivityWithImage,
  new_friend: SimpleActivity,
  joined_community: ActivityWithImage,
  created_team: ActivityWithImage,
  game_achievement: SimpleActivity,
  badge_earned: ActivityWithImage,
  user_endorsement: SimpleActivity,
  community_event: ActivityWithImage,
  event_joined: ActivityWithImage,
}

interface GenericActivityProps {
  item: UserActivity
  showComment?: boolean
  disableComments?: boolean
  /** The header's ellipsis button, hidden without it. */
  handleItemHeaderButtonPress?: (item: UserActivity) => void
  containerStyle?: StyleProp<ViewStyle>
}

/** A user's activity, in a feed or above its comments. */
export const GenericActivity = observer(function GenericActivity({
  item,
  showComment = true,
  disableComments = false,
  handleItemHeaderButtonPress: openMenu,
  containerStyle,
}: GenericActivityProps) {
  const Body = bodies[item.type]
  const when = item.occurred_at ?? item.created_at
  return (
    <View style={[styles.activity, containerStyle]}>
      <ItemHeader
        title={item.json.activityText}
        when={when ? getTimeFromNowText(when) : undefined}
        onButtonPress={openMenu && (() => openMenu(item))}
      />
      <Body item={item} />
      <ActivityEngagementBar
        activity={item}
        showComments={showComment && item.commenting_disabled === 0}
        disableComments={disableComments}
      />
    </View>
  )
})

interface ActivityEngagementBarProps {
  activity: UserActivity
  showApplause?: boolean
  disableApplause?: boolean
  showComments?: boolean
  disableComments?: boolean
}

export const ActivityEngagementBar = observer(function ActivityEngagementBar({
  activity,
  showApplause = true,
  disableApplause = false,
  showComments = true,
  disableComments = false,
}: ActivityEngagementBarProps) {
  if (!activity.engagementData) return null
  return (
    <EngagementBar
      engagementData={activity.engagementData}
      {...{ showApplause, disableApplause, showComments, disableComments }}
    />
  )
})

const styles = StyleSheet.create({
  activity: { paddingVertical: moderateScale(5), paddingHorizontal: moderateScale(20) },
})
