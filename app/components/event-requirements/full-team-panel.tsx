import { useNavigation } from '@react-navigation/native'
import { Loader } from 'app/design-system/components/atoms/loader'
import { useTask } from 'app/dialogs/use-task'
import { goToJoinTeamScreen, goToNameATeamScreen, goToViewTeamScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import type { EventRequirement } from 'app/models/event-store/event-requirement'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useLoad } from '../use-load'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'
import { TEAM_CREATED } from './use-new-team'

/** The action that opens the page to join, create or view a team. Undefined while there is nothing to do. */
function getTeamTarget(event: Event): (() => void) | undefined {
  const { id: eventId, currentTeam: team, pendingInvites, eventJoinClosed, nonTeamRequirementsMet } = event
  const view = team ? () => goToViewTeamScreen(null, { eventId, teamId: team.id }) : undefined
  if (eventJoinClosed) return team?.isTeamFull ? view : undefined
  if (pendingInvites.length && !team?.isTeamLocked) return () => goToJoinTeamScreen(null, { eventId })
  if (view) return view
  if (!nonTeamRequirementsMet) return undefined
  return () =>
    goToNameATeamScreen(null, {
      eventId,
      doneNavigationScreen: 'eventDetailsScreen',
      teamCreatedCallbackId: TEAM_CREATED,
    })
}

function getSubTitle(event: Event | undefined, { teamMemberCount, team_size }: EventRequirement) {
  const requiredCount = team_size ?? 0
  if (event?.currentTeam)
    return {
      subTitleTx: 'eventEntryRequirements.numPlayersJoined',
      subTitleTxOptions: { currentCount: teamMemberCount ?? 0, requiredCount },
    } as const
  if (event?.pendingInvites.length) return { subTitleTx: 'eventEntryRequirements.invitesPending' } as const
  return { subTitleTx: 'eventEntryRequirements.playersRequired', subTitleTxOptions: { requiredCount } } as const
}

export const EventRequirementFullTeamPanel = observer(function EventRequirementFullTeamPanel({
  requirement,
  onPress,
}: RequirementPanelProps) {
  const { eventStore } = useStores()
  const event = eventStore.getEvent(requirement.event_id)
  const navigation = useNavigation()
  const { state, reload } = useLoad(async () => event?.fetchOwnTeams())
  const { isBusy, run } = useTask()
  const isPressable = Boolean((event && getTeamTarget(event)) || state === 'error' || onPress)
  /** Loads the user's teams before this leads to creating one: they may have been invited meanwhile. */
  const open = async () => {
    const isKnown = event?.currentTeam || event?.pendingInvites.length
    const mayOpen = isKnown || ((await run(reload)) && navigation.isFocused())
    if (mayOpen && event) getTeamTarget(event)?.()
  }
  return (
    <EventRequirementPanel
      status={requirement.status}
      titleTx="eventEntryRequirements.fullTeam"
      {...getSubTitle(event, requirement)}
      disabled={!isPressable}
      hasChevron={isPressable && !isBusy}
      rightComponent={isBusy ? <Loader size={18} /> : undefined}
      onPress={onPress}
      act={() => void open()}
    />
  )
})
