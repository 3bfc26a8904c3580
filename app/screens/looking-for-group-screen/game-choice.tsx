import { GameSelectIcon } from 'app/components/game-select-icon'
import { Pill } from 'app/design-system/components/atoms/pill'
import { Text } from 'app/design-system/components/atoms/text'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

const ICON_SIZE = 64

/** Selects a game and, if it is played on several, a platform. During a search, shows only its game. */
export const GameChoice = observer(({ isFixed }: { isFixed: boolean }) => {
  const { gameStore } = useStores()
  const { currentGame, currentGamePlatform, userGames, userGamesArray } = gameStore
  const games = userGamesArray.filter((game) => !isFixed || game === currentGame)
  const accounts = userGames.find(({ game_id }) => game_id === currentGame)?.platforms ?? []
  return (
    <>
      <View style={styles.part}>
        {isFixed ? null : (
          <>
            <Text tx="lookingForGroupScreen.selectGame" fontPreset="BODY_BOLD" accessibilityRole="header" />
            <Text tx="lookingForGroupScreen.selectGameDesc" fontPreset="SUBBODY_BOOK" color="darkGrey" />
          </>
        )}
        <View style={styles.games}>
          {games.map((game) => (
            <GameSelectIcon
              key={game.id}
              gameId={game.id}
              iconSource={game.img_src}
              iconSize={ICON_SIZE}
              text={game.name}
              textNumberLines={2}
              textStyle={styles.name}
              selectedOverride={game === currentGame}
              disabled={isFixed}
              onSelectChange={(id) => gameStore.setCurrentGame(id ?? '')}
            />
          ))}
        </View>
      </View>
      {accounts.length > 1 && !isFixed ? (
        <View style={styles.part}>
          <Text tx="lookingForGroupScreen.selectPlatform" fontPreset="BODY_BOLD" accessibilityRole="header" />
          <View style={styles.platforms}>
            {accounts.flatMap(({ platform }) =>
              platform ? (
                <Pill
                  key={platform.id}
                  text={platform.name}
                  active={platform === currentGamePlatform}
                  showXIconOnSelected={false}
                  onPress={() => gameStore.setCurrentGamePlatform(platform)}
                />
              ) : (
                []
              ),
            )}
          </View>
        </View>
      ) : null}
    </>
  )
})

const styles = StyleSheet.create({
  part: { gap: moderateScale(8) },
  games: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12), marginTop: moderateScale(8) },
  name: { width: moderateScale(ICON_SIZE + 18), fontSize: moderateScale(12), letterSpacing: 0 },
  platforms: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
})
