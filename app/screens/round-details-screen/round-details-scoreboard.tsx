import { Text } from 'app/design-system/components/atoms/text'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LEFT_MARGIN, RIGHT_MARGIN, SCORE_COLUMN_WIDTH } from './columns'
import { RoundDetailsContext } from './round-details-context'
import { RoundDetailsScoreboardPlayerRow } from './round-details-scoreboard-player-row'

/** The players in finishing order. */
export const RoundDetailsScoreboard = observer(function RoundDetailsScoreboard() {
  const { scoreboard } = use(RoundDetailsContext)
  const { bottom } = useSafeAreaInsets()
  const scorecards = (scoreboard?.scorecards.filter(({ scores }) => scores) ?? []).sort(
    (a, b) => (a.position ?? 0) - (b.position ?? 0),
  )
  if (!scorecards.length)
    return (
      <Text tx="roundDetails.gameModeNotSupported" fontPreset="SUBBODY_BOOK" textAlign="center" style={styles.notice} />
    )
  return (
    <View style={styles.board}>
      <View style={styles.header}>
        <Text tx="roundDetails.playerName" fontPreset="TINY_MEDIUM" style={styles.name} />
        <Text
          tx="roundDetails.score"
          fontPreset="TINY_MEDIUM"
          textAlign="center"
          maxFontSizeMultiplier={1.2}
          style={styles.score}
        />
      </View>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + moderateScale(4) }}>
        {scorecards.map((scorecard) => (
          <RoundDetailsScoreboardPlayerRow key={scorecard.scorecardId} scorecard={scorecard} />
        ))}
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  notice: { marginTop: moderateScale(50) },
  board: { flex: 1 },
  header: {
    flexDirection: 'row',
    paddingVertical: moderateScale(6),
    paddingLeft: LEFT_MARGIN,
    paddingRight: RIGHT_MARGIN,
    backgroundColor: palette.passiveGrey,
  },
  name: { flex: 1 },
  score: { width: SCORE_COLUMN_WIDTH },
})
