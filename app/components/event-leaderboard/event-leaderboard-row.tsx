import type { EventResult } from 'app/models/event-store/event-results'
import { useStores } from 'app/models/root-store/root-store-context'
import { Box } from 'app/platform/views/box'
import { observer } from 'mobx-react-lite'
import { styles } from './leaderboard.styles'
import { describeRow, PlaceText } from './place-text'
import { Player } from './player'
import { ValueText } from './value-text'

/** One player of a leaderboard. */
export const EventLeaderboardRow = observer(function EventLeaderboardRow({
  result,
  unit,
}: {
  result: EventResult
  /** What the leaderboard counts, e.g. "Wins". */
  unit: string
}) {
  const { userStore } = useStores()
  const isMe = Boolean(result.user_id) && result.user_id === userStore.id
  return (
    <Box style={[styles.row, styles.separated]}>
      {isMe ? <Box style={styles.ownBar} /> : null}
      <PlaceText entry={result} />
      <Player player={result} isMe={isMe} label={describeRow(result, result.username || result.gameName, unit)} />
      <ValueText entry={result} isMe={isMe} />
    </Box>
  )
})
