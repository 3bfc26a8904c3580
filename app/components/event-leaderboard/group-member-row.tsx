import type { GroupResultMemberRecord } from 'app/api/records/event-results'
import { Text } from 'app/design-system/components/atoms/text'
import { Box } from 'app/platform/views/box'
import { styles } from './leaderboard.styles'
import { describeRow } from './place-text'
import { Player } from './player'
import { ValueText } from './value-text'

interface GroupMemberRowProps {
  member: GroupResultMemberRecord
  isMe: boolean
  /** Team members are shown as a tree, without places. */
  isInTeam: boolean
  isLast: boolean
}

export const GroupMemberRow = ({ member, isMe, isInTeam, isLast }: GroupMemberRowProps) => (
  <Box style={styles.row}>
    {isInTeam ? (
      <Box style={styles.tree}>
        {isLast ? null : <Box style={styles.trunk} />}
        <Box style={styles.branch} />
      </Box>
    ) : (
      <Text
        text={String(member.position || '-')}
        aria-hidden
        fontPreset={isMe ? 'TINY_BOLD' : 'TINY_BOOK'}
        color={isMe ? 'tolvaBlue' : 'black'}
        style={styles.place}
      />
    )}
    <Player player={member} isMe={isMe} label={describeRow(member, member.username || member.gameName)} />
    <ValueText entry={member} isMe={isMe} />
  </Box>
)
