import { BadgedView } from 'app/design-system/components/atoms/badged-view'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { translate, translatePlural } from 'app/i18n/translate'
import type { LobbyUser } from 'app/models/lobby-store/lobby'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLobbyChat } from '../use-lobby-chat'
import { styles } from './lobby-detail-widget.styles'
import { VoiceButton } from './voice-button'

interface OpenCardProps {
  unreadCount: number
  testID: string
}

export const OpenCard = observer(({ unreadCount, testID }: OpenCardProps) => {
  const { lobbyStore } = useStores()
  const { lobby, openLobbyFromStore } = lobbyStore
  const openChat = useLobbyChat()
  return (
    <>
      <PressableOpacity
        onPress={openLobbyFromStore}
        accessibilityLabel={translate('socialSideBar.viewLobby')}
        testID={`${testID}.Widget`}
        style={styles.whole}
      />
      <View style={styles.texts}>
        <Text text={lobby?.lobbyName} fontPreset="BODY_MEDIUM" {...LINE} />
        <Text text={nameMembers(lobby?.lobbyUsers)} fontPreset="TINY_BOOK" color="grey" {...LINE} />
      </View>
      <View style={styles.buttons}>
        <VoiceButton testID={`${testID}.VoiceIcon`} />
        <BadgedView count={unreadCount}>
          <PressableOpacity
            hitSlop={{ top: 10, bottom: 10 }}
            onPress={() => void openChat()}
            accessibilityLabel={translate('lobbyDetails.messageLobby')}
            testID={`${testID}.DMIcon`}
            style={[styles.circle, styles.messages]}
          >
            <Icon icon="speechFill" size={18} color="white" />
          </PressableOpacity>
        </BadgedView>
      </View>
    </>
  )
})

/** Limits the font scale, since the floating card has a fixed height. */
const LINE = { numberOfLines: 1, maxFontSizeMultiplier: 1.3 }

/** "ana, ben & 3 Others" */
function nameMembers(members: LobbyUser[] = []) {
  const users = members
    .slice(0, 2)
    .map(({ username }) => username)
    .join(', ')
  const count = members.length - 2
  return count > 0 ? translatePlural('lobbyDetails.usersAndOthers', { users, count }) : users
}
