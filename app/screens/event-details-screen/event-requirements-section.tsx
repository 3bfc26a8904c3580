import { getRequirementPanelComponent } from 'app/components/event-requirements/requirement-kinds'
import { CollapsibleCell } from 'app/design-system/components/atoms/collapsible-cell'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { goToEventRequirementsScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

/** Whether the user has nothing left to do in this section. */
function isSettled(event: Event) {
  const { isTeamEvent, isPublicTeamEvent, pendingFullTeam, hasUserJoined, hasStarted, eventJoinClosed, hasEnded } =
    event
  if (eventJoinClosed || hasEnded) return true
  if (!hasUserJoined) return false
  if (isTeamEvent) return !pendingFullTeam
  return isPublicTeamEvent ? hasStarted : true
}

export const EventRequirementsSection = observer(function EventRequirementsSection({ event }: { event: Event }) {
  const { id, requirements, nonTeamRequirementsMet, eventJoinClosed, loadingEvent } = event
  const isClosed = isSettled(event) ?? false
  const isLoading = !requirements.length && loadingEvent
  if (!requirements.length && !isLoading) return null
  const sorted = [
    ...requirements.filter(({ type }) => type !== 'full-team'),
    ...requirements.filter(({ type }) => type === 'full-team'),
  ]
  // Opens the page of all requirements first, then the pressed one's own page on top.
  const openPage =
    nonTeamRequirementsMet || eventJoinClosed ? undefined : () => goToEventRequirementsScreen(null, { eventId: id })
  return (
    <>
      <CollapsibleCell tx="eventDetails.entryRequirements" isCollapsed={isClosed}>
        <LoadingView
          flexDirection="column"
          loading={isLoading}
          style={[styles.body, isLoading && styles.loading, isClosed && !isLoading && styles.closed]}
        >
          {sorted.map((requirement) => {
            const RequirementPanel = getRequirementPanelComponent(requirement.type)
            return (
              RequirementPanel && <RequirementPanel key={requirement.id} requirement={requirement} onPress={openPage} />
            )
          })}
        </LoadingView>
      </CollapsibleCell>
      <SpacerRow />
    </>
  )
})

const styles = StyleSheet.create({
  body: { flex: 1, paddingBottom: 10 },
  loading: { minHeight: 100 },
  closed: { opacity: 0.3, pointerEvents: 'none' },
})
