import { Text } from 'app/design-system/components/atoms/text'
import { TooltipButton } from 'app/design-system/components/atoms/tooltip-button'
import { Box } from 'app/platform/views/box'
import { styles } from './leaderboard.styles'

interface ValueTextProps {
  entry: { displayValue?: string | null; isTied?: boolean | null }
  isMe?: boolean
}

/** What somebody has scored. Who has as much as another one can find out why they are not placed alike. */
export const ValueText = ({ entry: { displayValue, isTied }, isMe = false }: ValueTextProps) => (
  <Box style={styles.end}>
    {isTied ? <TooltipButton tx="eventResults.tieTooltip" horizontalPosition="LEFT" /> : null}
    <Text aria-hidden text={displayValue || '-'} fontPreset="TINY_BOLD" color={isMe ? 'tolvaBlue' : 'grey'} />
  </Box>
)
