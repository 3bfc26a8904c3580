import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { useTask } from 'app/dialogs/use-task'
import { goToProfileScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'
import { PanelButton, PanelFooter } from './panel-footer'

export const EventRequirementFollowUserPanel = observer(function EventRequirementFollowUserPanel({
  requirement: { event_id, user_id, sub_title, img_url, status },
  onPress,
}: RequirementPanelProps) {
  const { eventStore, friendsStore } = useStores()
  const { isBusy, run } = useTask()
  const userId = user_id ?? ''
  const isFollowing = status === 'fulfilled'
  const follow = async () => {
    const result = await friendsStore.followUser(userId, { source: 'event-requirement' })
    await eventStore.getEvent(event_id)?.fetchEventRequirements(false)
    return result
  }
  return (
    <EventRequirementPanel
      status={status}
      titleTx="eventEntryRequirements.followUsers"
      hasChevron={false}
      onPress={onPress}
      act={() => goToProfileScreen(null, { userId })}
      footerComponent={
        <PanelFooter avatar={<UserAvatar size={32} source={img_url} username={sub_title} />} name={sub_title}>
          <PanelButton
            tx={isFollowing ? 'common.following' : 'common.follow'}
            isMet={isFollowing}
            loading={isBusy}
            onPress={() => void run(follow)}
          />
        </PanelFooter>
      }
    />
  )
})
