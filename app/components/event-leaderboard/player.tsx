import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { goToProfileScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { Pressable } from 'app/platform/touch/pressable'
import { Box } from 'app/platform/views/box'
import { AVATAR_SIZE, styles } from './leaderboard.styles'

interface PlayerProps {
  player: {
    user_id?: string | null
    username?: string | null
    gameName?: string | null
    profilePicUrl?: string | null
    isLeader?: boolean | null
  }
  isMe: boolean
  /** Accessibility label of the whole row, whose other texts are hidden from screen readers. */
  label?: string
}

/** A person with their name in the game. Opens the profile. */
export const Player = ({
  player: { user_id, username, gameName, profilePicUrl, isLeader },
  isMe,
  label,
}: PlayerProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={!user_id}
    onPress={() => user_id && goToProfileScreen(null, { userId: user_id, username, profilePicUrl })}
    style={styles.player}
  >
    <UserAvatar size={AVATAR_SIZE} source={profilePicUrl} username={username || gameName} />
    <Box style={styles.names}>
      {username ? (
        <Box style={styles.name}>
          <Text
            text={username}
            fontPreset="TINY_BOLD"
            color={isMe ? 'tolvaBlue' : 'black'}
            numberOfLines={1}
            style={styles.nameText}
          />
          {isLeader ? <Icon icon="leader" size={12} accessibilityLabel={translate('eventTeams.leader')} /> : null}
        </Box>
      ) : null}
      {gameName && gameName !== username ? (
        <Text text={gameName} fontPreset="TINY_BOOK" color="grey" numberOfLines={1} />
      ) : null}
    </Box>
  </Pressable>
)
