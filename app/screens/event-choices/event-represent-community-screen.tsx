import { useConfirmationModal } from 'app/components/confirmation-modal'
import { Screen } from 'app/components/screen'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Button } from 'app/design-system/components/atoms/button'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { Panel } from 'app/design-system/components/molecules/panel'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { showFailure } from 'app/dialogs/show-failure'
import { goToCommunityScreen, goToJoinCommunity } from 'app/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { NotFoundScreen } from '../not-found-screen'
import { ChoiceButton } from './choice-button'
import { ChoiceIntro } from './choice-intro'
import { NoCommunities } from './no-communities'
import { useChoice } from './use-choice'
import { useChoicePage } from './use-choice-page'

const words = {
  changeTitleTx: 'eventEntryRequirements.changeCommunityTitle',
  changeMessageTx: 'eventEntryRequirements.changeCommunityMessage',
  changeTx: 'common.yes',
  finalTitleTx: 'eventEntryRequirements.selectCommunityFinalTitle',
  finalMessageTx: 'eventEntryRequirements.selectCommunityFinalMessage',
  nameKey: 'communityName',
} as const

/** The community for which the user plays. */
export const EventRepresentCommunityScreen = observer(function EventRepresentCommunityScreen({
  route,
  navigation,
}: ScreenProps<'eventRepresentCommunityScreen'>) {
  const { eventId, requirementId } = route.params
  const showConfirmationModal = useConfirmationModal()
  const { event, isGone, state, reload } = useChoicePage(eventId, (one) =>
    one.fetchEventRepresentCommunityOptions(requirementId),
  )
  const options = (event?.representCommunityOptions ?? []).map(
    ({ community_id, name, img_url, isSelected, isMember }) => ({
      id: community_id ?? '',
      name: name ?? '',
      img_url,
      isSelected: isSelected ?? false,
      isMember: isMember ?? false,
    }),
  )

  const choose = async (id: string) => {
    const result = await event?.chooseEventRepresentCommunity(requirementId, id)
    if (result?.kind === 'ok') {
      trackHeapEvent({ name: 'event-represent-community-selected', payload: { event_id: eventId, community_id: id } })
      showConfirmationModal({ icon: 'checkLine', tx: 'eventEntryRequirements.communityUpdatedModalTitle' })
      navigation.goBack()
    } else
      showFailure(result, {
        REPRESENT_COMMUNITY_EVENT_STARTED: 'eventEntryRequirements.representCommunityEventStartedError',
      })
    return result
  }
  const choice = useChoice({ event, options, words, choose })

  if (isGone) return <NotFoundScreen />
  const mine = options.filter(({ isMember }) => isMember)
  const others = options.filter(({ isMember }) => !isMember)
  const rows = mine.length
    ? (['yourCommunities', ...mine, ...(others.length ? (['otherCommunities', ...others] as const) : [])] as const)
    : others

  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white}>
      <NavigationBar
        titleTx="eventEntryRequirements.selectACommunity"
        leftPreset="back_button"
        backgroundColor="white"
      />
      {options.length ? (
        <>
          <ChoiceIntro
            event={event}
            isLocked={choice.isLocked}
            untilTx="eventEntryRequirements.pleaseSelectACommunity"
            finalTx="eventEntryRequirements.pleaseSelectACommunityFinal"
          />
          <FlatList
            data={rows}
            keyExtractor={(row) => (typeof row === 'string' ? row : row.id)}
            renderItem={({ item }) =>
              typeof item === 'string' ? (
                <HeaderRow titleTx={`eventEntryRequirements.${item}`} />
              ) : (
                <Panel
                  titleText={item.name}
                  titleNumberOfLines={2}
                  leftComponent={<CommunityAvatar size={42} source={item.img_url} communityName={item.name} />}
                  rightComponent={
                    item.isMember ? (
                      <ChoiceButton option={item} choice={choice} />
                    ) : (
                      <JoinButton communityId={item.id} isBusy={Boolean(choice.pendingId)} />
                    )
                  }
                  onPress={() => goToCommunityScreen(null, { communityId: item.id })}
                />
              )
            }
          />
        </>
      ) : (
        <ListState state={state} onRetry={reload}>
          <NoCommunities />
        </ListState>
      )}
    </Screen>
  )
})

const JoinButton = ({ communityId, isBusy }: { communityId: string; isBusy: boolean }) => (
  <Button
    tx="common.join"
    preset="cta_small"
    theme="secondary_black"
    fontPreset="SUBBODY_BOOK"
    onPress={() => {
      if (isBusy) return
      goToJoinCommunity(null, { communityId, source: 'event-represent-community' })
    }}
    style={{ width: 'auto', minWidth: 92 }}
  />
)
