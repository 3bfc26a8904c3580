import { useConfirmationModal } from 'app/components/confirmation-modal'
import { Screen } from 'app/components/screen'
import { LOGS_CONSTS } from 'app/config/build-config'
import { Avatar } from 'app/design-system/components/atoms/avatar'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { Panel } from 'app/design-system/components/molecules/panel'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { NotFoundScreen } from '../not-found-screen'
import { ChoiceButton } from './choice-button'
import { ChoiceIntro } from './choice-intro'
import { useChoice } from './use-choice'
import { useChoicePage } from './use-choice-page'

const words = {
  changeTitleTx: 'eventEntryRequirements.changePublicTeamTitle',
  changeMessageTx: 'eventEntryRequirements.changePublicTeamMessage',
  changeTx: 'common.change',
  finalTitleTx: 'eventEntryRequirements.selectPublicTeamFinalTitle',
  finalMessageTx: 'eventEntryRequirements.selectPublicTeamFinalMessage',
  nameKey: 'publicTeamName',
} as const

/** The side on which the user plays. */
export const EventChoosePublicTeamScreen = observer(function EventChoosePublicTeamScreen({
  route,
  navigation,
}: ScreenProps<'eventChoosePublicTeamScreen'>) {
  const { eventId, requirementId } = route.params
  const { eventStore } = useStores()
  const showConfirmationModal = useConfirmationModal()
  const { event, isGone, state, reload } = useChoicePage(eventId, (one) =>
    one.fetchEventPublicTeamOptions(requirementId),
  )
  const options = (event?.publicTeamOptions ?? []).map(({ id, name, img_url, isSelected }) => ({
    id: id ?? '',
    name: name ?? '',
    img_url,
    isSelected: isSelected ?? false,
  }))

  const choose = async (id: string) => {
    const result = await event?.chooseEventPublicTeam(requirementId, id)
    if (result?.kind === 'ok') {
      navigation.goBack()
      trackHeapEvent({ name: 'event-public-team-selected', payload: { event_id: eventId, public_team_id: id } })
      showConfirmationModal({ icon: 'checkLine', tx: 'eventEntryRequirements.teamUpdatedModalTitle' })
    } else if (result && 'code' in result && result.code === LOGS_CONSTS.PUBLIC_TEAM_EVENT_STARTED_ERROR) {
      const leave = () => {
        void eventStore.fetchEvent(eventId)
        navigation.goBack()
      }
      showGeneralAlert({
        titleTx: 'eventEntryRequirements.publicTeamEventStartedError',
        buttons: [{ tx: 'common.dismiss', style: 'cancel', onPress: leave }],
      })
    } else showFailure(result)
    return result
  }
  const choice = useChoice({ event, options, words, choose })

  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white}>
      <NavigationBar titleTx="eventEntryRequirements.selectATeam" leftPreset="back_button" backgroundColor="white" />
      {options.length ? (
        <>
          <ChoiceIntro
            event={event}
            isLocked={choice.isLocked}
            untilTx="eventEntryRequirements.pleaseSelectASide"
            finalTx="eventEntryRequirements.pleaseSelectASideFinal"
          />
          <FlatList
            data={options}
            renderItem={({ item }) => (
              <Panel
                titleText={item.name}
                titleNumberOfLines={2}
                leftComponent={<Avatar size={42} source={item.img_url} altString={item.name} />}
                rightComponent={<ChoiceButton option={item} choice={choice} />}
              />
            )}
          />
        </>
      ) : (
        <ListState state={state} onRetry={reload} tx="eventEntryRequirements.publicTeamNoTeams" />
      )}
    </Screen>
  )
})
