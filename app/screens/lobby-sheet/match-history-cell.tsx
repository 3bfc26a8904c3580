import { isMatchGame, type UserMatchRecord } from 'app/api/records/match-stats'
import { GenericMatch } from 'app/components/generic-match'
import { goToMatchDetailsScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { Pressable } from 'app/platform/touch/pressable'

interface Props {
  item: UserMatchRecord
  close(): void
}

export const MatchHistoryCell = ({ item, close }: Props) => {
  const { userStore } = useStores()
  const { game_id: gameId } = item
  if (!isMatchGame(gameId)) return null
  const showDetails = () => {
    close()
    goToMatchDetailsScreen(null, { userId: userStore.id ?? '', matchId: String(item.matchId), gameId })
  }
  return (
    <Pressable role="button" onPress={showDetails} style={{ marginBottom: 1 }}>
      <GenericMatch item={item} />
    </Pressable>
  )
}
