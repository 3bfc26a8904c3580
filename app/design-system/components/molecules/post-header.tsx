import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'
import { onlineStatusOf, UserAvatar } from '../atoms/avatar'
import { FlexView } from '../atoms/flex-view'
import { Text } from '../atoms/text'

type PostHeaderProps = {
  username?: string | null
  avatar?: string | null
  /** Absent when presence is unknown. */
  isOnline?: boolean
}

export function PostHeader({ username, avatar, isOnline }: PostHeaderProps) {
  return (
    <FlexView alignItems="center" style={styles.header}>
      <UserAvatar
        size={26}
        source={avatar}
        username={username}
        onlineStatus={onlineStatusOf(isOnline)}
        containerStyle={styles.avatar}
      />
      <Text text={username} fontPreset="BODY_BOLD" numberOfLines={1} style={styles.name} />
    </FlexView>
  )
}

const styles = StyleSheet.create({
  header: { marginTop: spacing[4] },
  avatar: { marginRight: spacing[3] },
  name: { flexShrink: 1 },
})
