import { Text } from 'app/design-system/components/atoms/text'
import { TooltipButton } from 'app/design-system/components/atoms/tooltip-button'
import { Box } from 'app/platform/views/box'
import { styles } from './leaderboard.styles'

interface ValueTextProps {
  entry: { displayValue?: string | null; isTied?: boolean | null }
  isMe?: boolean
}

/** The score of a player or group. If it is tied, a tooltip explains why the places differ. */
export const ValueText = ({ entry: { displayValue, isTied }, isMe = false }: ValueTextProps) => (
  <Box style={styles.end}>
    {isTied ? <TooltipButton tx="eventResults.tieTooltip" horizontalPosition="LEFT" /> : null}
    <Text aria-hidden text={displayValue || '-'} fontPreset="TINY_BOLD" color={isMe ? 'tolvaBlue' : 'grey'} />
  </Box>
)
