import { Icon } from 'app/components/icon'
import { ObjectListItem } from 'app/components/object-list-item'
import { Text } from 'app/components/text'
import { BottomSheetFlatList } from 'app/design-system/components/molecules/bottom-sheet'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { styles } from './create-lobby.styles'
import { JUST_CHATTING_ITEM, type LobbyType, toggle } from './lobby-type'
import { StepFooter } from './step-footer'

interface ChooseLobbyGameProps {
  onPressNext: (chosen: LobbyType[]) => void
  onPressBack: () => void
}

export const ChooseLobbyGame = observer(({ onPressNext, onPressBack }: ChooseLobbyGameProps) => {
  const { gameStore, lobbyStore } = useStores()
  const [chosen, setChosen] = useState<LobbyType[]>([])
  useEffect(() => void gameStore.getGames(), [gameStore])

  const games = lobbyStore.lobby
    ? lobbyStore.lobbyGames.flatMap((id) => gameStore.games.find((game) => game.id === id) ?? [])
    : gameStore.userGamesArray

  return (
    <View style={styles.step}>
      <View style={styles.head}>
        <Text preset="text" tx="createLobby.chooseGame" size={17} weight="600" />
        <Text preset="text" tx="createLobby.selectLobbyType" size={12} />
      </View>
      <BottomSheetFlatList
        data={[...games, JUST_CHATTING_ITEM]}
        extraData={chosen}
        keyExtractor={({ id }: LobbyType) => id}
        renderItem={({ item }: { item: LobbyType }) => (
          <GameRow
            game={item}
            isChosen={chosen.some(({ id }) => id === item.id)}
            onPress={() => setChosen(toggle(chosen, item))}
          />
        )}
        refreshing={gameStore.getGamesState === 'pending'}
        onRefresh={gameStore.getGames}
        contentContainerStyle={styles.list}
      />
      <StepFooter
        onPressBack={lobbyStore.isInLobby ? onPressBack : undefined}
        tx="common.next"
        disabled={!chosen.length}
        onPress={() => onPressNext(chosen)}
      />
    </View>
  )
})

const GameRow = ({ game, isChosen, onPress }: { game: LobbyType; isChosen: boolean; onPress: () => void }) => {
  const isChat = game.id === JUST_CHATTING_ITEM.id
  return (
    <ObjectListItem
      item={{ title: game.name, iconSource: game.img_src, subTitle: isChat ? 'Lobby Type' : 'Game' }}
      icon={isChat ? 'justChatting' : undefined}
      iconSize={44}
      rightElement={<Icon icon={isChosen ? 'checkMarkSmall' : 'plus'} color={isChosen ? undefined : 'black'} />}
      aria-selected={isChosen}
      onPress={onPress}
    />
  )
}
