import type { PlaySessionMatchRecord } from 'app/api/records/groups'
import { isMatchGame, type MatchGame } from 'app/api/records/match-stats'
import { MatchBackground } from 'app/components/generic-match/match-background'
import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { goToMatchDetailsScreen } from 'app/go-to'
import { type TxKey, translate } from 'app/i18n/translate'
import { spacing, themePalette } from 'app/theme'
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

type Match<Field extends string> = Extract<PlaySessionMatchRecord, Record<Field, unknown>>

const rows: Record<MatchGame, (match: PlaySessionMatchRecord) => ReactElement> = {
  'valorant-id': (match) => <ValorantPlaySessionMatch item={match as Match<'roundsWon'>} />,
  'league-of-legends-id': (match) => <LolPlaySessionMatch item={match as Match<'teamKills'>} />,
}

/** One match of a play session. Games without a row of their own show nothing. */
export const PlaySessionMatch = ({ item }: { item: PlaySessionMatchRecord }) =>
  isMatchGame(item.game_id) ? rows[item.game_id](item) : null

const ValorantPlaySessionMatch = ({ item }: { item: Match<'roundsWon'> }) => (
  <PressableOpacity
    onPress={() =>
      goToMatchDetailsScreen(null, { matchId: item.matchId, gameId: 'valorant-id', userId: item.mvpUserId })
    }
  >
    <MatchRow
      match={item}
      place={[item.mapName, item.gameMode]}
      figures={[
        ['groupScreen.playSessionKills', item.kills],
        ['groupScreen.playSessionScore', item.score],
      ]}
      result={`${item.roundsWon}-${item.roundsLost}`}
    />
  </PressableOpacity>
)

const LolPlaySessionMatch = ({ item }: { item: Match<'teamKills'> }) => (
  <MatchRow
    match={item}
    place={[item.gameMode, item.mapName]}
    figures={[
      ['groupScreen.playSessionKP', `${(item.killParticipation * 100).toFixed(2)}%`],
      ['groupScreen.playSessionCS', item.creepScore],
    ]}
    result={`${item.teamKills}-${item.enemyTeamKills}`}
  />
)

interface MatchRowProps {
  match: PlaySessionMatchRecord
  /** Map and mode in either order. The second is dimmed. */
  place: [string, string]
  /** Figures for the whole group. */
  figures: [tx: TxKey, value: string | number][]
  result: string
}

const MatchRow = ({ match, place: [first, second], figures, result }: MatchRowProps) => (
  <View style={styles.row}>
    <MatchBackground color={match.win ? themePalette.winGreen : themePalette.lossRed} mapImgUrl={match.mapImgUrl} />
    <View style={styles.place}>
      <Line text={first.toUpperCase()} />
      <Line text={second.toUpperCase()} isFaint />
      <View style={styles.duration}>
        <Line text={match.matchDuration} isFaint />
        <Icon icon="stopwatchGray" color="white" size={12} />
      </View>
    </View>
    {figures.map(([tx, value], at) => (
      <View key={tx} style={styles.figure}>
        <Line text={at ? ' ' : translate('groupScreen.playSessionGroup')} isFaint />
        <Line text={String(value)} />
        <Line text={translate(tx)} isFaint />
      </View>
    ))}
    <View style={styles.best}>
      <UserAvatar source={match.mvpProfilePicUrl} username={match.mvpUsername} size={25} />
      <Line text={translate('groupScreen.playSessionMVP')} isFaint />
    </View>
    <Text
      text={result}
      size={20}
      weight="bold"
      color={themePalette.white}
      align="center"
      allowFontScaling={false}
      style={styles.result}
    />
  </View>
)

const Line = ({ text, isFaint = false }: { text: string; isFaint?: boolean }): ReactNode => (
  <Text
    text={text}
    size={10}
    weight="bold"
    color={themePalette.white}
    numberOfLines={1}
    allowFontScaling={false}
    style={[styles.line, isFaint && styles.faint]}
  />
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[2],
    marginBottom: spacing[1] / 2,
    padding: spacing[2],
    overflow: 'hidden',
  },
  place: { width: 80 },
  duration: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  figure: { minWidth: 40 },
  best: { alignSelf: 'flex-end', alignItems: 'center', marginLeft: spacing[2] },
  result: { minWidth: 70, marginLeft: 'auto' },
  line: { lineHeight: 15 },
  faint: { opacity: 0.5 },
})
