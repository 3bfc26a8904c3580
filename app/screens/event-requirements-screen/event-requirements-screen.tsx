import { useFocusEffect } from '@react-navigation/native'
import type { Result } from 'app/api/result'
import { EventJoinedModal } from 'app/components/event-cards/event-joined-modal'
import { getRequirementPanelComponent } from 'app/components/event-requirements/requirement-kinds'
import { Screen } from 'app/components/screen'
import { useEventClock } from 'app/components/use-event-clock'
import { useLoad } from 'app/components/use-load'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { ProgressBar } from 'app/design-system/components/atoms/progress-bar'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { getErrorMessage } from 'app/dialogs/error-message'
import { useTask } from 'app/dialogs/use-task'
import type { EventRequirement } from 'app/models/event-store/event-requirement'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { palette } from 'app/theme/design-system'
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { NotFoundScreen } from '../not-found-screen'
import { RequirementsScreenFooter } from './requirements-screen-footer'

type Row = EventRequirement | 'step1Title' | 'step2Title'

/** Steps have titles only where there are two. */
function getRows(requirements: readonly EventRequirement[] = []): Row[] {
  const team = requirements.find(({ type }) => type === 'full-team')
  const others = requirements.filter(({ type }) => type !== 'full-team')
  if (!team) return others
  return others.length ? ['step1Title', ...others, 'step2Title', team] : [team]
}

/** An event's entry requirements, with the button to join. */
export const EventRequirementsScreen = observer(function EventRequirementsScreen({
  route,
  navigation,
}: ScreenProps<'eventRequirementsScreen'>) {
  const { eventId } = route.params
  const { eventStore, gameVerificationStore } = useStores()
  const event = eventStore.getEvent(eventId)
  const [hasJoined, setHasJoined] = useState(false)
  const { isBusy: isJoining, run } = useTask()

  const rows = getRows(event?.requirements)
  const load = async () => {
    const held = eventStore.getEvent(eventId)
    return held ? held.fetchEventRequirements(false) : eventStore.fetchEvent(eventId)
  }
  const { isGone, state, reload, isRefreshing, refresh } = useLoad(load)
  useEventClock(event)
  useFocusEffect(
    useCallback(
      () => trackHeapEvent({ name: 'event-entry-requirements-page-viewed', payload: { event_id: eventId } }),
      [eventId],
    ),
  )
  // Starting or ending a game's verification may change which requirements are met.
  useFocusEffect(
    useCallback(
      () =>
        reaction(
          () => gameVerificationStore.currentGameID,
          () => void eventStore.getEvent(eventId)?.fetchEventRequirements(false),
        ),
      [eventId, eventStore, gameVerificationStore],
    ),
  )

  const join = async () => {
    if (!event) return
    const tell = (result: Result) => showGeneralAlert({ titleText: getErrorMessage(result) })
    if (await run(event.joinEvent, tell)) setHasJoined(true)
  }
  const close = () => {
    setHasJoined(false)
    navigation.goBack()
  }

  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white}>
      <NavigationBar titleTx="eventDetails.entryRequirements" leftPreset="back_button" backgroundColor="white" />
      <ProgressBar sections={[{ value: (event?.requirementProgress ?? 0) * 100, gradient: palette.primaryGradient }]} />
      {rows.length || state === 'done' ? (
        <FlatList
          containerStyle={{ flex: 1 }}
          data={rows}
          keyExtractor={(row) => (typeof row === 'string' ? row : row.id)}
          renderItem={({ item }) => <RequirementRow row={item} />}
          refreshable
          refreshing={isRefreshing}
          onRefresh={refresh}
          contentContainerStyle={rows[0] === 'step1Title' ? undefined : { paddingTop: 10 }}
        />
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
      {event ? (
        <RequirementsScreenFooter event={event} joinOnPress={() => void join()} loadingJoin={isJoining} />
      ) : null}
      <EventJoinedModal event={event} isVisible={hasJoined} closeOnPress={close} />
    </Screen>
  )
})

const RequirementRow = ({ row }: { row: Row }) => {
  if (typeof row === 'string')
    return (
      <HeaderRow
        titleTx={`eventEntryRequirements.${row}`}
        titleFontSize="subBody"
        containerStyle={{ backgroundColor: palette.passiveGrey }}
      />
    )
  const RequirementPanel = getRequirementPanelComponent(row.type)
  return RequirementPanel && <RequirementPanel requirement={row} />
}
