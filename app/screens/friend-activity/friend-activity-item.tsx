import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { Facepile } from 'app/design-system/components/molecules/facepile'
import type { Lobby } from 'app/models/lobby-store/lobby'
import { observer } from 'mobx-react-lite'
import { styles } from './friend-activity.styles'

/** A lobby that friends are in. */
export const FriendActivityItem = observer(({ item, onPress }: { item: Lobby; onPress: (lobby: Lobby) => void }) => (
  <PressableOpacity onPress={() => onPress(item)} style={styles.item}>
    <Text text={item.name || item.purpose} fontFamily="medium" numberOfLines={2} style={styles.name} />
    <Facepile
      iconSize={38}
      people={item.lobbyUsers.map(({ user_id, username, profilePicUrl }) => ({
        id: user_id,
        name: username,
        img_url: profilePicUrl,
      }))}
    />
  </PressableOpacity>
))
