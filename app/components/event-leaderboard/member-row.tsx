import type { GroupResultMemberRecord } from 'app/api/records/event-results'
import { Text } from 'app/design-system/components/atoms/text'
import { Box } from 'app/platform/views/box'
import { styles } from './leaderboard.styles'
import { describeRow, placeText } from './place-text'
import { Player } from './player'

/** The column titles of a list of all members. */
export const MembersHeader = ({ actionType }: { actionType: string }) => (
  <Box style={[styles.row, styles.separated, styles.header]}>
    <Text tx="eventResults.place" fontPreset="TINY_BOLD" color="grey" style={styles.place} />
    <Text tx="common.member" fontPreset="TINY_BOLD" color="grey" style={styles.fill} />
    <Text text={actionType} fontPreset="TINY_BOLD" color="grey" textAlign="right" style={styles.value} />
  </Box>
)

export const MemberRow = ({ member }: { member: GroupResultMemberRecord }) => (
  <Box style={styles.row}>
    <Text
      aria-hidden
      text={placeText(member)}
      fontPreset={member.inRewardTier ? 'TINY_BOLD' : 'TINY_BOOK'}
      style={styles.place}
    />
    <Player player={member} isMe={false} label={describeRow(member, member.username || member.gameName)} />
    <Text aria-hidden text={member.displayValue || '-'} fontPreset="TINY_BOOK" textAlign="right" style={styles.value} />
  </Box>
)
