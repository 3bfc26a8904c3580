import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { ObjectListItem } from 'app/components/object-list-item'
import { PickerList, type PickerRowProps, usePicker } from 'app/components/picker'
import { usePullLoader } from 'app/components/use-pull-loader'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { styles } from './create-lobby.styles'
import { JUST_CHATTING_ITEM, type LobbyType } from './lobby-type'
import { StepFooter } from './step-footer'

interface ChooseLobbyGameProps {
  onPressNext: (chosen: LobbyType[]) => void
  onPressBack: () => void
}

export const ChooseLobbyGame = observer(({ onPressNext, onPressBack }: ChooseLobbyGameProps) => {
  const { gameStore, lobbyStore } = useStores()
  const picker = usePicker<LobbyType>()
  useEffect(() => void gameStore.getGames(), [gameStore])

  const { isRefreshing, refresh } = usePullLoader(gameStore.getGamesState === 'pending', async () => {
    await gameStore.getGames()
    if (gameStore.getGamesState === 'error') generalErrorAlert()
  })

  const games = lobbyStore.lobby
    ? lobbyStore.lobbyGames.flatMap((id) => gameStore.games.find((game) => game.id === id) ?? [])
    : gameStore.userGamesArray

  return (
    <View style={styles.step}>
      <View style={styles.head}>
        <Text preset="text" tx="createLobby.chooseGame" size={17} weight="600" />
        <Text preset="text" tx="createLobby.selectLobbyType" size={12} />
      </View>
      <PickerList
        picker={picker}
        sections={[{ items: [...games, JUST_CHATTING_ITEM] }]}
        renderRow={(row) => <GameRow {...row} />}
        refreshing={isRefreshing}
        onRefresh={() => void refresh()}
        contentContainerStyle={styles.list}
      />
      <StepFooter
        onPressBack={lobbyStore.isInLobby ? onPressBack : undefined}
        tx="common.next"
        disabled={!picker.chosen.length}
        onPress={() => onPressNext(picker.chosen)}
      />
    </View>
  )
})

const GameRow = ({ item: game, isChosen, onPress }: PickerRowProps<LobbyType>) => {
  const isChat = game.id === JUST_CHATTING_ITEM.id
  return (
    <ObjectListItem
      item={{
        title: game.name,
        iconSource: game.img_src,
        subTitle: translate(isChat ? 'createLobby.lobbyType' : 'common.game'),
      }}
      icon={isChat ? 'justChatting' : undefined}
      iconSize={44}
      rightElement={<Icon icon={isChosen ? 'checkMarkSmall' : 'plus'} color={isChosen ? undefined : 'black'} />}
      aria-selected={isChosen}
      onPress={onPress}
    />
  )
}
