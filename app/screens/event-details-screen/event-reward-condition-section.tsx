import { EventRewardPanel } from 'app/components/event-rewards'
import { EventStructurePanel } from 'app/components/event-structures'
import { CollapsibleCell } from 'app/design-system/components/atoms/collapsible-cell'
import type { Event } from 'app/models/event-store/event'
import type { EventStructure } from 'app/models/event-store/event-results'
import type { EventReward } from 'app/models/event-store/event-reward'
import { isStructureEligible, sortEventStructures } from 'app/models/event-store/event-structures'
import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EventRewardGroupingChip } from './event-reward-grouping-chip'
import { getRewardGroups, isRewardEligible } from './reward-groups'

interface EventRewardConditionSectionProps {
  structures: readonly EventStructure[]
  rewards: readonly EventReward[]
  event: Event
  containerStyle?: StyleProp<ViewStyle>
}

/** Challenges with the rewards that they bring. */
export const EventRewardConditionSection = observer(function EventRewardConditionSection({
  structures,
  rewards,
  event,
  containerStyle,
}: EventRewardConditionSectionProps) {
  const displayProgress = Boolean(event.hasUserJoined && event.hasStarted)
  const isOpen =
    !event.hasUserJoined ||
    rewards.some(({ hasEarned }) => hasEarned) ||
    structures.every((structure) => isStructureEligible(event, structure))
  return (
    <View style={containerStyle}>
      {sortEventStructures([...structures]).map((structure) => (
        <EventStructurePanel
          key={structure.id}
          {...{ structure, event, displayProgress }}
          containerStyle={styles.structure}
        />
      ))}
      {rewards.length > 0 && !structures.some(({ is_locked }) => is_locked) ? (
        <CollapsibleCell
          tx="eventDetails.rewards"
          isCollapsed={!isOpen}
          fontSize="small"
          collapsedIcon="downCarrot"
          expandedIcon="upCarrot"
          iconColor="tolvaBlue"
          headerStyle={styles.header}
          style={styles.tinted}
        >
          <RewardGroups {...{ event, rewards }} />
        </CollapsibleCell>
      ) : null}
    </View>
  )
})

const RewardGroups = observer(({ event, rewards }: Pick<EventRewardConditionSectionProps, 'event' | 'rewards'>) => {
  const groups = getRewardGroups(rewards)
  const hasGroupings = groups.some(({ groupings }) => groupings.length > 0)
  return (
    <View style={styles.rewards}>
      {groups.map((group) => (
        <View key={group.key} style={styles.group}>
          {group.groupings.length ? (
            <View style={styles.chips}>
              {group.groupings.map((grouping) => (
                <EventRewardGroupingChip key={grouping.groupId} eventRewardGrouping={grouping} />
              ))}
            </View>
          ) : null}
          {group.rewards.map((reward) => (
            <EventRewardPanel
              key={reward.id}
              reward={reward}
              entryPoint="event-details"
              rewardTypeColor="tolvaBlue"
              rewardPlacementColor="tolvaBlue"
              containerStyle={[hasGroupings && styles.spaced, !isRewardEligible(event, reward) && styles.dimmed]}
            />
          ))}
        </View>
      ))}
    </View>
  )
})

/** The same side padding as the page's headings. */
const SIDE = moderateScale(20)

const styles = StyleSheet.create({
  structure: { paddingHorizontal: SIDE },
  tinted: { backgroundColor: makeAlpha(palette.lightBlue, 0.1) },
  header: { paddingVertical: moderateScale(10), backgroundColor: palette.transparent },
  rewards: {
    flex: 1,
    gap: moderateScale(16),
    paddingHorizontal: SIDE,
    paddingTop: moderateScale(4),
    paddingBottom: moderateScale(16),
  },
  group: { gap: moderateScale(12) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  spaced: { marginVertical: 5 },
  dimmed: { opacity: 0.5 },
})
