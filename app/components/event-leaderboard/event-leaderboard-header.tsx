import { Text } from 'app/design-system/components/atoms/text'
import { Box } from 'app/platform/views/box'
import { styles } from './leaderboard.styles'

/** The column titles. `actionType` is what the leaderboard counts, e.g. "Wins". */
export const EventLeaderboardHeader = ({ actionType }: { actionType: string }) => (
  <Box style={[styles.row, styles.separated, styles.header]}>
    <Text tx="eventResults.place" fontPreset="TINY_BOLD" color="grey" style={styles.place} />
    <Text tx="eventResults.username" fontPreset="TINY_BOLD" color="grey" style={styles.fill} />
    <Text text={actionType} fontPreset="TINY_BOLD" color="grey" />
  </Box>
)
