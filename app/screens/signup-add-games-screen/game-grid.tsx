import { GameSelectIcon, pendingMark } from 'app/components/game-select-icon'
import type { Game } from 'app/models/game-store/game'
import { useStores } from 'app/models/root-store/root-store-context'
import { SCREEN_HEIGHT } from 'app/platform/constants'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { orderGames } from './order-games'

const ICON_SIZE = SCREEN_HEIGHT < 812 ? 75 : 93

interface GameGridProps {
  isRemoving: boolean
  onConnect: (game: Game) => void
  onRemove: (game: Game) => void
}

/** All games. Those that the user has connected, or began to connect, are marked. */
export const GameGrid = observer(function GameGrid({ isRemoving, onConnect, onRemove }: GameGridProps) {
  const { gameStore } = useStores()
  return (
    <View style={styles.grid}>
      {orderGames<Game>(gameStore.games).map((game) => {
        const isConnected = gameStore.verifiedGameArray.includes(game.id)
        const isPending = gameStore.pendingVerifiedGameArray.includes(game.id)
        const isMine = isConnected || isPending
        const press = () => {
          if (isRemoving) onRemove(game)
          else if (!isConnected) onConnect(game)
        }
        return (
          <GameSelectIcon
            key={game.id}
            gameId={game.id}
            iconSource={game.img_src}
            iconSize={ICON_SIZE}
            text={game.name}
            textNumberLines={2}
            selectedOverride={isMine}
            selectedCheckMarkSource={isPending ? pendingMark : undefined}
            iconStyle={isPending && { borderColor: themePalette.yellow2 }}
            removeMode={isRemoving}
            disabled={isRemoving && !isMine}
            onSelectChange={press}
            style={styles.game}
          />
        )
      })}
    </View>
  )
})

const styles = StyleSheet.create({
  grid: {
    width: '92%',
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    paddingTop: moderateScale(24),
  },
  game: { width: '33%', marginBottom: moderateScale(20) },
})
