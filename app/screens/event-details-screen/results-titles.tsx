import { EventLeaderboardMyResults } from 'app/components/event-leaderboard'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { CountdownText, updatedAtCountdownTextFunction } from 'app/design-system/components/molecules/countdown-text'
import { type TxKey, txKey } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'
import type { EventStructure } from 'app/models/event-store/event-results'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface TitleProps {
  tx: TxKey
  /** Shown if this version has no text for `tx`. */
  defaultTx?: TxKey
  event: Event
  /** 0 for never. */
  updatedAt?: number
}

const NotUpdated = () => (
  <View style={styles.notUpdated}>
    <Text tx="eventResults.notUpdated" fontPreset="TINY_BOLD" color="grey" />
    <Loader size={10} />
  </View>
)

const Title = observer(function Title({ tx, defaultTx, event, updatedAt }: TitleProps) {
  return (
    <View style={styles.title}>
      <Text
        tx={tx}
        txOptions={{ defaultTx }}
        fontPreset="BODY_MEDIUM"
        accessibilityRole="header"
        style={styles.words}
      />
      {event.hasStarted && event.hasUserJoined ? (
        <CountdownText
          timestamp={updatedAt}
          countdownToTextFunction={updatedAtCountdownTextFunction}
          countdownOptions={{ stopAtZero: false }}
          defaultComponent={<NotUpdated />}
          fontPreset="TINY_BOLD"
          color="grey"
        />
      ) : null}
    </View>
  )
})

const updateOf = ({ lastUpdatedAt }: EventStructure) => lastUpdatedAt?.getTime() ?? 0

export const ChallengesTitle = observer(function ChallengesTitle({ event }: { event: Event }) {
  const updates = event.challengeStructures?.map(updateOf) ?? []
  return <Title tx="eventResults.tasks" event={event} updatedAt={updates.length ? Math.min(...updates) : undefined} />
})

interface LeaderboardTitleProps {
  event: Event
  structure: EventStructure
}

/** The leaderboard's title, with the user's own result. */
export const LeaderboardTitle = observer(function LeaderboardTitle({ event, structure }: LeaderboardTitleProps) {
  return (
    <View>
      <Title
        tx={txKey(`eventResults.${structure.displayType}Title`)}
        defaultTx="eventDetails.leaderboard"
        event={event}
        updatedAt={updateOf(structure)}
      />
      {event.hasStarted ? <EventLeaderboardMyResults structure={structure} /> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(10),
    padding: moderateScale(15),
  },
  words: { flexShrink: 1 },
  notUpdated: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(5) },
})
