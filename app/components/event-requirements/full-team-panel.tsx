import { useFocusEffect, useNavigation } from '@react-navigation/native'
import type { Event } from 'app/models/event-store/event'
import type { EventRequirement } from 'app/models/event-store/event-requirement'
import { loadUntilAnswered } from 'app/models/helpers/retry'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToJoinTeamScreen, goToNameATeamScreen, goToViewTeamScreen } from 'app/navigators/go-to'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { showFailure } from 'app/utils/show-failure'
import { observer } from 'mobx-react-lite'
import { useCallback, useRef, useState } from 'react'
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

/**
 * Loads the user's teams each time the page gains focus. Until they are known, the panel must not lead to creating a
 * team: the user may have an invitation.
 */
function useOwnTeams(event?: Event) {
  const navigation = useNavigation()
  const [hasFailed, setHasFailed] = useState(false)
  const answer = useRef<ReturnType<Event['fetchOwnTeams']>>(undefined)
  const isWaiting = useRef(false)

  const load = useCallback(async () => {
    if (!event) return
    await loadUntilAnswered(event, 'own teams', async () => {
      answer.current = event.fetchOwnTeams()
      const result = await answer.current
      if (result.kind !== 'stale') setHasFailed(result.kind !== 'ok')
      return result
    })
  }, [event])
  useFocusEffect(
    useCallback(() => {
      void load()
      return onReturn(() => void load())
    }, [load]),
  )

  const makeSure = async () => {
    if (event?.currentTeam || event?.pendingInvites.length) return true
    if (isWaiting.current) return false
    isWaiting.current = true
    if ((await answer.current)?.kind !== 'ok') await load()
    const result = await answer.current
    isWaiting.current = false
    if (!navigation.isFocused()) return false
    showFailure(result)
    return result?.kind === 'ok'
  }
  return { hasFailed, makeSure }
}

export const EventRequirementFullTeamPanel = observer(function EventRequirementFullTeamPanel({
  requirement,
  onPress,
}: RequirementPanelProps) {
  const { eventStore } = useStores()
  const event = eventStore.getEvent(requirement.event_id)
  const { hasFailed, makeSure } = useOwnTeams(event)
  const isPressable = Boolean((event && getTeamTarget(event)) || hasFailed || onPress)
  return (
    <EventRequirementPanel
      status={requirement.status}
      titleTx="eventEntryRequirements.fullTeam"
      {...getSubTitle(event, requirement)}
      disabled={!isPressable}
      hasChevron={isPressable}
      onPress={onPress}
      act={() => void makeSure().then((isSure) => isSure && event && getTeamTarget(event)?.())}
    />
  )
})
