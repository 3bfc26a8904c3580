import { Icon } from 'app/components/legacy/icon'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { goToProfileScreen } from 'app/go-to'
import type { Group } from 'app/models/group-store/group'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { GroupScreenTabContext } from './group-screen-tab-context'

/** A button that starts a lobby with the group's members, then those who are online. */
export const OnlineMembers = observer(function OnlineMembers({ group }: { group: Group }) {
  const { lobbyStore } = useStores()
  const createLobbyFromGroup = use(GroupScreenTabContext)
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <PressableOpacity onPress={createLobbyFromGroup} style={styles.tile}>
        <Icon icon="gameControllerBlack" size={44} />
        <Text
          tx={lobbyStore.isInLobby ? 'groupScreen.inviteToLobby' : 'groupScreen.createLobby'}
          fontPreset="SMALL_BOOK"
          textAlign="center"
          numberOfLines={2}
        />
      </PressableOpacity>
      {group.onlineMembers.map(({ user_id: userId, username, profilePicUrl }) => (
        <PressableOpacity
          key={userId}
          onPress={() => goToProfileScreen(null, { userId, username, profilePicUrl })}
          style={styles.tile}
        >
          <UserAvatar source={profilePicUrl} username={username} size={41} onlineStatus="online" />
          <Text text={username} fontPreset="SMALL_BOOK" numberOfLines={1} style={styles.name} />
        </PressableOpacity>
      ))}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  row: { paddingHorizontal: moderateScale(9), gap: 6 },
  /** Not scaled, as its texts aren't: most names fit. */
  tile: { minWidth: 80, alignItems: 'center', gap: moderateScale(6) },
  name: { maxWidth: 80 },
})
