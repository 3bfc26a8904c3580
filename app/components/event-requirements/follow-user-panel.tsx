import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Button } from 'app/design-system/components/atoms/button'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToProfileScreen } from 'app/navigators/go-to'
import { palette } from 'app/theme/design-system'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'
import { PanelFooter } from './panel-footer'

export const EventRequirementFollowUserPanel = observer(function EventRequirementFollowUserPanel({
  requirement: { event_id, user_id, sub_title, img_url, status },
  onPress,
}: RequirementPanelProps) {
  const { eventStore, friendsStore } = useStores()
  const [isBusy, setIsBusy] = useState(false)
  const userId = user_id ?? ''
  const isFollowing = status === 'fulfilled'
  const follow = async () => {
    setIsBusy(true)
    const result = await friendsStore.followUser(userId, { source: 'event-requirement' })
    await eventStore.getEvent(event_id)?.fetchEventRequirements(false)
    setIsBusy(false)
    tellFailure(result)
  }
  return (
    <EventRequirementPanel
      status={status}
      titleTx="eventEntryRequirements.followUsers"
      hasChevron={false}
      onPress={() => {
        onPress?.()
        goToProfileScreen(null, { userId })
      }}
      footerComponent={
        <PanelFooter avatar={<UserAvatar size={32} source={img_url} username={sub_title} />} name={sub_title}>
          <Button
            tx={isFollowing ? 'common.following' : 'common.follow'}
            preset="cta_small"
            disabled={isFollowing}
            dimWhenDisabled={false}
            loading={isBusy}
            onPress={() => void follow()}
            style={{ backgroundColor: isFollowing ? palette.lightGrey : palette.lightBlue }}
          />
        </PanelFooter>
      }
    />
  )
})
