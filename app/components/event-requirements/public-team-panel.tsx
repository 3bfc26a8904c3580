import { Avatar } from 'app/design-system/components/atoms/avatar'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { goToEventChoosePublicTeamScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'
import { PanelFooter } from './panel-footer'

export const EventRequirementPublicTeamPanel = observer(function EventRequirementPublicTeamPanel({
  requirement: { id: requirementId, event_id: eventId, status },
  onPress,
}: RequirementPanelProps) {
  const event = useStores().eventStore.getEvent(eventId)
  const selected = event?.selectedPublicTeam
  const subTitle =
    status === 'fulfilled'
      ? ({ subTitleTx: 'eventEntryRequirements.publicTeamSelectedTeam' } as const)
      : ({
          subTitleTx: 'eventEntryRequirements.publicTeamChooseFrom',
          subTitleTxOptions: { numOptions: event?.publicTeamOptions.length || 'any' },
        } as const)
  const choose = () => {
    if (event?.publicTeamSelectionLocked)
      showGeneralAlert({
        titleTx: 'eventEntryRequirements.publicTeamLocked',
        messageTx: 'eventEntryRequirements.publicTeamLockedAlertMessage',
      })
    else goToEventChoosePublicTeamScreen(null, { eventId, requirementId })
  }
  return (
    <EventRequirementPanel
      status={status}
      titleTx="eventEntryRequirements.publicTeamPickASide"
      {...subTitle}
      onPress={onPress}
      act={choose}
      footerComponent={
        selected ? (
          <PanelFooter
            avatar={<Avatar size={32} source={selected.img_url} altString={selected.name} />}
            name={selected.name}
          />
        ) : null
      }
    />
  )
})
