import { ActionMenu } from 'app/components/action-menu'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import type { CommunityScreen } from 'app/models/community-store/community-screen'
import { openTwitch } from 'app/platform/links/open-link'
import { spacing } from 'app/theme'
import { observer } from 'mobx-react-lite'

/** Members who are streaming, in a sheet. */
export const LiveNowActionMenu = observer(function LiveNowActionMenu({ page }: { page: CommunityScreen }) {
  const channels = page.actionButtons.liveNow?.twitchChannels ?? []
  return (
    <BottomSheetScrollView contentContainerStyle={{ padding: spacing[4], paddingBottom: spacing[7] }}>
      <ActionMenu
        headerTx="actionButtons.twitchButton"
        actions={channels.map(({ id, channel_name, username, profilePicUrl }) => ({
          id,
          title: channel_name,
          description: username ?? undefined,
          renderPicture: () => <UserAvatar size={41} source={profilePicUrl} username={channel_name} />,
          action: () => void openTwitch(channel_name),
        }))}
      />
    </BottomSheetScrollView>
  )
})
