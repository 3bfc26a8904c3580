import { useFocusEffect } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goGameVerificationScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { withLookingForGroup } from 'app/screens/lfg-sheet/looking-for-group-provider'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GameChoice } from './game-choice'
import { PreferenceSummary } from './preference-summary'
import { type SearchStep, useSearchStep } from './use-search-step'

/** Starts a search for players, with the user's game and preferences. */
export const LookingForGroupScreen = withLookingForGroup(
  observer(({ navigation, showLfg }: ScreenProps<'LFG'> & { showLfg(): void }) => {
    const { gameStore, lfgStore } = useStores()
    const { areUserGamesKnown, games, userGamesArray, userGamesState, getGamesState, currentGame } = gameStore
    const step = useSearchStep(navigation, showLfg)
    // The app may have opened here, and a lobby's leader may have started a search.
    useFocusEffect(useCallback(() => void lfgStore.getCurrentLFGEvent(), [lfgStore]))

    if (!userGamesArray.length) {
      return (
        <Screen statusBarColor={palette.navBG} backgroundColor={palette.white}>
          <NavigationBar leftPreset="back_button" titleTx="lookingForGroupScreen.lookingForGroup" />
          <ListState
            state={areUserGamesKnown ? (games.length ? 'done' : getGamesState) : userGamesState}
            onRetry={() => void gameStore.getUserGames()}
          >
            <View style={styles.empty}>
              <Text tx="lookingForGroupScreen.noGames" fontPreset="SUBBODY_BOOK" color="darkGrey" textAlign="center" />
              <Button
                tx="lookingForGroupScreen.connectGames"
                preset="cta_small"
                onPress={() => goGameVerificationScreen(navigation, { backTitle: translate('common.back') })}
              />
            </View>
          </ListState>
        </Screen>
      )
    }
    return (
      <Screen statusBarColor={palette.navBG} backgroundColor={palette.white}>
        <NavigationBar leftPreset="back_button" titleTx="lookingForGroupScreen.lookingForGroup" />
        <ScrollView contentContainerStyle={styles.content}>
          <GameChoice isFixed={step.isFixed} />
          {currentGame ? <PreferenceSummary key={currentGame.id} onChange={step.changePreferences} /> : null}
        </ScrollView>
        <Footer {...step} />
      </Screen>
    )
  }),
)

const Footer = ({ tx, noteTx, isBusy, press }: SearchStep) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.footer, { paddingBottom: bottom + moderateScale(16) }]}>
      {noteTx ? <Text tx={noteTx} fontPreset="SMALL_BOOK" color="darkGrey" textAlign="center" /> : null}
      <Button tx={tx} preset="cta_medium" disabled={!press} loading={isBusy} onPress={press} />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(24), padding: moderateScale(16) },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  footer: {
    alignItems: 'center',
    gap: moderateScale(10),
    paddingTop: moderateScale(10),
    paddingHorizontal: moderateScale(16),
  },
})
