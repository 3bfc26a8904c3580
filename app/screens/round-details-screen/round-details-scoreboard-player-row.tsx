import type { GolfScorecard } from 'app/api/records/golf'
import { Collapsible } from 'app/design-system/components/atoms/collapsible-cell/collapsible'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LEFT_MARGIN, RIGHT_MARGIN, SCORE_COLUMN_WIDTH } from './columns'
import { RoundDetailsContext } from './round-details-context'
import { RoundDetailsScoreboardScorecardRow } from './round-details-scoreboard-scorecard-row'
import { getScorecardLines } from './scorecard-lines'

/** Indexed by the player's position. */
const scorecardColors = ['#3BB9AD', '#E9A900', '#609855', '#7840B0']

export const RoundDetailsScoreboardPlayerRow = observer(function RoundDetailsScoreboardPlayerRow({
  scorecard,
}: {
  scorecard: GolfScorecard
}) {
  const { userId, scoreboard } = use(RoundDetailsContext)
  const isSelected = scoreboard?.selectedFor(userId)?.scorecardId === scorecard.scorecardId
  const [isOpen, setIsOpen] = useState(isSelected)
  const borderColor = scorecardColors[(scorecard.position ?? 0) % 4]
  const press = () => {
    scoreboard?.setSelectedScorecardId(scorecard.scorecardId)
    setIsOpen(!isSelected || !isOpen)
  }
  return (
    <View>
      <PressableOpacity
        role="button"
        aria-selected={isSelected}
        aria-expanded={isOpen}
        activeOpacity={0.7}
        onPress={press}
        style={styles.head}
      >
        <View style={styles.barColumn}>
          <View style={[styles.bar, { backgroundColor: borderColor }]} />
        </View>
        <View style={[styles.line, isOpen && styles.openLine]}>
          <View style={styles.names}>
            {scorecard.tolvaID ? <Text text={scorecard.tolvaID} fontPreset="TINY_BOOK" numberOfLines={1} /> : null}
            {scorecard.gameName ? <Text text={scorecard.gameName} fontPreset="TINY_MEDIUM" numberOfLines={1} /> : null}
          </View>
          <Text text={scorecard.totalScore || '-'} fontPreset="TINY_MEDIUM" textAlign="center" style={styles.total} />
          <View style={styles.arrow}>
            <Icon icon={isOpen ? 'sortUpSolid' : 'sortDownSolid'} size={12} />
          </View>
        </View>
        {isSelected ? <View style={[styles.frame, styles.selected]} /> : null}
        {isOpen && !isSelected ? <View style={[styles.frame, { borderColor, borderBottomWidth: 0 }]} /> : null}
      </PressableOpacity>
      <View style={styles.body}>
        <Collapsible collapsed={!isOpen}>
          <View style={[styles.card, { borderColor }]}>
            {getScorecardLines(scorecard.scores).map((holes, line) => (
              <RoundDetailsScoreboardScorecardRow key={line} theme={line % 2 ? 'light' : 'dark'} holes={holes} />
            ))}
          </View>
        </Collapsible>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  head: { flexDirection: 'row' },
  barColumn: { width: LEFT_MARGIN },
  /** Not `height: '100%'`: on phones, that would be the height of the whole list. */
  bar: { flexGrow: 1, width: 0.6 * LEFT_MARGIN },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: moderateScale(2),
    borderColor: palette.passiveGrey,
  },
  openLine: { borderColor: palette.white },
  names: { flex: 1, height: moderateScale(50), justifyContent: 'center' },
  total: { width: SCORE_COLUMN_WIDTH },
  arrow: { width: RIGHT_MARGIN, alignItems: 'center' },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 3, pointerEvents: 'none' },
  selected: { borderColor: palette.tolvaBlue },
  body: { flexDirection: 'row' },
  card: { flex: 1, borderWidth: 2, borderTopWidth: 0 },
})
