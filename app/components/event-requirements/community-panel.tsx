import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { goToCommunityScreen, goToJoinCommunity } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'
import { PanelButton, PanelFooter } from './panel-footer'

export const EventRequirementCommunityPanel = observer(function EventRequirementCommunityPanel({
  requirement: { community_id, sub_title, img_url, status },
  onPress,
}: RequirementPanelProps) {
  const { communityStore } = useStores()
  const communityId = community_id ?? ''
  useEffect(() => void (communityId && communityStore.getCommunity(communityId)), [communityStore, communityId])

  const isMember = status === 'fulfilled'
  return (
    <EventRequirementPanel
      status={status}
      titleTx="eventEntryRequirements.communityMembership"
      hasChevron={false}
      onPress={onPress}
      act={() => goToCommunityScreen(null, { communityId })}
      footerComponent={
        <PanelFooter avatar={<CommunityAvatar size={32} source={img_url} communityName={sub_title} />} name={sub_title}>
          <PanelButton
            tx={isMember ? 'eventDetails.joined' : 'eventDetails.join'}
            isMet={isMember}
            onPress={() => goToJoinCommunity(null, { communityId, source: 'event-requirement' })}
          />
        </PanelFooter>
      }
    />
  )
})
