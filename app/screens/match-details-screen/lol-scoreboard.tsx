import type { LolPlayerRecord } from 'app/api/records/match-stats'
import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { translate } from 'app/i18n/translate'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MatchPicture } from './match-picture'
import { ScoreboardRow } from './scoreboard-row'
import { isPlayer, useMatch } from './use-match'

const getTeamColor = (team: string) => (team === 'red' ? themePalette.rouge : themePalette.niceBlue)

export const LolScoreboard = observer(function LolScoreboard() {
  const { lol, scoreboard, selectedUserId, setSelectedUserId } = useMatch()
  if (!lol?.matchInfo) return <ListState state={scoreboard.state} onRetry={scoreboard.reload} />

  return (
    <ScrollView contentContainerStyle={styles.sections}>
      {lol.scoreboardSectionHeaders.map((header) => (
        <View key={header.teamColor} style={styles.section}>
          <SectionHeader {...header} />
          {lol.players
            .filter((player) => player.scoreboard.teamColor === header.teamColor)
            .map((player) => (
              <ScoreboardRow
                key={player.puuid}
                color={getTeamColor(header.teamColor)}
                isSelected={isPlayer(player, selectedUserId)}
                markColor={themePalette.yellow2}
                onPress={() => setSelectedUserId(player.user_id || player.puuid)}
              >
                <RowItem item={player.scoreboard} />
              </ScoreboardRow>
            ))}
        </View>
      ))}
    </ScrollView>
  )
})

const SectionHeader = ({ teamColor, gold, teamKda }: { teamColor: string; gold: number; teamKda: string }) => {
  const look = { size: 12, weight: 'bold', color: getTeamColor(teamColor), allowFontScaling: false } as const
  return (
    <View style={styles.header}>
      <Text {...look} text={translate('matchDetails.team', { color: teamColor.toUpperCase() })} style={styles.third} />
      <View style={[styles.third, styles.gold]}>
        <Icon icon="gold" size={14} />
        <Text {...look} text={String(gold)} />
      </View>
      <Text {...look} text={teamKda} align="right" style={styles.third} />
    </View>
  )
}

const RowItem = ({ item: { champLevel, username, items, kda } }: { item: LolPlayerRecord['scoreboard'] }) => {
  const look = { size: 11, weight: 'bold', numberOfLines: 1, allowFontScaling: false } as const
  return (
    <>
      <View style={styles.player}>
        <Text {...look} text={String(champLevel)} style={styles.level} />
        <Text {...look} text={username} style={styles.name} />
      </View>
      <View style={styles.items}>
        {items.map((item, slot) => (
          <View key={slot} style={styles.item}>
            <MatchPicture url={item} style={styles.item} />
          </View>
        ))}
      </View>
      <Text {...look} text={kda} align="right" style={styles.kda} />
    </>
  )
}

const styles = StyleSheet.create({
  sections: { gap: 1, paddingBottom: 40 },
  section: { gap: 1 },
  header: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: themePalette.white,
  },
  third: { flex: 1 },
  gold: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  player: { flex: 0.25, flexDirection: 'row', gap: 4 },
  level: { width: 16 },
  name: { flex: 1 },
  items: { flex: 0.6, flexDirection: 'row', justifyContent: 'space-evenly' },
  item: { width: 22, height: 22 },
  kda: { flex: 0.15, minWidth: 54 },
})
