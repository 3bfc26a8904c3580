import { useFocusEffect } from '@react-navigation/native'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { goToCommunityScreen, goToEventRepresentCommunityScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'
import { PanelFooter } from './panel-footer'

export const EventRequirementRepresentCommunityPanel = observer(function EventRequirementRepresentCommunityPanel({
  requirement: { id: requirementId, event_id: eventId, status },
  onPress,
}: RequirementPanelProps) {
  const { eventStore } = useStores()
  const event = eventStore.getEvent(eventId)
  useFocusEffect(
    useCallback(() => void event?.fetchEventRepresentCommunityOptions(requirementId), [event, requirementId]),
  )
  const selected = event?.representCommunityOptions.find(({ isSelected }) => isSelected)
  const choose = () => {
    if (event?.hasStarted && selected)
      showGeneralAlert({
        titleTx: 'eventEntryRequirements.communityLocked',
        messageTx: 'eventEntryRequirements.communityLockedAlertMessage',
      })
    else goToEventRepresentCommunityScreen(null, { eventId, requirementId })
  }
  return (
    <EventRequirementPanel
      status={status}
      titleTx="eventEntryRequirements.representACommunity"
      subTitleTx={
        status === 'fulfilled' ? 'eventEntryRequirements.selectedCommunity' : 'eventEntryRequirements.chooseToRepresent'
      }
      onPress={onPress}
      act={choose}
      footerComponent={
        selected ? (
          <PressableOpacity onPress={() => goToCommunityScreen(null, { communityId: selected.community_id ?? '' })}>
            <PanelFooter
              avatar={<CommunityAvatar size={32} source={selected.img_url} communityName={selected.name} />}
              name={selected.name}
            />
          </PressableOpacity>
        ) : null
      }
    />
  )
})
