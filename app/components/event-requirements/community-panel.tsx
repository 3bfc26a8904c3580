import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Button } from 'app/design-system/components/atoms/button'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToCommunityScreen, goToJoinCommunity } from 'app/navigators/go-to'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'
import { PanelFooter } from './panel-footer'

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
      onPress={() => {
        onPress?.()
        goToCommunityScreen(null, { communityId })
      }}
      footerComponent={
        <PanelFooter avatar={<CommunityAvatar size={32} source={img_url} communityName={sub_title} />} name={sub_title}>
          <Button
            tx={isMember ? 'eventDetails.joined' : 'eventDetails.join'}
            preset="cta_small"
            disabled={isMember}
            dimWhenDisabled={false}
            onPress={() => goToJoinCommunity(null, { communityId, source: 'event-requirement' })}
            style={{ backgroundColor: isMember ? palette.lightGrey : palette.lightBlue }}
          />
        </PanelFooter>
      }
    />
  )
})
