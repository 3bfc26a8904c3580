import { useFocusEffect, usePreventRemove } from '@react-navigation/native'
import { HeaderControlButton } from 'app/components/legacy/header-control-button'
import { Loader } from 'app/components/legacy/loader'
import { Overlay } from 'app/components/overlay'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Text } from 'app/design-system/components/atoms/text'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { show } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import type { Game } from 'app/models/game-store/game'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { themePalette } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { AddGamesFooter } from './add-games-footer'
import { askToRemove } from './ask-to-remove'
import { askToSkip } from './ask-to-skip'
import { GameGrid } from './game-grid'
import { styles } from './signup-add-games.styles'
import { useGameConnection } from './use-game-connection'
import { useSavedCode } from './use-saved-code'

/** Connects and removes games. Also a step of onboarding. */
export const SignupAddGamesScreen = observer(function SignupAddGamesScreen({
  navigation,
  route,
}: ScreenProps<'addGamesScreen'>) {
  const { signUp = false, backTitle = translate('settings.settings') } = route.params ?? {}
  const source = signUp ? 'onboarding' : 'user-settings'
  const { gameStore } = useStores()
  const { areUserGamesKnown, games, platforms, pendingVerifiedGameArray, verifiedGameArray } = gameStore
  const [isRemoving, setIsRemoving] = useState(false)
  const [isBusy, setIsBusy] = useState(false)
  const [chosen, setChosen] = useState<Game>()
  const platformMenu = useSheetRef()

  const work = async (task: () => Promise<unknown>) => {
    setIsBusy(true)
    await task().finally(() => setIsBusy(false))
  }
  const connect = useGameConnection(navigation, source, work)
  const choose = (game: Game) => {
    const [first, ...others] = game.platforms ?? []
    if (!others.length) return void connect(game, game.statsAuthUserFields.length ? undefined : first)
    setChosen(game)
    platformMenu.current?.present()
  }
  const goOn = () => show(navigation, 'inviteFriendsScreen', { isOnboarding: true })

  usePreventRemove(signUp, () => {})
  useSavedCode(navigation, source)
  useFocusEffect(useCallback(() => trackHeapEvent({ name: 'game-connect-page-viewed', payload: { source } }), [source]))
  // Also on return from the game, or its publisher's page.
  useLoad(async () => {
    void gameStore.ensureUserGames()
    await gameStore.loadForUser() // retries a failure; after an await, the user might have signed out
  })

  const counts = [
    pendingVerifiedGameArray.length &&
      translate('signupAddGamesScreen.countPending', { count: pendingVerifiedGameArray.length }),
    verifiedGameArray.length && translate('signupAddGamesScreen.countConnected', { count: verifiedGameArray.length }),
  ]
  const hasGames = counts.some(Boolean)
  const rightTx = signUp ? (hasGames ? 'common.next' : 'common.skip') : isRemoving ? 'common.done' : 'common.remove'
  const joiningTx = signUp
    ? 'signupAddGamesScreen.directlyConnectedFavoriteGames'
    : 'signupAddGamesScreen.unlockNewTolva'
  return (
    <Screen backgroundColor={palette.white} testID="Games.Screen">
      <NavigationBar
        testID="Games.NavBar"
        backgroundColor="white"
        leftComponent={
          signUp ? null : (
            <HeaderControlButton type="defaultControl" icon="back" text={backTitle} onPress={navigation.goBack} />
          )
        }
        rightTx={rightTx}
        onRightPress={() => (!signUp ? setIsRemoving(!isRemoving) : hasGames ? goOn() : askToSkip(goOn))}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <Headline>
            <Text
              tx={isRemoving ? 'signupAddGamesScreen.removeGame' : 'signupAddGamesScreen.addYourGames'}
              fontPreset="HEADING_BOLD"
              textAlign="center"
            />
          </Headline>
          <Text
            {...(isRemoving ? { text: counts.filter(Boolean).join(' ') } : { tx: 'signupAddGamesScreen.whatDo' })}
            fontPreset="CALLOUT_BOLD"
            color="lightGrey"
            textAlign="center"
          />
          <Text
            tx={isRemoving ? 'signupAddGamesScreen.removeDescriptionText' : joiningTx}
            fontPreset="SUBBODY_BOOK"
            textAlign="center"
          />
        </View>
        {games.length && areUserGamesKnown ? (
          <GameGrid
            isRemoving={isRemoving}
            onConnect={choose}
            onRemove={(game) => askToRemove(game, gameStore, work)}
          />
        ) : (
          <ListState
            state={areUserGamesKnown ? gameStore.getGamesState : gameStore.userGamesState}
            onRetry={() => void gameStore.getUserGames()}
            tx="common.listIsEmpty"
          />
        )}
      </ScrollView>
      <AddGamesFooter
        signUp={signUp}
        isPending={pendingVerifiedGameArray.length > 0 && !isRemoving}
        onGoOn={hasGames ? goOn : undefined}
      />
      <ActionMenu
        sheetRef={platformMenu}
        snapPoints={['50%']}
        actionMenuTitle={chosen?.name}
        menuItems={chosen?.platforms?.map((id) => ({
          titleText: platforms.find((platform) => platform.id === id)?.name ?? id,
          onPress: () => {
            platformMenu.current?.dismiss()
            void connect(chosen, id)
          },
        }))}
      />
      <Overlay isVisible={isBusy} style={styles.busy}>
        <Loader color={themePalette.white} />
      </Overlay>
    </Screen>
  )
})
