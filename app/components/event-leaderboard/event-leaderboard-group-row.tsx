import { useNavigation } from '@react-navigation/native'
import { Collapsible } from 'app/design-system/components/atoms/collapsible-cell'
import { FlexView } from 'app/design-system/components/atoms/flex-view'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { goToEventResultsAllMembersScreen } from 'app/go-to'
import type { EventResult } from 'app/models/event-store/event-results'
import { useStores } from 'app/models/root-store/root-store-context'
import { Pressable } from 'app/platform/touch/pressable'
import { Box } from 'app/platform/views/box'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { GroupMemberRow } from './group-member-row'
import { ARROW_SIZE, styles } from './leaderboard.styles'
import { getShownMembers } from './order-members'
import { describeRow, PlaceText } from './place-text'
import { ValueText } from './value-text'

interface EventLeaderboardGroupRowProps {
  result: EventResult
  /** "leaderboard-team", "leaderboard-community" or "leaderboard-public-team". */
  structureType: string
  eventId: string
  /** What the leaderboard counts, e.g. "Wins". */
  unit: string
}

const LIMIT = 10

/** A team, community or side in a leaderboard. A press shows its members. */
export const EventLeaderboardGroupRow = observer(function EventLeaderboardGroupRow({
  result,
  structureType,
  eventId,
  unit,
}: EventLeaderboardGroupRowProps) {
  const { userStore } = useStores()
  const navigation = useNavigation()
  const [isCollapsed, setIsCollapsed] = useState(true)
  const [wasOpen, setWasOpen] = useState(false)
  const { members, groupId, groupName } = result
  const isTeam = structureType === 'leaderboard-team'
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(isCollapsed ? '0deg' : '90deg') }] }))

  const toggle = () => {
    setWasOpen(true)
    setIsCollapsed(!isCollapsed)
  }
  const limit = isTeam ? Number.POSITIVE_INFINITY : LIMIT
  const shown = wasOpen ? getShownMembers(members, limit, userStore.id) : []
  return (
    <View style={styles.separated}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={describeRow(result, groupName, unit)}
        aria-expanded={!isCollapsed}
        onPress={toggle}
        style={styles.row}
      >
        {members.some(({ user_id }) => user_id === userStore.id) ? <Box style={styles.ownBar} /> : null}
        <Animated.View style={[styles.arrow, turn]}>
          <Icon icon="rightCarrot" size={ARROW_SIZE} />
        </Animated.View>
        <PlaceText entry={result} isAfterArrow />
        <Text text={groupName ?? ''} fontPreset="TINY_BOLD" numberOfLines={2} style={styles.fill} />
        <ValueText entry={result} />
      </Pressable>
      <FlexView>
        <Collapsible collapsed={isCollapsed}>
          <View style={styles.members}>
            {shown.map((member, at) => (
              <GroupMemberRow
                key={member.user_id || at}
                member={member}
                isMe={member.user_id === userStore.id}
                isInTeam={isTeam}
                isLast={at === shown.length - 1}
              />
            ))}
            {wasOpen && members.length > limit ? (
              <TextButton
                tx="common.viewAll"
                fontPreset="TINY_MEDIUM"
                color="lightBlue"
                hitSlop={40}
                onPress={() => goToEventResultsAllMembersScreen(navigation, { eventId, groupId: groupId ?? '' })}
                style={styles.viewAll}
              />
            ) : null}
          </View>
        </Collapsible>
      </FlexView>
    </View>
  )
})
