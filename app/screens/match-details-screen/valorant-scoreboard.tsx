import type { ScoreboardColumn, ValorantPlayerRecord } from 'app/api/records/match-stats'
import { Text } from 'app/components/legacy/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ScoreboardRow } from './scoreboard-row'
import { getSideColor, getSideName } from './sides'
import { isPlayer, useMatch } from './use-match'

export const ValorantScoreboard = observer(function ValorantScoreboard() {
  const { valorant, scoreboard, selectedUserId, setSelectedUserId } = useMatch()
  if (!valorant?.matchInfo) return <ListState state={scoreboard.state} onRetry={scoreboard.reload} />

  const { players, scoreboardColumns: columns } = valorant
  return (
    <View style={styles.board}>
      <View style={styles.header}>
        {columns.map(({ header }, place) => (
          <View key={place} style={cellStyle(place)}>
            <Text
              text={header}
              size={11}
              weight="bold"
              color={themePalette.black}
              numberOfLines={1}
              allowFontScaling={false}
            />
          </View>
        ))}
      </View>
      <ScrollView contentContainerStyle={styles.rows}>
        {players.map((player) => (
          <ScoreboardRow
            key={player.puuid}
            color={getSideColor(player.scoreboard.usersTeam)}
            team={getSideName(player.scoreboard.usersTeam)}
            isSelected={isPlayer(player, selectedUserId)}
            onPress={() => setSelectedUserId(player.user_id || player.puuid)}
          >
            {columns.map((column, place) => (
              <View key={place} style={cellStyle(place)}>
                <Cell column={column} values={player.scoreboard} />
              </View>
            ))}
          </ScoreboardRow>
        ))}
      </ScrollView>
    </View>
  )
})

const Cell = ({
  column: { field, subField },
  values,
}: {
  column: ScoreboardColumn
  values: ValorantPlayerRecord['scoreboard']
}) => {
  const cells = values as unknown as Record<string, string | number | boolean | null | undefined>
  const value = cells[field]
  return (
    <>
      <Text
        text={String((typeof value === 'number' ? Math.ceil(value) : value) ?? '')}
        size={12}
        weight="bold"
        numberOfLines={1}
        allowFontScaling={false}
      />
      {subField ? (
        <Text text={String(cells[subField] ?? '')} size={10} numberOfLines={1} allowFontScaling={false} />
      ) : null}
    </>
  )
}

const cellStyle = (place: number) => (place ? styles.cell : styles.firstCell)

const styles = StyleSheet.create({
  board: { flex: 1 },
  header: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 8 },
  rows: { gap: 1, paddingBottom: 40 },
  firstCell: { flex: 1.5 },
  cell: { flex: 1, alignItems: 'center' },
})
