import { CollapsibleCell } from 'app/design-system/components/atoms/collapsible-cell'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import type { Event } from 'app/models/event-store/event'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { EventRewardConditionSection } from './event-reward-condition-section'

/** The event's challenges, with their rewards. */
export const EventRewardsSection = observer(function EventRewardsSection({ event }: { event: Event }) {
  const isLoading = !event.rewards.length && event.loadingEvent
  if (!event.rewards.length && !isLoading) return null
  return (
    <>
      <CollapsibleCell tx="eventDetails.howToWin" isCollapsed={false}>
        <LoadingView flexDirection="column" loading={isLoading} style={[styles.body, isLoading && styles.loading]}>
          {event.structuresAndRewardsForEventRewardsSection.map(({ hash, structures, rewards }) => (
            <EventRewardConditionSection key={hash} {...{ event, structures, rewards }} />
          ))}
        </LoadingView>
      </CollapsibleCell>
      <SpacerRow />
    </>
  )
})

const styles = StyleSheet.create({ body: { flex: 1 }, loading: { minHeight: 100 } })
