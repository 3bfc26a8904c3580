import type { GolfCell } from 'app/api/records/golf'
import { CollapsibleCell } from 'app/design-system/components/atoms/collapsible-cell'
import { nodeWords } from 'app/design-system/components/atoms/node-props'
import { Text } from 'app/design-system/components/atoms/text'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ArrowIcon } from './arrow-icon'
import { RoundDetailsContext } from './round-details-context'

/** How the round went, and on what kind of course. */
export const RoundDetailsRoundStats = observer(function RoundDetailsRoundStats() {
  const { roundStats } = use(RoundDetailsContext)
  const { bottom } = useSafeAreaInsets()
  if (!roundStats) return null
  const sections = [
    { tx: 'roundDetails.roundStatResults', rows: roundStats.roundStatResults, firstShare: 0.6 },
    { tx: 'roundDetails.scoring', rows: roundStats.scoring, firstShare: 0.8 },
    { tx: 'roundDetails.courseConditions', rows: roundStats.courseCondition, firstShare: 0.8 },
  ] as const
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      {sections.map(({ tx, rows, firstShare }) => (
        <CollapsibleCell key={tx} tx={tx} fontPreset="SMALL_BOLD" isCollapsed={false}>
          <View style={styles.rows}>
            {rows.map(([first, second], place) => (
              <View key={place} style={styles.row}>
                <View style={[styles.cell, { flex: firstShare }]}>
                  <Cell cell={first} />
                </View>
                <View style={[styles.cell, styles.last, { flex: 1 - firstShare }]}>
                  <Cell cell={second} />
                </View>
              </View>
            ))}
          </View>
        </CollapsibleCell>
      ))}
    </ScrollView>
  )
})

const Cell = ({ cell }: { cell?: GolfCell }) => {
  const { text, tx, leftIcon, rightIcon } =
    typeof cell === 'string' ? { text: cell, tx: null, leftIcon: null, rightIcon: null } : (cell ?? {})
  return (
    <>
      <ArrowIcon icon={leftIcon} size={14} />
      {text || tx ? <Text {...nodeWords({ text, tx })} fontPreset="SMALL_BOOK" style={styles.words} /> : null}
      <ArrowIcon icon={rightIcon} size={14} />
    </>
  )
}

const styles = StyleSheet.create({
  rows: { flex: 1, paddingHorizontal: moderateScale(20) },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: palette.passiveGrey },
  cell: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4), paddingVertical: moderateScale(8) },
  last: { justifyContent: 'flex-end' },
  words: { flexShrink: 1 },
})
