import type { TimelineRound } from 'app/api/records/match-stats'
import { Text } from 'app/components/legacy/text'
import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { translate } from 'app/i18n/translate'
import { ownColors } from 'app/platform/accessibility/own-colors'
import { themePalette } from 'app/theme'
import { createHitSlop } from 'app/utils/hit-slop'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { HEADER_HEIGHT } from './player-card'
import { getLoadoutHeight } from './timeline-texts'
import { useMatch } from './use-match'

const nameRound = (round?: TimelineRound) =>
  translate('matchDetails.round', { number: round ? round.roundNum + 1 : '' })

/** The match's rounds side by side, each with its outcome and both teams' loadouts. */
export const RoundsList = observer(function RoundsList({
  setTimelineRound,
}: {
  setTimelineRound: (round: number) => void
}) {
  const { rounds, timeline, selectedTimelineRound } = useMatch()
  const isLoaded = Boolean(rounds?.matchInfo)
  const all = rounds?.timeline ?? []
  const round = all[selectedTimelineRound]
  if (!isLoaded && timeline.state === 'error') return null // the tab shows the error
  return (
    <LoadingView flexDirection="column" loading={!isLoaded} style={styles.block}>
      <View style={styles.heading}>
        <Text preset="title" text={nameRound(round)} allowFontScaling={false} />
        {round ? <Image source={{ uri: round.roundOutcomeIconUrl }} style={styles.icon} /> : null}
      </View>
      <Text
        text={round?.roundOutcomeText}
        size={13}
        color={themePalette.black}
        numberOfLines={1}
        allowFontScaling={false}
        style={styles.outcome}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        <Line width={12} />
        {all.map((one, place) => [
          place ? <Line key={`line ${one.roundNum}`} width={60} /> : null,
          <RoundColumn
            key={one.roundNum}
            round={one}
            isSelected={one.roundNum === selectedTimelineRound}
            onPress={() => setTimelineRound(one.roundNum)}
          />,
        ])}
        <Line width={14} />
      </ScrollView>
    </LoadingView>
  )
})

const Line = ({ width }: { width: number }) => <View style={[styles.line, { width }]} />

interface ColumnProps {
  round: TimelineRound
  isSelected: boolean
  onPress: () => void
}

const RoundColumn = ({ round, isSelected, onPress }: ColumnProps) => (
  <PressableOpacity
    role="button"
    accessibilityLabel={nameRound(round)}
    accessibilityHint={round.roundOutcomeText}
    aria-selected={isSelected}
    activeOpacity={0.5}
    hitSlop={createHitSlop(40)}
    onPress={onPress}
    style={styles.column}
  >
    <View style={[styles.bars, !isSelected && styles.pale]}>
      <Bar value={round.playerTeamAvgLoadout} color={themePalette.aquaMarine} />
      <Bar value={round.otherTeamAvgLoadout} color={themePalette.fadedRed} />
    </View>
    <View style={[styles.dot, isSelected && styles.selectedDot]} />
    <Image source={{ uri: round.roundOutcomeIconUrl }} style={[styles.icon, !isSelected && styles.pale]} />
  </PressableOpacity>
)

const Bar = ({ value, color }: { value: number; color: string }) => (
  <View style={[styles.bar, { height: getLoadoutHeight(value), backgroundColor: color }]} />
)

const ICON = 22
const DOT = 14
const GAP = 6

const styles = StyleSheet.create({
  block: { height: HEADER_HEIGHT },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 4 },
  outcome: { paddingHorizontal: 16 },
  strip: { flexGrow: 1, alignItems: 'flex-end', paddingBottom: 8 },
  line: { height: 2, marginBottom: ICON + GAP + DOT / 2 - 1, backgroundColor: themePalette.lightGrey },
  column: { alignItems: 'center', gap: GAP },
  bars: { flexDirection: 'row', alignItems: 'flex-end', gap: 2 },
  bar: { ...ownColors, width: 14, borderRadius: 7 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, borderWidth: 2, borderColor: themePalette.lightGrey },
  selectedDot: { borderColor: themePalette.tolvaBlue, backgroundColor: themePalette.tolvaBlue },
  icon: { ...ownColors, width: ICON, height: ICON, backgroundColor: themePalette.white },
  pale: { opacity: 0.25 },
})
