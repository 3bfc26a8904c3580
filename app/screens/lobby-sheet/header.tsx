import { useLobbyChat } from 'app/components/use-lobby-chat'
import { IconButton, Text } from 'app/design-system'
import { navigate } from 'app/go-to/navigate'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { spacing } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { createHitSlop } from 'app/utils/hit-slop'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

const touch = createHitSlop(10)

interface Props {
  open(): void
  close(): void
  onPressInvite(): void
}

export const Header = observer(({ open, close, onPressInvite }: Props) => {
  const { directMessageStore, lobbyStore } = useStores()
  const { dmContextId } = lobbyStore
  const conversation = directMessageStore.getContext(dmContextId)
  useEffect(() => void conversation?.getUnreadMessagesData(), [conversation])

  const openChat = useLobbyChat({ entryPoint: 'lobby' })
  const showMessages = () => {
    close()
    void openChat()
  }
  const showSettings = () => {
    close()
    navigate('lobbyLeaderSettingsScreen', { reopenLobbySheet: open })
  }

  return (
    <View style={styles.header}>
      <View style={styles.names}>
        <Text text={lobbyStore.lobbyName} fontPreset="BODY_BOLD" numberOfLines={1} accessibilityRole="header" />
        <Text text={lobbyStore.lobbySubheader} fontPreset="SMALL_BOOK" color="darkGrey" numberOfLines={1} />
      </View>
      <IconButton
        icon="speechEmpty"
        size={20}
        alertNumber={conversation?.unreadCount ?? 0}
        accessibilityLabel={translate('lobbyDetails.messageLobby')}
        onPress={showMessages}
        hitSlop={touch}
      />
      {lobbyStore.canInviteFriends ? (
        <IconButton
          icon="addFriend"
          size={20}
          accessibilityLabel={translate('createLobby.inviteFriends')}
          onPress={onPressInvite}
          hitSlop={touch}
        />
      ) : null}
      {lobbyStore.isLobbyLeader ? (
        <IconButton
          icon="settings"
          size={20}
          accessibilityLabel={translate('lobbyLeaderSettings.lobbySettingsHeader')}
          onPress={showSettings}
          hitSlop={touch}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(24),
    paddingHorizontal: spacing[5],
    paddingBottom: spacing[4],
  },
  names: { flex: 1 },
})
