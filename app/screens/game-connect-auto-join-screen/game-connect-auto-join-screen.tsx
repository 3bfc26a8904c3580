import { Screen } from 'app/components/screen'
import { Headline } from 'app/design-system/components/atoms/headline'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ConnectedMark } from './connected-mark'
import { GameConnectAutoJoinScreenSection } from './game-connect-auto-join-screen-section'
import { useDefaultJoins } from './use-default-joins'

/** Shows the communities and events of the games that the user has just connected. */
export const GameConnectAutoJoinScreen = observer(function GameConnectAutoJoinScreen({
  navigation,
}: ScreenProps<'gameConnectAutoJoinScreen'>) {
  const { communityStore, eventStore, gameStore, gameVerificationStore } = useStores()
  const { top, bottom } = useSafeAreaInsets()
  const games = gameStore.userGamesArray.filter(({ id }) => gameVerificationStore.newVerifiedGameIds.includes(id))
  const isLoading = useDefaultJoins(games)
  const roles = games.flatMap(({ defaultCommunityJoins }) =>
    defaultCommunityJoins.map((id) => communityStore.communities.get(id)?.userRole),
  )
  /** False if a community requires a verified age, for example. */
  const isInAll = roles.every((role) => role && role !== 'banned')

  const close = () => {
    gameVerificationStore.clearNewVerifiedGameIDs()
    navigation.goBack()
  }
  return (
    <Screen unsafe backgroundColor={palette.white} statusBar="light-content">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: bottom }}>
        <View style={[styles.top, { paddingTop: top + moderateScale(16) }]}>
          <View style={styles.above} />
          <IconButton
            icon="loneX"
            color="white"
            size={20}
            hitSlop={30}
            accessibilityLabel={translate('common.close')}
            onPress={close}
            containerStyle={styles.close}
          />
          <ConnectedMark />
          <Headline>
            <Text
              tx="gameConnect.gameConnectAutoJoinTitle"
              fontPreset="HEADING_BOLD"
              color="white"
              textAlign="center"
            />
          </Headline>
          {isInAll ? (
            <Text
              tx="gameConnect.gameConnectAutoJoinSubtitle"
              fontPreset="CALLOUT_MEDIUM"
              color="white"
              textAlign="center"
            />
          ) : null}
        </View>
        {isLoading ? (
          <Loader size={30} color={palette.onlineGreen} containerStyle={styles.loader} />
        ) : !games.length && gameStore.userGamesState !== 'done' ? (
          // The newly connected games haven't loaded yet.
          <ListState state={gameStore.userGamesState} onRetry={() => void gameStore.getUserGames()} />
        ) : (
          <View style={styles.games}>
            {games.map((game) => (
              <GameConnectAutoJoinScreenSection
                key={game.id}
                game={game}
                communities={[...communityStore.communities.values()].filter(({ id }) =>
                  game.defaultCommunityJoins.includes(id),
                )}
                events={[...eventStore.events.values()].filter(({ id }) => game.defaultEventJoins.includes(id))}
                navigation={navigation}
              />
            ))}
          </View>
        )}
      </ScrollView>
    </Screen>
  )
})

const styles = StyleSheet.create({
  top: {
    alignItems: 'center',
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(24),
    paddingBottom: moderateScale(28),
    backgroundColor: palette.onlineGreen,
  },
  /** Seen when the page is pulled down. */
  above: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    height: 1000,
    backgroundColor: palette.onlineGreen,
  },
  close: { alignSelf: 'flex-start' },
  loader: { alignItems: 'center', paddingVertical: moderateScale(40) },
  games: { gap: moderateScale(20), padding: moderateScale(16) },
})
