import { useNavigation } from '@react-navigation/native'
import { Icon } from 'app/design-system/components/atoms/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { RewardProgressBar } from 'app/design-system/components/molecules/reward-progress-bar'
import { goToEventResultsAllMembersScreen, goToEventResultsScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'
import type { EventStructure } from 'app/models/event-store/event-results'
import { isStructureActive } from 'app/models/event-store/event-structures'
import { Reachable } from 'app/platform/accessibility/reachable'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { styles } from './event-structure-panel.styles'
import { GameSettingsModal } from './game-settings-modal'
import { getProgressSections } from './progress-sections'
import { StreakResetTimer } from './streak-reset-timer'
import { structureSubtitle } from './structure-subtitle'
import { TimeBoxInfo } from './time-box-info'

interface EventStructurePanelProps {
  structure?: EventStructure | null
  event: Event
  displayProgress?: boolean
  /** Dims the panel once its time is over. */
  greyWhenInactive?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A challenge, streak or leaderboard, with the user's progress. */
export const EventStructurePanel = observer(function EventStructurePanel({
  structure,
  event,
  displayProgress = true,
  greyWhenInactive = true,
  containerStyle,
}: EventStructurePanelProps) {
  const [showsSettings, setShowsSettings] = useState(false)
  if (!structure) return null
  const { displayType, is_locked } = structure
  const howToWin = event.howToWinForStructure(structure.id)
  const isGrey = greyWhenInactive && !is_locked && !isStructureActive(event, structure)
  return (
    <View style={[styles.panel, isGrey && styles.grey, containerStyle]}>
      <Reachable isReachable={!is_locked} style={[styles.content, is_locked && styles.locked]}>
        {structure.isTimeBoxedStructure && !is_locked ? <TimeBoxInfo structure={structure} /> : null}
        {structure.isStreakStructure && event.hasUserJoined && event.hasStarted ? (
          <StreakResetTimer {...{ structure, event }} />
        ) : null}
        <View style={styles.header}>
          <View style={styles.titles}>
            <Text text={structure.title} fontPreset="SUBBODY_BOOK" numberOfLines={1} />
            {displayType ? (
              <Text
                text={structureSubtitle(displayType, structure.streak_period_type, structure.sub_title)}
                fontPreset="SMALL_BOOK"
                color="lightGrey"
              />
            ) : null}
          </View>
          {howToWin ? (
            <IconButton
              icon="info"
              size={16}
              color="lightBlue"
              hitSlop={15}
              accessibilityLabel={translate('gameSettingsModal.gameOverview')}
              onPress={() => setShowsSettings(true)}
            />
          ) : null}
        </View>
        {displayProgress ? <Progress {...{ structure, event }} /> : null}
      </Reachable>
      {howToWin ? (
        <GameSettingsModal howToWin={howToWin} isVisible={showsSettings} onHide={() => setShowsSettings(false)} />
      ) : null}
      {is_locked ? (
        <View style={styles.lock}>
          <Icon icon="lock" size={15} color="grey" />
          <Text tx="eventDetails.challengeLocked" color="grey" />
          {structure.isTimeBoxedStructure ? <TimeBoxInfo structure={structure} /> : null}
        </View>
      ) : null}
    </View>
  )
})

type ProgressProps = { structure: EventStructure; event: Event }

const Progress = observer(({ structure, event }: ProgressProps) => {
  if (structure.displayType?.includes('leaderboard')) return <LeaderboardLink {...{ structure, event }} />
  const context = {
    isActive: isStructureActive(event, structure),
    publicTeamName: event.selectedPublicTeam?.name,
  }
  return structure.results.map((result, index) => (
    <RewardProgressBar
      key={index}
      sections={getProgressSections(structure.displayType, result, context)}
      totalCount={result.goal ?? 0}
      showCounts
    />
  ))
})

const LeaderboardLink = observer(({ structure: { grouping_sub_leaderboard: isSub }, event }: ProgressProps) => {
  const { id: eventId, eventGroupingId: groupId } = event
  const navigation = useNavigation()
  const open = () => {
    if (isSub && groupId) goToEventResultsAllMembersScreen(navigation, { eventId, groupId })
    else goToEventResultsScreen(navigation, { eventId })
  }
  return (
    <TextButton
      tx={isSub ? 'eventResults.viewSubleaderboard' : 'eventResults.viewLeaderboard'}
      color="lightBlue"
      hitSlop={20}
      onPress={open}
      style={styles.link}
    />
  )
})
