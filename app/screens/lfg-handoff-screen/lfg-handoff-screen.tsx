import { Button } from 'app/components/legacy/button'
import { Header } from 'app/components/legacy/header'
import { Text } from 'app/components/legacy/text'
import { Screen } from 'app/components/screen'
import { Image } from 'app/design-system/components/atoms/image'
import { goToHomeScreen, waitForNavAnim } from 'app/go-to'
import { show } from 'app/go-to/steps'
import type { LFGMemberEvent } from 'app/models/records/lfg-event'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { type WithLobbyDetails, withLobbyDetails } from 'app/screens/lobby-sheet/lobby-details-provider'
import { spacing, themePalette } from 'app/theme'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import discordWordmark from './assets/discordWordmark.png'
import goldRank from './assets/goldRank.png'
import { PlayerCarousel } from './player-carousel'
import { formatStat, getPlayerStats } from './player-stats'

/** The people of a group whose voice channel is elsewhere, with their ranks and statistics. */
export const LFGHandoffScreen = withLobbyDetails(
  observer(({ navigation, showLobbyDetails }: ScreenProps<'lfgHandoffScreen'> & WithLobbyDetails) => {
    const { currentLFGEvent } = useStores().lfgStore
    const [selected, setSelected] = useState(0)
    const players = currentLFGEvent?.matchup?.lfgEvents ?? []
    const player = players[clamp(selected, 0, players.length - 1)]
    const leave = () => goToHomeScreen(navigation)
    const finish = () => {
      leave()
      waitForNavAnim(showLobbyDetails)
    }
    return (
      <Screen>
        <Header leftIcon="x" onLeftPress={leave} />
        <ScrollView contentContainerStyle={styles.content}>
          <Image source={discordWordmark} resizeMode="contain" accessibilityLabel="Discord" style={styles.wordmark} />
          <Text preset="secondary" tx="lfgHandoffScreen.youHaveBeenAdded" style={styles.text} />
          <PlayerCarousel players={players} selected={selected} onSelect={setSelected} />
          {player ? <PlayerDetails player={player} /> : null}
        </ScrollView>
        <View style={styles.footer}>
          <Button tx="common.done" onPress={finish} style={styles.done} />
          <View style={styles.report}>
            <Text preset="text" tx="lfgHandoffScreen.somethingGoWrong" size={13} />
            <Button
              preset="link"
              tx="lfgHandoffScreen.reportError"
              onPress={() => show(navigation, 'settingsStack', { screen: 'submitFeedbackScreen' })}
              textStyle={styles.link}
            />
          </View>
        </View>
      </Screen>
    )
  }),
)

const PlayerDetails = observer(({ player }: { player: LFGMemberEvent }) => {
  const { getMatchTypeText } = useStores().lfgStore
  const { iconUrl, rankText } = player.stats_metadata ?? {}
  const stats = getPlayerStats(player)
  return (
    <View style={styles.details}>
      <View style={styles.rank}>
        <Text preset="text" text={getMatchTypeText} align="center" weight="medium" />
        <Image source={iconUrl || goldRank} resizeMode="contain" style={styles.rankIcon} />
        <Text preset="text" text={rankText || ' '} align="center" />
      </View>
      <View style={styles.stats}>
        {stats.slice(0, 3).map(({ key, label, value }) => (
          <View key={key} style={styles.stat}>
            <Text preset="text" text={label} color={themePalette.grey5} />
            <Text preset="text" text={formatStat(value)} weight="medium" />
          </View>
        ))}
        {stats.length ? null : <Text preset="text" tx="lfgHandoffScreen.statsUnavailable" align="center" />}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing[4], paddingBottom: spacing[4] },
  wordmark: { width: '60%', height: 84 },
  text: { paddingHorizontal: spacing[5] },
  details: { width: '100%', flexDirection: 'row', justifyContent: 'center', gap: spacing[5] },
  rank: { width: '30%', alignItems: 'center', gap: spacing[2] },
  rankIcon: { width: 60, height: 60 },
  stats: { flexGrow: 1, maxWidth: 200, justifyContent: 'center', gap: spacing[3] },
  stat: { flexDirection: 'row', justifyContent: 'space-between' },
  footer: { marginTop: 'auto', alignItems: 'center', gap: spacing[3], paddingBottom: spacing[6] },
  done: { width: '75%' },
  report: { flexDirection: 'row', alignItems: 'center' },
  link: { fontSize: 13, color: themePalette.tolvaBlue },
})
