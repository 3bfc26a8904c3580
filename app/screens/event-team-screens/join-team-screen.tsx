import { TEAM_CREATED, useNewTeam } from 'app/components/event-requirements/use-new-team'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { goToNameATeamScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { NotFoundScreen } from '../not-found-screen'
import { NoTeams } from './no-teams'
import { TeamRow, type TeamRowProps } from './team-row'

type Row = TeamRowProps | 'pendingInvites'

function getRows({ currentTeam, pendingInvites }: Event): Row[] {
  const invited = pendingInvites.map(({ id, eventTeam }) => ({ team: eventTeam, teamInviteId: id }))
  return [
    ...(currentTeam ? [{ team: currentTeam, teamInviteId: '' }] : []),
    ...(invited.length ? ['pendingInvites' as const, ...invited] : []),
  ]
}

/** The user's team in an event, and the teams that have invited them. */
export const JoinTeamScreen = observer(function JoinTeamScreen({ route, navigation }: ScreenProps<'joinTeamScreen'>) {
  const { eventId } = route.params
  const { eventStore } = useStores()
  const event = eventStore.getEvent(eventId)
  const { isBusy: isLeaving, run } = useTask()
  useNewTeam(eventId)

  const rows = event ? getRows(event) : []
  const load = async () => {
    const loading = eventStore.fetchEvent(eventId)
    if (!eventStore.getEvent(eventId)) await loading
    const held = eventStore.getEvent(eventId)
    const [found, teams] = await Promise.all([loading, held?.fetchOwnTeams()])
    return found.kind === 'ok' && teams ? teams : found
  }
  const { isGone, state, reload } = useLoad(load)

  const nameTeam = () =>
    goToNameATeamScreen(null, { eventId, doneNavigationScreen: 'joinTeamScreen', teamCreatedCallbackId: TEAM_CREATED })

  const leaveAndCreate = async (teamId: string) => {
    const hasLeft = await run(async () => event?.leaveEventTeam(teamId))
    if (hasLeft && navigation.isFocused()) nameTeam()
  }
  const create = () => {
    const team = event?.currentTeam
    if (!team) return nameTeam()
    const titleTx = 'eventTeamCreation.createNewTeam'
    if (team.isLeader)
      showGeneralAlert({
        titleTx,
        messageTx: 'eventTeamCreation.createTeamLeaderAlertMessage',
        buttons: [{ tx: 'common.dismiss' }],
      })
    else
      showGeneralAlert({
        titleTx,
        messageTx: 'eventTeamCreation.createTeamMemberAlertMessage',
        buttons: [
          { tx: 'common.cancel', style: 'cancel' },
          { tx: 'common.create', style: 'destructive', onPress: () => void leaveAndCreate(team.id) },
        ],
      })
  }

  if (isGone) return <NotFoundScreen />
  const mayCreate = Boolean(event?.nonTeamRequirementsMet)
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white}>
      <NavigationBar
        leftPreset="back_button"
        titleTx="eventTeams.joinATeam"
        backgroundColor="white"
        rightTx="common.create"
        rightTextColor={mayCreate && !event?.currentTeam?.isLeader ? palette.tolvaBlue : palette.lightGrey}
        rightDisabled={!mayCreate || isLeaving}
        onRightPress={create}
      />
      {rows.length ? (
        <FlatList
          data={rows}
          keyExtractor={(row) => (typeof row === 'string' ? row : row.team.id)}
          renderItem={({ item }) =>
            typeof item === 'string' ? <HeaderRow titleTx="eventTeams.pendingInvites" /> : <TeamRow {...item} />
          }
          containerStyle={{ flex: 1 }}
          contentContainerStyle={{ paddingVertical: moderateScale(10) }}
        />
      ) : (
        <ListState state={state} onRetry={reload}>
          <NoTeams />
        </ListState>
      )}
    </Screen>
  )
})
